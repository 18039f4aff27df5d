import styled from 'styled-components/native';
import { BodyText, SectionTitle } from '@/features/content/blocks/texts.styles';
import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  margin: ${spacing[6]} ${spacing[4]};
`;

export const Title = styled(SectionTitle)`
  margin-bottom: ${spacing[2]};
`;

export const Description = styled(BodyText)`
  margin-bottom: ${spacing[4]};
`;

export const BrandList = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${spacing[4]};
`;

export const BrandItem = styled.Pressable<{ $width: number }>`
  overflow: hidden;
  width: ${({ $width }) => $width}px;
  border-radius: 8px;
  background-color: ${colors.neutral[0]};
`;

export const BrandName = styled.Text`
  padding: ${spacing[2]};
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  text-align: center;
  color: ${colors.neutral[8]};
`;
