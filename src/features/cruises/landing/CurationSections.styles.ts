import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const SectionWrapper = styled.View`
  padding-top: ${spacing[6]};
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  margin: 0 ${spacing[4]} ${spacing[2]};
  font-size: 20px;
  line-height: 28px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const Description = styled.Text`
  margin: 0 ${spacing[4]} ${spacing[4]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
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

export const CardTitle = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const CardText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

export const HighlightWrapper = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const TagIcon = styled(Icon).attrs({
  type: 'solid',
  name: 'tag',
  size: 20,
  gapWidth: 4,
  color: colors.danger[5],
})``;

export const HighlightText = styled.Text`
  flex-shrink: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.danger[5]};
`;
