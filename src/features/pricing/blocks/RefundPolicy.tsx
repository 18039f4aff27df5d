/*
 * Chooses how the cancellation policy of an order is shown and which actions go with it. The type
 * flags are tested in turn: rail upselling has its own policy, group tours and cruises get a text
 * and the contact button, and the rest get a timeline or rail policy with both actions. The cancel
 * button depends on the caller's wish and on the check-in day not being over. If the order has a
 * rail add-on, pressing it first opens a confirmation, held in `isAsking`, and onCancelPress runs
 * only once that is accepted.
 */
import { type ReactNode, useState } from 'react';

import { envConfig, openInAppBrowser } from '@/core/config';
import { useLocale } from '@/core/locale';
import { getEndOfDayTimestamp } from '@/core/time';
import { ZuRivivere } from '@/core/tracking';
import { getBnbTypeFlags } from '@/core/utils';
import type { OrderAmount, RefundPolicyRule, RoomRefundPolicy, UpsellingOfferMap } from '@/data/http';
import { hasRailAddOn } from '@/data/rules/rail';
import { Button } from '@/ui/widgets/Button';
import { OVModal } from '@/ui/widgets/OVModal';
import { THSRRefundPolicy } from '../THSRRefundPolicy';
import { CancellationPolicyInfographic } from './CancellationPolicyInfographic';
import {
  ButtonContainer,
  Container,
  Content,
  Header,
  SectionContent,
  Title,
  UpsellingRefundButtonWrapper,
} from './RefundPolicy.styles';
import { THSRUpsellingRefundPolicy } from './THSRUpsellingRefundPolicy';

export type RefundPolicyProps = {
  order: {
    /** Absent while the order is being made. */
    orderStatus?: string;
    refundPolicyRules?: RefundPolicyRule[];
    nonrefundableDateRanges?: RoomRefundPolicy['nonrefundableDateRanges'];
    checkInDate: string;
    amount?: Pick<OrderAmount, 'exchange'>;
    timezone?: string;
    bnb?: { timezone?: string; isPackageMode?: boolean };
  };
  showAllPolicies?: boolean;
  /**
   * When false, the dates that are never refunded are withheld from the infographic too.
   */
  showTimeLine?: boolean;
  /**
   * A request, not a guarantee: the button is still left out for groups and cruises and once the
   * check-in day is over.
   */
  showCancelButton?: boolean;
  onCancelPress?: () => void;
  showContactButton?: boolean;
  /** Why the guest has to ask, above the contact button. */
  showContactExplanation?: boolean;
  isGroup?: boolean;
  isThsrBnb?: boolean;
  /**
   * Affects only the wording of the cancel button on a rail bundle, "cancel" or "apply for a
   * refund", not whether it appears.
   */
  isThsrBnbCancelable?: boolean;
  bnbTypeId?: number;
  /**
   * Read only to find out whether a rail add-on exists and cancelling therefore needs a
   * confirmation.
   */
  upselling?: UpsellingOfferMap;
};

