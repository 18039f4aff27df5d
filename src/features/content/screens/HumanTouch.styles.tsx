import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';

export const Backdrop = styled.Pressable`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  background-color: rgba(0, 0, 0, 0.32);
`;

export const Actions = styled.View<{ $bottom: number }>`
  position: absolute;
  right: 8px;
  bottom: ${({ $bottom }) => $bottom}px;
  align-items: flex-end;
`;

export const Action = styled.Pressable`
  flex-direction: row;
  align-items: center;
  margin: 4px;
`;

export const ActionLabel = styled.Text`
  margin-right: 8px;
  padding: 4px 8px;
  border-radius: 4px;
  font-size: 14px;
  line-height: 20px;
  font-weight: 400;
  color: #2a2c2e;
  background-color: ${colors.neutral[0]};
`;

export const MainButton = styled.Pressable`
  margin-top: 4px;
`;

const Disc = styled.View<{ $size: number; $color: string }>`
  align-items: center;
  justify-content: center;
  width: ${({ $size }) => $size}px;
  height: ${({ $size }) => $size}px;
  border-radius: ${({ $size }) => $size / 2}px;
  background-color: ${({ $color }) => $color};
  box-shadow: 0 3px 6px rgba(0, 0, 0, 0.16);
`;

export const LineIcon = () => (
  <Disc $size={40} $color="#06c755">
    <Icon type="solid" name="conversation" size={24} gapWidth={0} color={colors.neutral[0]} />
  </Disc>
);

export const PhoneIcon = () => (
  <Disc $size={40} $color={colors.neutral[0]}>
    <Icon type="solid" name="phone" size={20} gapWidth={0} color={colors.primary[5]} />
  </Disc>
);

export const CrossIcon = () => (
  <Disc $size={48} $color={colors.neutral[0]}>
    <Icon name="times" size={24} gapWidth={0} color={colors.primary[5]} />
  </Disc>
);
