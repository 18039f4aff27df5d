import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { type MessageKey, useLocale } from '@/core/locale';
import { getErrorCode } from '@/data/http';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { getDeleteMemberQualification } from '@/data/store/user';
import { navigate, ROUTE_NAME_MAP, useDeed, useScreen } from '@/navigation';
import { Checkbox } from '@/ui/form/Checkbox';
import { OVModal } from '@/ui/widgets/OVModal';
import { BottomSpace, Divider, PaddingScrollView, RuleRow, Title } from '../deleteAccount/deleteAccount.styles';
import { NextStepBottomModal } from '../deleteAccount/NextStepBottomModal';
import { Container, RuleContent, RuleDot } from './DeleteAccountRule.styles';

const INTRODUCTION: MessageKey[] = ['deleted_account.rule_content_1', 'deleted_account.rule_content_2'];

const RULES: MessageKey[] = [
  'deleted_account.rule_content_3',
  'deleted_account.rule_content_4',
  'deleted_account.rule_content_5',
  'deleted_account.rule_content_6',
  'deleted_account.rule_content_7',
  'deleted_account.rule_content_8',
  'deleted_account.rule_content_9',
  'deleted_account.rule_content_10',
];

/** Why the back end may keep an account. */
const REFUSALS: Record<string, MessageKey> = {
  [API_ERROR_CODES.MEMBER_HAS_ORDER]: 'deleted_account.alert_fail_content_order',
  [API_ERROR_CODES.MEMBER_IN_BLACKLIST]: 'deleted_account.alert_fail_content_blacklist',
  [API_ERROR_CODES.MEMBER_LAST_ORDER_LESS_THAN_FIFTY_NINE_DAYS]: 'deleted_account.alert_fail_content_fiancial',
};

/** How near to its end the text counts as read. */
const END_TOLERANCE = 10;

export function DeleteAccountRule() {
  const { t } = useLocale();
  const screen = useScreen();
  const dispatch = useAppDispatch();
  const { token, member } = useAppSelector((state) => state.user);
  const [isRead, setIsRead] = useState(false);
  const [isAgreed, setIsAgreed] = useState(false);
  const [refusal, setRefusal] = useState<MessageKey | null>(null);

  const visibleHeight = useRef(0);
  const contentHeight = useRef(0);

  function lookForEnd(visible: number, content: number) {
    if (visible > 0 && content > 0 && visible >= content - END_TOLERANCE) setIsRead(true);
  }

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    lookForEnd(layoutMeasurement.height + contentOffset.y, contentSize.height);
  }

  const [goOn] = useDeed(async () => {
    if (!member) return;
    try {
      await dispatch(getDeleteMemberQualification({ token, memberId: member.id }));
      if (await screen.whenInFront()) navigate(ROUTE_NAME_MAP.DELETE_ACCOUNT_REASON);
    } catch (error) {
      setRefusal(REFUSALS[String(getErrorCode(error))] ?? 'alert.wording.unexpected_error');
    }
  });

  return (
    <Container>
      <PaddingScrollView
        testID="delete-rules"
        scrollEventThrottle={400}
        // Where the whole text fits there is nothing to scroll.
        onLayout={({ nativeEvent }) => {
          visibleHeight.current = nativeEvent.layout.height;
          lookForEnd(visibleHeight.current, contentHeight.current);
        }}
        onContentSizeChange={(_, height) => {
          contentHeight.current = height;
          lookForEnd(visibleHeight.current, contentHeight.current);
        }}
        onScroll={followScroll}
        // Android leaves out the last of reports that are so far apart.
        onScrollEndDrag={followScroll}
        onMomentumScrollEnd={followScroll}
      >
        <Title>{t('deleted_account.rule_content_title')}</Title>
        {INTRODUCTION.map((key) => (
          <RuleRow key={key}>
            <RuleContent>{t(key)}</RuleContent>
          </RuleRow>
        ))}
        {RULES.map((key) => (
          <RuleRow key={key}>
            <RuleDot>•</RuleDot>
            <RuleContent>{t(key)}</RuleContent>
          </RuleRow>
        ))}
        <BottomSpace />
      </PaddingScrollView>
      <NextStepBottomModal disabled={!isAgreed} onPress={goOn}>
        <Checkbox
          testID="delete-agree"
          title={t('deleted_account.rule_check')}
          defaultValue={isAgreed}
          disabled={!isRead}
          paddingVertical="12px"
          onChange={setIsAgreed}
        />
        <Divider />
      </NextStepBottomModal>
      <OVModal
        isVisible={refusal !== null}
        title={t('deleted_account.alert_fail_title')}
        message={refusal ? t(refusal) : ''}
        positiveButton={{ text: t('common_confirm'), onPress: () => setRefusal(null) }}
      />
    </Container>
  );
}
