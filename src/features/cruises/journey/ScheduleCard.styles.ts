import styled from 'styled-components/native';
import { BodyText, NoteText } from '@/features/content/blocks/texts.styles';
import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  margin: ${spacing[2]} ${spacing[4]};
  border-radius: 8px;
  box-shadow: 0 1px 4px rgba(0, 0, 0, 0.24);
`;

export const Wrapper = styled.View`
  overflow: hidden;
  border-radius: 8px;
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text.attrs({ numberOfLines: 1 })`
  padding: ${spacing[3]} ${spacing[4]};
  font-size: 16px;
  line-height: 24px;
  font-weight: bold;
  color: ${colors.neutral[0]};
  background-color: ${colors.primary[7]};
`;

export const BodyBlock = styled.View`
  gap: ${spacing[4]};
  padding: ${spacing[4]};
`;

export const ContentBlock = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: ${spacing[4]};
`;

export const ContentName = styled.Text`
  flex-shrink: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const ContentPrice = styled(ContentName)`
  flex-shrink: 0;
  font-weight: bold;
`;

export const AdditionalTextBlock = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const AdditionalText = styled(NoteText)`
  max-width: 95%;
`;

export const FooterBlock = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${spacing[2]};
`;

export const FooterText = styled(BodyText)`
  flex-shrink: 1;
`;

export const FooterButtonBlock = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  flex-shrink: 1;
  justify-content: flex-end;
  gap: ${spacing[2]};
`;
