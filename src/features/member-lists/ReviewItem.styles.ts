import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled.View`
  padding: 12px 16px 0;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

export const HeaderLine = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  height: 28px;
`;

export const Product = styled.TouchableOpacity`
  flex-direction: row;
  align-items: center;
  margin-top: 8px;
`;

export const Texts = styled.View`
  flex: 1;
  margin: 0 8px;
`;

export const Name = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Tag = styled.View<{ $isFocus: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 4px;
  padding: 4px;
  border: 2px solid ${({ $isFocus }) => ($isFocus ? 'rgba(255, 179, 0, 0.48)' : 'transparent')};
  border-radius: 4px;
`;

export const TagText = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.warning[5]};
`;
