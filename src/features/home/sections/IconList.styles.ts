/*
 * Lays out the shortcuts four to a row, with one-line texts that ignore the system's font scaling.
 */
import { Dimensions } from 'react-native';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/**
 * Read once at load. A window exactly 360 wide is not narrow and gets the 84-point title.
 */
const isNarrow = Dimensions.get('window').width < 360;

export const Band = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  padding: ${spacing[2]} 0;
  background-color: ${colors.neutral[0]};
`;

/**
 * With `activeOpacity` at 1 the content stays opaque, so the underlay colour alone marks a press.
 */
export const IconButton = styled.TouchableHighlight.attrs({ activeOpacity: 1, underlayColor: colors.neutral[2] })`
  width: 25%;
`;

export const IconContent = styled.View`
  align-items: center;
  padding: ${spacing[2]} 0;
`;

const line = styled.Text.attrs({ numberOfLines: 1, allowFontScaling: false })`
  text-align: center;
`;

export const Title = styled(line)`
  min-width: ${isNarrow ? 72 : 84}px;
  margin-top: ${spacing[1]};
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const SubTitle = styled(line)`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;