/** The cancellation policy of an order, with what its guest can do about it. */
export function RefundPolicy({
  order,
  showAllPolicies = false,
  showTimeLine = true,
  showCancelButton = false,
  onCancelPress = () => {},
  showContactButton = false,
  showContactExplanation = false,
  isGroup = false,
  isThsrBnb = false,
  isThsrBnbCancelable = false,
  bnbTypeId,
  upselling,
}: RefundPolicyProps) {
  // The check-in day ends without any input changing, so each drawing looks at the clock.
  'use no memo';
  const { t, locale } = useLocale();
  const [isAsking, setIsAsking] = useState(false);
  const { isCruise, isTHSRUpselling } = getBnbTypeFlags(bnbTypeId);
  // The order's own timezone wins; the property's is used only when that one is null or undefined.
  const timezone = order.timezone ?? order.bnb?.timezone;
  const canCancel = showCancelButton && !isDayOver(order.checkInDate, timezone);

  // Tested first, so it wins over isGroup. This branch calls onCancelPress without a question and
  // draws no contact button.
  if (isTHSRUpselling) {
    return (
      <>
        <THSRUpsellingRefundPolicy />
        {!!canCancel && (
          <UpsellingRefundButtonWrapper>
            <WideButton testID="refund-policy-cancel-order-btn" onPress={onCancelPress}>
              {t('member.block.inblock_order_apply_refund')}
            </WideButton>
          </UpsellingRefundButtonWrapper>
        )}
      </>
    );
  }

  function contactUs() {
    openInAppBrowser(`${envConfig.WEB_DOMAIN}${locale}/contact-us/`);
    ZuRivivere.logEvent('contact_us', { group: 'order_detail' });
  }

  // Built once for both layouts below. It is false when not wanted, which React draws as nothing.
  const contactButton = showContactButton && (
    <WideButton testID="refund-policy-contact-us-btn" onPress={contactUs}>
      {t('menu.options.contact_us')}
    </WideButton>
  );

  // canCancel is left unused here, so these orders can only be cancelled by getting in touch. Both
  // texts are joined without a separator if both flags are set.
  if (isGroup || isCruise) {
    return (
      <Policy>
        <SectionContent testID="refund-policy-cruise-description" $withMargin={showContactButton}>
          {[
            ...(isGroup ? [t('view_git_conditional_cancel_policy_description')] : []),
            ...(isCruise ? [t('conditional_cancel_policy_description_cruise')] : []),
          ].join('')}
        </SectionContent>
        {contactButton}
      </Policy>
    );
  }

  return (
    <Policy>
      {isThsrBnb ? (
        <THSRRefundPolicy orderStatus={order.orderStatus} />
      ) : (
        <CancellationPolicyInfographic
          orderStatus={order.orderStatus}
          checkInDate={order.checkInDate}
          timezone={timezone}
          refundPolicy={{
            policies: order.refundPolicyRules,
            // A request is still free to cancel: its policy has neither steps nor dates.
            nonrefundableDateRanges: showTimeLine ? order.nonrefundableDateRanges : [],
          }}
          currency={order.amount?.exchange.currency.payment}
          showAllPolicies={showAllPolicies}
          showTimeLine={showTimeLine}
          isPackageMode={order.bnb?.isPackageMode}
        />
      )}
      {!!canCancel && (
        <ButtonContainer>
          <WideButton
            testID="refund-policy-cancel-order-btn"
            onPress={hasRailAddOn(upselling) ? () => setIsAsking(true) : onCancelPress}
          >
            {t(isThsrBnb && !isThsrBnbCancelable ? 'member.block.inblock_order_apply_refund' : 'member.cancel_order')}
          </WideButton>
        </ButtonContainer>
      )}
      {!!showContactButton && (
        <ButtonContainer>
          {!!showContactExplanation && <SectionContent $withMargin>{t('member.cancel_not_allow')}</SectionContent>}
          {contactButton}
        </ButtonContainer>
      )}
      <OVModal
        isVisible={isAsking}
        title={t('member.cancel_order_final_title')}
        message={t('member.cancel_order_with_add_ons')}
        negativeButton={{
          text: t('member_page_traveler_info_page_alert_delete_back'),
          // Going back only closes the question; onCancelPress isn't called and the order is left
          // as it was.
          onPress: () => setIsAsking(false),
        }}
        positiveButton={{
          text: t('member_page_traveler_info_page_alert_delete_btn_confirm'),
          isDanger: true,
          // The modal's visibility comes from isAsking alone, so it has to be reset here as well,
          // or the question would stay open after the guest has confirmed.
          onPress: () => {
            setIsAsking(false);
            onCancelPress();
          },
        }}
      />
    </Policy>
  );
}

/**
 * The common frame of the group and cruise layout and the general one; the rail upselling branch
 * doesn't use it.
 */
function Policy({ children }: { children: ReactNode }) {
  const { t } = useLocale();
  return (
    <Container testID="refund-policy">
      <Header>
        <Title>{t('view.title.cancelation_policy')}</Title>
      </Header>
      <Content>{children}</Content>
    </Container>
  );
}

type WideButtonProps = { testID: string; onPress: () => void; children: string };

const WideButton = (props: WideButtonProps) => (
  <Button type="outline" level="secondary" size="large" isFluid {...props} />
);

/**
 * Compares the end of the day at the property with the current time. For 2031-05-07 in Asia/Tokyo
 * the day gives way to the next at 15:00 UTC, so at 04:00 UTC the result is false. If no end can
 * be worked out the result is false as well, which keeps the cancel button available.
 */
function isDayOver(day: string, timezone: string | undefined): boolean {
  const end = getEndOfDayTimestamp(day, timezone);
  return end !== undefined && end < Date.now();
}
