import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Column = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const MapCaption = styled.Text`
  padding: 16px;
  font-size: 12px;
  line-height: 16px;
  text-align: center;
  color: #757575;
`;

export const OverlayContainer = styled.View.attrs({ pointerEvents: 'none' })`
  position: absolute;
  inset: 0;
  overflow: hidden;
`;
