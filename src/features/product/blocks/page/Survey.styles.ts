/*
 * Styles for the two layouts of the survey: a centred section within the page, and a popup that
 * lies over it.
 */
import styled from 'styled-components/native';

import { ifIOS } from '@/core/config';
import { deviceInfo } from '@/platform/deviceInfo';
import { colors, spacing } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';

export const NavToSurveyButton = styled(Button).attrs({ type: 'outline', level: 'secondary', size: 'small' })``;

export const SectionWrap = styled.View`
  align-items: center;
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const SectionTitle = styled.Text`
  margin-bottom: ${spacing[2]};
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[7]};
`;

export const SectionButtonGroup = styled.View`
  flex-direction: row;
  gap: ${spacing[2]};
`;

/**
 * Taken out of the page's flow. The bottom gap is 98 px on iOS with a notch, 64 px on other iOS
 * devices and 60 px elsewhere.
 */
export const PopupWrap = styled.View`
  position: absolute;
  right: 16px;
  bottom: ${ifIOS(deviceInfo.hasNotch ? 98 : 64, 60)}px;
  left: 16px;
  z-index: 2;
`;

export const PopupButtonGroup = styled(SectionButtonGroup)`
  margin-top: ${spacing[4]};
  padding-left: ${spacing[7.5]};
`;
