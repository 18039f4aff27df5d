import type { TextStyle } from 'react-native';
import styled, { css } from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';
import { HTMLRenderer as BaseHTMLRenderer } from '@/ui/widgets/HTMLRenderer';
import { TermCheckbox } from './TermCheckbox';

// One look for every page that asks a guest for something. Import it whole: import * as Check from '…/checkPage.styles'.

const bodyText = css`
  font-size: 14px;
  font-weight: 400;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

const tintedBox = css`
  padding: ${spacing[3]};
  border-radius: 4px;
  background-color: ${colors.primary[0]};
`;

const ruleAbove = css`
  margin-top: ${spacing[4]};
  padding-top: ${spacing[4]};
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
`;

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const ButtonContainer = styled.View`
  gap: ${spacing[2]};
`;

export const Section = styled.View`
  margin-bottom: ${spacing[2]};
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const SectionWrap = styled.View<{ $indent?: boolean }>`
  margin-bottom: ${spacing[2]};
  padding: 0 ${({ $indent }) => ($indent ? 0 : spacing[4])} ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const SectionTitleWrap = styled.View<{ $indent?: boolean }>`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[4]} 0 ${spacing[4]} ${({ $indent }) => ($indent ? spacing[4] : 0)};
`;

export const SectionTitleText = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const SubTitleWrap = styled.View<{ $indent?: boolean }>`
  flex-direction: row;
  align-items: center;
  padding-left: ${({ $indent }) => ($indent ? spacing[4] : 0)};
`;

export const SubTitleText = styled.Text`
  margin-top: -8px;
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Title = styled(SectionTitleText)<{ $hasSubTitle?: boolean }>`
  margin-bottom: ${({ $hasSubTitle }) => ($hasSubTitle ? spacing[1] : spacing[4])};
`;

export const SubTitle = styled.Text<{ $hasMarginBottom?: boolean }>`
  margin-bottom: ${({ $hasMarginBottom = true }) => ($hasMarginBottom ? spacing[4] : 0)};
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Wrapper = styled.View<{ $isFirst?: boolean }>`
  margin-top: ${({ $isFirst }) => ($isFirst ? 0 : spacing[4])};
  background-color: ${colors.neutral[0]};
`;

export const Divider = styled.View`
  margin-top: ${spacing[4]};
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
`;

export const CheckboxWrap = styled.View`
  margin: 0 -${spacing[4]};
`;

export const CheckboxContactWrapper = styled.View`
  padding-left: ${spacing[7.5]};
`;

export const CheckboxWrapper = styled.View`
  ${tintedBox}
  margin-top: ${spacing[4]};
  border: 1px solid ${colors.primary[1]};
`;

export const RadioButtonGroupTitle = styled.Text`
  ${bodyText}
  margin-bottom: ${spacing[2]};
`;

const messageRow = css`
  flex-direction: row;
  align-items: center;
`;

export const ErrorMessageWrap = styled.View`
  ${messageRow}
  padding: ${spacing[1]} ${spacing[4]} ${spacing[2]};
`;

type MessageSpace = { $indent?: boolean; $paddingTop?: number; $paddingBottom?: number };

export const InputFieldsErrorMessage = styled.View<MessageSpace>`
  ${messageRow}
  padding-top: ${({ $paddingTop = 4 }) => $paddingTop}px;
  padding-bottom: ${({ $paddingBottom = 0 }) => $paddingBottom}px;
  padding-left: ${({ $indent }) => ($indent ? spacing[11] : 0)};
`;

export const PeopleSelectorErrorMessageWrap = styled.View`
  ${messageRow}
  margin-top: ${spacing[2]};
`;

export const ErrorIcon = styled(Icon).attrs({
  type: 'line',
  name: 'exclamation-circle',
  size: 16,
  color: colors.danger[5],
})``;

const MessageText = styled.Text`
  flex-shrink: 1;
  font-size: 12px;
  line-height: 16px;
  color: ${colors.success[5]};
`;

export const ErrorText = styled(MessageText)`
  color: ${colors.danger[5]};
`;

export const InputFieldsWarningMessage = styled.View`
  ${messageRow}
  padding-top: ${spacing[1]};
`;

export const WarningIcon = styled(ErrorIcon).attrs({ color: colors.warning[5] })``;

export const WarningText = styled(MessageText)`
  color: ${colors.warning[5]};
`;

export const LinkText = styled.Text`
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  text-decoration: underline;
  color: ${colors.primary[5]};
`;

/** It fills its row by itself. */
export const TermsCheckbox = TermCheckbox;

export const TermExtraFeeText = styled.Text`
  ${bodyText}
  color: ${colors.primary[7]};
`;

export const TermDangerText = styled.Text`
  ${bodyText}
  color: ${colors.danger[5]};
`;

/** As far from the tick as other titles are. */
export const HTMLRendererWrap = styled.View`
  max-width: 100%;
  padding-left: ${spacing[2]};
`;

const plainText: TextStyle = { fontSize: 14, lineHeight: 20, fontWeight: '400', color: colors.neutral[7] };
const link: TextStyle = { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.primary[5] };

/** For policies inside a terms box, where headings are no larger than the text. */
export const HTMLRenderer = styled(BaseHTMLRenderer).attrs({
  tagStyles: {
    body: plainText,
    p: plainText,
    li: plainText,
    h1: plainText,
    h2: plainText,
    h3: plainText,
    a: { ...link, textDecorationLine: 'underline' },
  },
})``;

export const ReceiptText = styled.Text`
  ${bodyText}
`;

export const PaddingTopDiv = styled.View`
  padding-top: ${spacing[4]};
`;

export const NoticeUnPayWordingWrap = styled.View`
  padding: ${spacing[2]} ${spacing[4]};
`;

export const NoticeUnPayWording = styled.Text`
  font-size: 12px;
  line-height: 16px;
  text-align: center;
  color: ${colors.neutral[6]};
`;

export const NoteWrap = styled.View`
  ${tintedBox}
`;

export const PeopleMentionWrap = styled(NoteWrap)`
  border: 1px solid rgba(30, 159, 210, 0.16);
`;

export const MentionText = styled.Text`
  ${bodyText}
`;

export const AgeWording = styled(SubTitleText)`
  margin-bottom: ${spacing[4]};
`;

export const PeopleSelectorWrap = styled.View<{ $index: number }>`
  ${({ $index }) => $index > 0 && ruleAbove}
`;

export const RoomDistribution = styled.View`
  gap: ${spacing[2]};
`;

export const RoomDistributionDivider = styled.View`
  margin-bottom: ${spacing[4]};
  padding-bottom: ${spacing[4]};
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
`;

export const SpecialRequestTitleWrap = styled.View`
  margin-top: -8px;
  margin-bottom: ${spacing[2]};
`;

export const SpecialRequestTitle = styled.Text`
  ${bodyText}
  font-weight: 300;
`;

export const THSROrderNotificationWrap = styled.View`
  margin-bottom: ${spacing[2]};
  padding: ${spacing[4]} 0;
  background-color: ${colors.neutral[0]};
`;
