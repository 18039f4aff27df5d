import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Banner = styled.View`
  align-items: center;
  justify-content: center;
  height: 160px;
  background-color: ${colors.primary[3]};
`;

export const Picture = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 104px;
  height: 28px;
`;

export const Section = styled.View`
  background-color: ${colors.neutral[0]};
`;
