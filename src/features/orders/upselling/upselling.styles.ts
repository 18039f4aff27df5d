import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Frame = styled.View`
  margin-top: ${spacing[2]};
  background-color: ${colors.neutral[0]};
`;

export const TitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[1]};
  padding: ${spacing[3]} ${spacing[4]};
  background-color: ${colors.primary[0]};
`;

export const Title = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const MainContent = styled.View`
  padding: 0 ${spacing[4]};
`;

export const Tags = styled.ScrollView.attrs({
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  contentContainerStyle: { gap: 8, paddingHorizontal: 16 },
})`
  margin: ${spacing[4]} -${spacing[4]} 0;
`;

export const OfferRow = styled.TouchableHighlight.attrs({ underlayColor: colors.neutral[2] })`
  margin: 0 -${spacing[4]};
  padding: ${spacing[4]};
`;

export const OfferContent = styled.View`
  flex-direction: row;
  gap: ${spacing[3]};
`;

export const pictureStyle = { width: 80, height: 80, borderRadius: 8 };

export const Column = styled.View`
  flex: 1;
  gap: ${spacing[1]};
`;

export const TagRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${spacing[1]};
`;

export const TagText = styled.Text<{ $isExclusive?: boolean }>`
  padding: ${spacing[0.5]} ${spacing[1.5]};
  border-radius: 4px;
  overflow: hidden;
  font-size: 12px;
  line-height: 16px;
  color: ${({ $isExclusive }) => ($isExclusive ? colors.primary[5] : colors.neutral[7])};
  background-color: ${({ $isExclusive }) => ($isExclusive ? colors.primary[0] : colors.neutral[2])};
`;

export const Name = styled.Text`
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const Description = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const PriceRow = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: ${spacing[2]};
`;

export const Price = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const ActionLabel = styled.Text`
  align-self: flex-end;
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.primary[5]};
`;

export const PeriodNotice = styled.View`
  flex-direction: row;
  gap: ${spacing[1]};
  padding-top: ${spacing[2]};
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
`;

export const PeriodText = styled(Description)`
  flex: 1;
`;

export const SeeMoreRow = styled.View`
  align-items: center;
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
`;

export const SeeMoreText = styled.Text`
  padding: ${spacing[3]} ${spacing[4]};
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.primary[5]};
`;

export const OriginBlock = styled.Pressable.attrs({ role: 'link' })`
  background-color: ${colors.neutral[0]};
`;

export const OriginRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${spacing[2]};
  padding: ${spacing[4]};
`;

export const OriginNames = styled.View`
  flex: 1;
`;
