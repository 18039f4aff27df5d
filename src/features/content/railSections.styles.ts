import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { CardTitle, SectionTitle } from './blocks/texts.styles';

export const Band = styled.View`
  padding: ${spacing[4]} 0;
  background-color: ${colors.neutral[2]};
`;

export const Title = styled(SectionTitle)`
  padding: 0 ${spacing[4]};
`;

export const Subtitle = styled(CardTitle)`
  min-height: 24px;
  margin: ${spacing[2]} ${spacing[4]};
`;

export const Description = styled.Text`
  margin: ${spacing[2]} ${spacing[4]} ${spacing[4]};
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;

export const row = { gap: 8, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 16 };

export const WideCard = styled.View`
  width: 280px;
`;

export const Price = styled.View`
  margin-top: auto;
  padding-top: ${spacing[2]};
`;

export const MoreLink = styled.Pressable`
  align-self: flex-end;
  padding: 0 ${spacing[4]};
`;

export const MoreText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  text-decoration-line: underline;
  color: ${colors.primary[5]};
`;

export const SpotName = styled.Text`
  padding: ${spacing[2]};
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;
