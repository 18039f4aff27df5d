import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const LINE_GREEN = '#00B900';

/** A card that follows another one leaves no second space above itself. */
export const Band = styled.View<{ $isContinued?: boolean }>`
  padding: ${({ $isContinued }) => ($isContinued ? '0' : spacing[4])} ${spacing[4]} ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

const card = `
  align-items: center;
  gap: ${spacing[2]};
  padding: ${spacing[6]} ${spacing[4]};
  border-radius: 8px;
  overflow: hidden;
`;

export const BlueCard = styled(LinearGradient).attrs({
  colors: [colors.primary[4], colors.primary[6]],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 1 },
})`
  ${card}
`;

export const GreenCard = styled.View`
  ${card}
  background-color: ${colors.success[1]};
`;

export const Decoration = styled(Image)`
  position: absolute;
`;

export const Circle = styled.View`
  align-items: center;
  justify-content: center;
  width: 64px;
  height: 64px;
  border-radius: 32px;
  background-color: ${colors.neutral[0]};
`;

export const CircleIcon = styled(Icon).attrs({ size: 36, gapWidth: 0 })``;

export const Title = styled.Text<{ $color: string }>`
  margin-top: ${spacing[1]};
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  text-align: center;
  color: ${({ $color }) => $color};
`;

export const Text = styled.Text<{ $color: string }>`
  font-size: 16px;
  line-height: 24px;
  text-align: center;
  color: ${({ $color }) => $color};
`;

export const PhoneRow = styled.View`
  flex-direction: row;
  align-items: center;
`;

const button = `
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: ${spacing[1]};
  height: 40px;
  margin-top: ${spacing[2]};
  padding: 0 ${spacing[6]};
  border-radius: 4px;
`;

export const WhiteButton = styled.TouchableOpacity`
  ${button}
  border: 1px solid ${colors.primary[5]};
  background-color: ${colors.neutral[0]};
`;

export const GreenButton = styled.TouchableOpacity`
  ${button}
  background-color: ${LINE_GREEN};
`;

const label = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
`;

export const WhiteButtonText = styled(label)`
  color: ${colors.primary[5]};
`;

export const GreenButtonText = styled(label)`
  color: ${colors.neutral[0]};
`;
