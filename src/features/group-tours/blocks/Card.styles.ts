import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { PriceInfo } from '../PriceInfo';

export const Face = styled.View`
  margin: 0 8px 8px;
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
  box-shadow: 0 1px 3px rgba(0, 0, 0, 0.16);
`;

export const Touchable = styled.TouchableHighlight.attrs({ activeOpacity: 1, underlayColor: '#dcf1fa' })`
  border-radius: 4px;
`;

/** Cuts the picture to the corners of the face, which must not cut its own shadow. */
export const Inside = styled.View`
  overflow: hidden;
  border-radius: 4px;
`;

export const Header = styled.View``;

export const imageStyle = { width: '100%', height: 180 } as const;

export const BadgeWrapper = styled.View`
  position: absolute;
  top: ${spacing[4]};
  left: 0;
  align-items: flex-start;
  gap: ${spacing[2]};
`;

export const Badge = styled.View<{ $color: string }>`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[1]} ${spacing[2]};
  background-color: ${({ $color }) => $color};
`;

export const BadgeText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: bold;
  text-align: center;
  color: ${colors.neutral[0]};
`;

export const Content = styled.View`
  gap: ${spacing[2]};
  padding: ${spacing[2]};
`;

export const TagRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${spacing[2]};
`;

export const Title = styled.Text.attrs({ numberOfLines: 2 })`
  font-size: 16px;
  line-height: 24px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const Descriptions = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

export const Port = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
`;

export const PortText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const CardPrice = styled(PriceInfo)`
  margin-left: auto;
`;

export const Footer = styled.View`
  flex-direction: row;
  align-items: flex-end;
  justify-content: flex-end;
`;
