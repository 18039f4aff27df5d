import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Frame = styled.Pressable.attrs({ role: 'button' })<{ $isFirst: boolean }>`
  width: 240px;
  margin-left: ${({ $isFirst }) => ($isFirst ? 0 : 8)}px;
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
  box-shadow: 0 2px 6px rgba(0, 0, 0, 0.16);
`;

const CORNERS = { borderTopLeftRadius: 4, borderTopRightRadius: 4 };

export const fullPictureFrame = { flexGrow: 1, minHeight: 183 };
export const fullPicture = { flex: 1, ...CORNERS };
export const halfPicture = { width: '100%', height: 135, ...CORNERS } as const;

export const Title = styled.Text`
  padding: ${spacing[3]};
  font-size: 16px;
  line-height: 24px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const Content = styled.View`
  flex-grow: 1;
  padding: ${spacing[3]};
`;

export const BnbName = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const Description = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

/** At the bottom, so that the prices of a row stand on one line. */
export const Prices = styled.View`
  align-items: flex-end;
  margin-top: auto;
  padding-top: ${spacing[2]};
`;

/** Read out, it would sound like a price that holds. */
export const FormerPrice = styled.Text.attrs({ 'aria-hidden': true })`
  font-size: 12px;
  line-height: 16px;
  text-decoration-line: line-through;
  color: ${colors.neutral[6]};
`;

export const PriceRow = styled.View`
  flex-direction: row;
  align-items: baseline;
  gap: ${spacing[1]};
`;

export const PriceText = styled.Text<{ $isReduced: boolean }>`
  font-size: 12px;
  line-height: 16px;
  color: ${({ $isReduced }) => ($isReduced ? colors.danger[5] : colors.primary[9])};
`;

export const FinalPrice = styled(PriceText)`
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
`;
