/*
 * Sets the space below a list, chosen once at module load.
 */
import styled from 'styled-components/native';

import { deviceInfo } from '@/platform/deviceInfo';

export const Wrapper = styled.View`
  margin-bottom: ${deviceInfo.hasNotch ? '90px' : '56px'};
`;
