import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { useLocale } from '@/core/locale';
import { formatTimeToHHmm } from '@/core/time';
import { COUNTRY } from '@/core/utils';
import type { CheckInInfo, HouseRule, Place } from '@/data/http';
import { getReceiptText } from '@/data/rules/receipt';
import { getSelfCheckInSeparatedContent } from '@/data/rules/selfCheckIn';
import { colors } from '@/ui/tokens';
import { Block, BlockTitle, SectionContent, SectionTitle } from '@/ui/widgets/detailPage';
import { LinkText } from '@/ui/widgets/LinkText';
import { Bold, CheckTime, CheckTimeWrap, ClockIcon, FurtherRules, RuleSection, TimeRow } from './checkInBlocks.styles';

type TimeAndRulesProps = {
  checkinTime: CheckInInfo['checkInTime'];
  checkoutTime: string | undefined;
  deskServiceTime: HouseRule['deskService'];
  receipt: string;
  rule: string | undefined;
  childRule: { isAllowChild: boolean; ageProhibited?: number };
  violationFee: HouseRule['violationFee'];
  bnbCurrency: string;
  bnbCountry: Pick<Place, 'id'>;
  isSelfCheckin: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
};

const MIDNIGHT = '00:00:00';

export function TimeAndRules({
  checkinTime,
  checkoutTime,
  deskServiceTime,
  receipt,
  rule = '',
  childRule,
  violationFee,
  bnbCurrency,
  bnbCountry,
  isSelfCheckin,
  onLayout,
}: TimeAndRulesProps) {
  const { t } = useLocale();
  const checkinEnd = checkinTime?.endTime === MIDNIGHT ? '23:59' : formatTimeToHHmm(checkinTime?.endTime);
  const checkinWindow = [formatTimeToHHmm(checkinTime?.startTime) ?? '', checkinEnd].filter((time) => time !== null);
  const deskStart = formatTimeToHHmm(deskServiceTime?.start);
  const deskEnd = formatTimeToHHmm(deskServiceTime?.end);
  const age = childRule.ageProhibited ?? 0;
  const hasRule = !['', '-'].includes(rule.trim());
  const isInJapan = bnbCountry?.id === COUNTRY.JP;

  return (
    <Block onLayout={onLayout}>
      <BlockTitle>{t('view.title.house_rules')}</BlockTitle>
      <CheckTimeWrap>
        <CheckTime>
          <SectionTitle>{t('view.wording.checkin_time')}</SectionTitle>
          <Time color={colors.primary[5]}>{checkinWindow.join(' - ')}</Time>
        </CheckTime>
        <CheckTime>
          <SectionTitle>{t('view.wording.checkout_time')}</SectionTitle>
          <Time color={colors.primary[5]}>{formatTimeToHHmm(checkoutTime)}</Time>
        </CheckTime>
      </CheckTimeWrap>
      {!!deskStart && !!deskEnd && (
        <Rule title={t('view.title.reception_desk_time')}>
          <Time color={colors.neutral[7]}>{`${deskStart} - ${deskEnd}`}</Time>
        </Rule>
      )}
      {!!isSelfCheckin && <SelfCheckIn />}
      {!!childRule.isAllowChild && age > 0 && (
        <Rule title={t('view.title.age_limit')}>
          <SectionContent>{t('view.wording.guest_age_limitation_desc', { smart_count: age, age })}</SectionContent>
        </Rule>
      )}
      <Fines violationFee={violationFee} currency={bnbCurrency} />
      <Rule title={t('view.title.invoice_receipt')}>
        <SectionContent>{getReceiptText(receipt, t)}</SectionContent>
      </Rule>
      {!!(hasRule || isInJapan) && (
        <Rule title={t('view.title.house_manual')}>
          {!!hasRule && <SectionContent>{rule}</SectionContent>}
          {!!isInJapan && <FurtherRules>{t('view.title.japanroom.rules')}</FurtherRules>}
        </Rule>
      )}
    </Block>
  );
}

function Rule({ title, children }: { title: string; children: ReactNode }) {
  return (
    <RuleSection>
      <SectionTitle>{title}</SectionTitle>
      {children}
    </RuleSection>
  );
}

function Time({ color, children }: { color: string; children: ReactNode }) {
  return (
    <TimeRow>
      <ClockIcon color={color} />
      <SectionContent>{children}</SectionContent>
    </TimeRow>
  );
}

function SelfCheckIn() {
  const { t, locale } = useLocale();
  const { startText, linkText, endText, handlePressLink } = getSelfCheckInSeparatedContent(
    locale,
    t('member.order.detail_selfcheckin_desc'),
  );
  return (
    <Rule title={t('success.process_bar.title.title_selfcheckin')}>
      <SectionContent>
        {startText}
        <LinkText onPress={handlePressLink}>{linkText}</LinkText>
        {endText}
      </SectionContent>
    </Rule>
  );
}

function Fines({ violationFee, currency }: { violationFee: HouseRule['violationFee']; currency: string }) {
  const { t, formatMoney } = useLocale();
  const { keyLost, wifiLost, lateCheckOut } = violationFee ?? {};
  if (keyLost == null && wifiLost == null && lateCheckOut == null) return null;
  const fines = [
    { text: t('view.wording.compensation_fee'), amount: keyLost },
    { text: t('view.wording.portable_wifi_lost_fee'), amount: wifiLost },
    { text: t('view.wording.late_checkout_fee'), amount: lateCheckOut },
  ];
  return (
    <Rule title={t('view.title.fine')}>
      {fines
        .filter(({ amount }) => amount)
        .map(({ text, amount }) => (
          <SectionContent key={text}>
            {text} <Bold>{formatMoney(amount, currency)}</Bold>
          </SectionContent>
        ))}
    </Rule>
  );
}
