import styled, { css } from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';
import { Title } from './section.styles';

export { Container, Header, Title } from './section.styles';

// One look for everything that can be added to an order.

export const infoFontStyle = css`
  font-size: 14px;
  line-height: 20px;
`;

export const UpsellingBlock = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: ${spacing[2]};
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const UpsellingInfoBlock = styled.View`
  flex: 1;
`;

export const UpsellingTitle = styled(Title)`
  margin-bottom: ${spacing[1]};
`;

export const UpsellingLinkWrapper = styled.Pressable.attrs({ role: 'link' })`
  flex-direction: row;
  align-items: center;
`;

export const LinkIcon = styled(Icon).attrs({ type: 'line', name: 'link', color: colors.neutral[6] })``;

export const UpsellingLinkText = styled.Text`
  ${infoFontStyle}
  font-weight: 500;
  text-decoration: underline;
  text-decoration-color: ${colors.primary[5]};
  color: ${colors.primary[5]};
`;

export const UpsellingInfo = styled.Text`
  ${infoFontStyle}
  color: ${colors.neutral[6]};
`;

export const InfoRow = styled.View`
  flex-direction: row;
  justify-content: space-between;
  padding: ${spacing[4]};
`;

export const InfoTitle = styled.Text`
  ${infoFontStyle}
  flex: 1;
  color: ${colors.neutral[7]};
`;

export const InfoText = styled.Text`
  ${infoFontStyle}
  color: ${colors.primary[8]};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;
