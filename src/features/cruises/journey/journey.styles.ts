import styled from 'styled-components/native';
import { BodyText, CardTitle, SectionTitle } from '@/features/content/blocks/texts.styles';
import { colors, spacing } from '@/ui/tokens';

// What the sections of a journey page are made of.

export const Container = styled.View`
  gap: ${spacing[4]};
`;

export const Title = styled(SectionTitle)`
  margin: 0 ${spacing[4]};
`;

export const Subtitle = styled(CardTitle)`
  margin: 0 ${spacing[4]};
`;

export const Description = styled(BodyText)`
  margin: 0 ${spacing[4]};
`;

export const Rows = styled.View`
  gap: ${spacing[6]};
`;

export const Row = styled.View`
  gap: ${spacing[2]};
`;

/** Cards side by side, with room for their shadows. */
export const CardList = styled.ScrollView.attrs({
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  contentContainerStyle: { gap: 16, padding: 16 },
})`
  flex-grow: 0;
`;

export const RaisedCard = styled.Pressable`
  width: 280px;
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
  box-shadow: 0 1px 4px rgba(0, 0, 0, 0.24);
`;

export const CardContent = styled.View`
  flex-grow: 1;
  gap: ${spacing[1]};
  padding: ${spacing[3]} ${spacing[4]} ${spacing[4]};
`;
