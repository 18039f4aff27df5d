import { Image } from 'expo-image';
import styled from 'styled-components/native';
import { BodyText, SectionTitle } from '@/features/content/blocks/texts.styles';
import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View<{ $isDark?: boolean }>`
  overflow: hidden;
  margin: ${spacing[4]} ${spacing[4]} 0;
  border-radius: 8px;
  background-color: ${({ $isDark }) => ($isDark ? colors.primary[9] : colors.neutral[0])};
`;

export const ContentContainer = styled.View`
  align-items: flex-start;
  gap: ${spacing[4]};
  padding: ${spacing[4]};
`;

export const FeatureList = styled.View`
  align-self: stretch;
  gap: ${spacing[2]};
`;

export const FeatureItem = styled.View`
  flex-direction: row;
`;

export const CheckIcon = styled(Icon).attrs({
  type: 'solid',
  name: 'check-circle',
  size: 20,
  gapWidth: 8,
  color: colors.primary[5],
})``;

export const FeatureText = styled(BodyText)`
  flex: 1;
`;

export const ButtonContainer = styled.View`
  flex-direction: row;
`;

export const CentredContent = styled(ContentContainer)`
  align-items: center;
`;

export const DecorativeLine = styled(Image).attrs({
  source: require('../../../../assets/images/mice-decoration.png'),
  contentFit: 'contain',
})<{ $isTurned?: boolean }>`
  width: 100%;
  height: 16px;
  transform: rotate(${({ $isTurned }) => ($isTurned ? '180deg' : '0deg')});
`;

export const LightTitle = styled(SectionTitle)`
  text-align: center;
  color: ${colors.neutral[0]};
`;

export const LightDescription = styled(BodyText)`
  text-align: center;
  color: ${colors.neutral[0]};
`;

export const OutlinedButton = styled.Pressable`
  align-items: center;
  min-width: 200px;
  padding: ${spacing[2]} ${spacing[4]};
  border: 1px solid ${colors.neutral[0]};
  border-radius: 4px;
`;

export const OutlinedButtonText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;
