import { dateLibrary, useLocale } from '@/core/locale';
import { formatTimeToHHmm } from '@/core/time';
import { getBnbTypeFlags } from '@/core/utils';
import {
  DateBox,
  DateSubtitle,
  DateText,
  PeopleBox,
  PeopleCount,
  PeopleTitle,
  Row,
  Section,
  Title,
  WeekText,
} from './UpsellingMainOrderInfo.styles';

type UpsellingMainOrderInfoProps = {
  checkInDate: string;
  checkOutDate: string;
  peopleCount: number;
  bnbType?: number;
  checkOutHour?: string;
};

export function getCheckInfoSubtitle(bnbType: number | undefined) {
  const { isCruise, isGroup } = getBnbTypeFlags(bnbType);
  return isCruise || isGroup
    ? ({
        checkInDate: 'order_info_activity_wording_start_date',
        checkOutDate: 'order_info_activity_wording_end_date',
      } as const)
    : ({ checkInDate: 'check.subtitle.checkin', checkOutDate: 'check.subtitle.checkout' } as const);
}

const formatDay = (date: string, pattern: string) => (date ? dateLibrary(date).format(pattern) : '');

/** When the guests of an order travel, and how many they are. */
export function UpsellingMainOrderInfo({
  checkInDate,
  checkOutDate,
  peopleCount,
  bnbType,
  checkOutHour,
}: UpsellingMainOrderInfoProps) {
  // The weekdays are in the language of the moment.
  const { t } = useLocale();
  const subtitles = getCheckInfoSubtitle(bnbType);
  return (
    <Section>
      <Title>{t('pre-check_block_add_on_main_order')}</Title>
      <DateBox>
        <Row>
          <DateSubtitle>{t(subtitles.checkInDate)}</DateSubtitle>
          <DateSubtitle>{t(subtitles.checkOutDate)}</DateSubtitle>
        </Row>
        <Row>
          <DateText>{formatDay(checkInDate, 'YYYY/MM/DD')}</DateText>
          <DateText>{formatDay(checkOutDate, 'YYYY/MM/DD')}</DateText>
        </Row>
        <Row>
          <WeekText>{formatDay(checkInDate, '(dd)')}</WeekText>
          <WeekText>{`${formatTimeToHHmm(checkOutHour) ?? ''} ${formatDay(checkOutDate, '(dd)')}`}</WeekText>
        </Row>
      </DateBox>
      <PeopleBox>
        <PeopleTitle>{t('check.subtitle.total_number_ppl')}</PeopleTitle>
        <PeopleCount>{t('pre-check_upselling_people_count', { count: peopleCount })}</PeopleCount>
      </PeopleBox>
    </Section>
  );
}
