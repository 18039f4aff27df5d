import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

/** A link inside a paragraph. */
export const LinkText = styled.Text.attrs({ role: 'link', suppressHighlighting: true })`
  font-weight: 500;
  text-decoration: underline ${colors.primary[5]};
  color: ${colors.primary[5]};
`;
