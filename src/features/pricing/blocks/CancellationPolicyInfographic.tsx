import { dateLibrary, useLocale } from '@/core/locale';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { Announcement } from '@/ui/widgets/Announcement';
import { RefundPolicyTimeline } from '../RefundPolicyTimeline';
import {
  NonrefundableDateRangesAnnouncementSection,
  Section,
  SectionContent,
  SectionTitleContent,
} from './CancellationPolicyInfographic.styles';
import { type GivenRefundPolicy, getSteps, getVisibleSteps } from './refundSteps';

export type CancellationPolicyInfographicProps = {
  orderStatus?: string;
  refundPolicy?: GivenRefundPolicy;
  /** The property's. */
  timezone?: string;
  /** "YYYY-MM-DD" */
  checkInDate: string;
  currency?: string;
  /** Steps that are over, too. */
  showAllPolicies?: boolean;
  showTimeLine?: boolean;
  /** A product page warns; later the same is only told. */
  fromViewPage?: boolean;
  isPackageMode?: boolean;
};

/** What a cancellation costs, and until when. */
export function CancellationPolicyInfographic({
  orderStatus,
  refundPolicy = {},
  timezone,
  checkInDate,
  currency,
  showAllPolicies = false,
  showTimeLine = true,
  fromViewPage = false,
  isPackageMode = false,
}: CancellationPolicyInfographicProps) {
  const { t } = useLocale();
  const steps = getSteps(refundPolicy);
  const ranges = Array.isArray(refundPolicy) ? [] : (refundPolicy.nonrefundableDateRanges ?? []);
  const isFree = getVisibleSteps(steps, showAllPolicies)[0]?.rate === 1;
  const explanation = t(isFree ? 'nonrefundable_date_range_desc_free' : 'nonrefundable_date_range_desc_partial');
  const dates = ranges.map(({ startDate, endDate }) => {
    const days = startDate === endDate ? [startDate] : [startDate, endDate];
    return `• ${days.map((day) => dateLibrary(day, 'YYYY-MM-DD').format('YYYY/MM/DD')).join(' ~ ')}`;
  });

  function renderHeadline() {
    const isWaiting = orderStatus === ORDER_TYPES.CONFIRMING || orderStatus === ORDER_TYPES.UNPAID;
    if (isPackageMode && orderStatus === ORDER_TYPES.UNPAID) return null;
    if (isPackageMode && orderStatus === ORDER_TYPES.SUCCESS) {
      return <SectionContent>{t('conditional_cancel_policy_description')}</SectionContent>;
    }
    if (isWaiting) return <SectionContent>{t('common.cancel_explaination_full_refund')}</SectionContent>;
    return <SectionTitleContent>{t('common.cancel_explaination')}</SectionTitleContent>;
  }

  return (
    <Section testID="cancellation-policy">
      {renderHeadline()}
      {dates.length > 0 && (
        <NonrefundableDateRangesAnnouncementSection>
          {fromViewPage ? (
            <Announcement
              type="warning"
              icon="exclamation-circle"
              title={t('nonrefundable_date_range_title')}
              desc={[explanation, ...dates].join('\n')}
            />
          ) : (
            [explanation, ...dates].map((line) => <SectionContent key={line}>{line}</SectionContent>)
          )}
        </NonrefundableDateRangesAnnouncementSection>
      )}
      {!!showTimeLine && (
        <RefundPolicyTimeline
          policies={steps}
          timezone={timezone}
          checkInDate={checkInDate}
          currency={currency}
          hasKeptNights={dates.length > 0}
          showAllPolicies={showAllPolicies}
        />
      )}
    </Section>
  );
}
