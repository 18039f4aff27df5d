import styled from 'styled-components/native';
import { BodyText, SectionTitle } from '@/features/content/blocks/texts.styles';
import { colors, spacing } from '@/ui/tokens';

export const SectionWrapper = styled.View`
  padding-top: ${spacing[6]};
  background-color: ${colors.neutral[0]};
`;

export const Title = styled(SectionTitle)`
  margin: 0 ${spacing[4]} ${spacing[2]};
`;

export const Description = styled(BodyText)`
  margin: 0 ${spacing[4]} ${spacing[4]};
`;

export const TabsContainer = styled.View`
  padding-bottom: ${spacing[4]};
`;

export const cardRow = { gap: 16, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 };

export const CardWrapper = styled.Pressable`
  width: 280px;
  border-radius: 8px;
  background-color: ${colors.neutral[0]};
  box-shadow: 0 1px 4px rgba(0, 0, 0, 0.24);
`;

export const ImageWrapper = styled.View`
  overflow: hidden;
  height: 200px;
  border-top-left-radius: 8px;
  border-top-right-radius: 8px;
`;

export const Label = styled.View`
  position: absolute;
  top: 0;
  left: 0;
  padding: ${spacing[1]} ${spacing[2]};
  border-bottom-right-radius: 8px;
  background-color: ${colors.primary[9]};
`;

export const LabelText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: bold;
  color: ${colors.neutral[0]};
`;

export const ContentWrapper = styled.View`
  flex-grow: 1;
  gap: ${spacing[2]};
  padding: ${spacing[3]} ${spacing[4]} ${spacing[4]};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

export const HighlightWrapper = styled.View`
  flex-direction: row;
  align-items: center;
`;
