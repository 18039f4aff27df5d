/*
 * Styles the list of trains and its notices, and passes on some styles of the trip selection so
 * that the list can import everything from one place.
 */
import styled, { css } from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';
import { paddingStyle, SelectorTitle } from './blocks/tripSelection.styles';

export { Description, RadioSubTitle, RadioTitle, RadioTitleWrapper } from './blocks/tripSelection.styles';

/**
 * Shared by the error and warning texts, which differ in colour alone; flex lets the text fill the
 * row beside the icon.
 */
export const trainRadioTipsStyle = css`
  flex: 1;
  font-size: 12px;
  font-weight: 300;
  line-height: 16px;
`;

export const Wrapper = styled.View`
  margin-top: ${spacing[8]};
`;

export const TitleWrapper = styled.View`
  ${paddingStyle}
  gap: ${spacing[2]};
`;

export const Title = SelectorTitle;

export const ErrorMessageWrapper = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const ErrorMessageText = styled.Text`
  ${trainRadioTipsStyle}
  color: ${colors.danger[5]};
`;

/**
 * The same component as the error's, so a change to one row changes both.
 */
export const WarningMessageWrapper = ErrorMessageWrapper;

export const WarningMessageText = styled.Text`
  ${trainRadioTipsStyle}
  color: ${colors.warning[5]};
`;

/**
 * The glyph and size are fixed here, while the colour comes from the place of use.
 */
export const ExclamationIcon = styled(Icon).attrs({ type: 'line', name: 'exclamation-circle', size: 16 })``;

export const LoadingWrapper = styled.View`
  align-items: center;
`;
