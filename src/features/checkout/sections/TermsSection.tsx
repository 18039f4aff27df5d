/*
 * Shows the checkboxes that a guest must see before booking, chosen by the facts, the room, the
 * coupon and the partner's notices. Term ties one checkbox to one form field, while HotelFee rows
 * share a single field that holds a record by fee name. Titles with links are made by splitting a
 * translated text at its markers and putting elements between the pieces. Ticks go straight to the
 * form, and errors come back from it through useCheckField.
 */
import type { ReactNode } from 'react';

import { envConfig, openInAppBrowser } from '@/core/config';
import { useLocale } from '@/core/locale';
import type { RtxNoticeShape } from '@/data/http';
import { PARTNER_VENDOR_NAME_HASH } from '@/data/rules/partnerNames';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import * as Check from '@/ui/form/checkPage.styles';
import { useCheckField, useCheckForm, useCheckValues } from '../form/CheckFormContext';
import type { CheckinInfoProps } from '../form/checkSteps';

type TermsSectionProps = Pick<
  CheckinInfoProps,
  'facts' | 'bnb' | 'room' | 'ratePlan' | 'orderPreview' | 'isRefundPolicyChanged'
>;

const openTerms = () => navigate(ROUTE_NAME_MAP.ABOUT_STACK, { screen: ROUTE_NAME_MAP.TERMS });

/**
 * Keys must match the app's locale text exactly, in lower case. A locale that isn't listed gets
 * English: 'ko-kr' opens terms/ko, while 'en-us' would open terms/en.
 */
const PARTNER_TERMS_LANGUAGES: Record<string, string> = { 'zh-tw': 'zh-tw', 'ko-kr': 'ko', 'ja-jp': 'ja' };

const openPartnerTerms = (locale: string) =>
  void openInAppBrowser(`${envConfig.PARTNER_TERMS_URL}terms/${PARTNER_TERMS_LANGUAGES[locale] ?? 'en'}`);

/** All that a guest agrees to with the booking. */
export function TermsSection({ bnb, room, ratePlan, orderPreview, isRefundPolicyChanged, facts }: TermsSectionProps) {
  const { t, locale } = useLocale();
  const { isActivity, isGroup, isCruise, isTHSRBnb, isCheckCustomer, isHalcyra } = facts;
  // The empty object lets the notice checks below read their fields without a guard; each of them
  // then shows nothing.
  const rtx = orderPreview.rtx ?? {};

  // The key is needed because this element is placed inside the arrays that getRefundTitle
  // returns.
  const termsLink = (
    <Link key="terms" onPress={openTerms}>
      {t('check.wording.terms_service')}
    </Link>
  );

  // Only an activity has a contract to open; other bookings get a plain text. The translation is
  // asked for without a value for its marker, so that the marker is still there to split at: 'Read
  // %{activityContract} first' gives 'Read ' and ' first', with the link between them.
  function getContractTitle() {
    if (!isActivity) return t('check.wording.read_house_manual');
    const [before, after] = t('check.block.checkbox.read_activity.terms').split('%{activityContract}');
    const openContract = () =>
      navigate(ROUTE_NAME_MAP.ABOUT_STACK, {
        screen: ROUTE_NAME_MAP.ACTIVITY_TERMS,
        params: { contract: bnb.contract },
      });
    return [
      before,
      <Link key="contract" onPress={openContract}>
        {t('check.block_activity.terms_modal.title')}
      </Link>,
      after,
    ];
  }

  // Builds the second title in one of two forms. After a change of the refund policy the partner's
  // link is left out and the change itself is stressed.
  function getRefundTitle() {
    if (isRefundPolicyChanged) {
      const text = t('check.block.checkbox.read_terms_n_refund_with_change');
      // Splits at the link's marker and at both hint tags, which are dropped. 'Accept %{termsLink}
      // and <hint>new rules</hint> now' gives 'Accept ', ' and ', 'new rules' and ' now'. The
      // pieces are taken by position, so each translation must name the link before the hint.
      const [before, between, change, after] = text.split(/%\{termsLink\}|<\/?hint>/);
      return [before, termsLink, between, <Check.TermDangerText key="change">{change}</Check.TermDangerText>, after];
    }
    // This text uses bare words as markers, and either one splits it. The terms link stands
    // between the first two pieces.
    const [before, after] = t('check.wording.read_terms_n_refund').split(/TERMOFSERVICE|CANCELPOLICY/);
    // Both conditions must hold. Otherwise partnerTerms is false, which React renders as nothing,
    // so it can stay in the returned array.
    const hasPartnerTerms = isHalcyra && ratePlan.partnerVendorNameHash === PARTNER_VENDOR_NAME_HASH.Expedia;
    const partnerTerms = hasPartnerTerms && [
      t('view.wording.comma_symbol'),
      <Link key="partner" onPress={() => openPartnerTerms(locale)}>
        {t('footer_sub_title_terms_partner')}
      </Link>,
    ];
    return [before, termsLink, partnerTerms, after];
  }

  // The contract and refund terms are always shown, the rest by condition. A room that is both a
  // motel and a short stay gets the motel wording, as acceptTerms3 is a single field. The double
  // negations turn empty texts and undefined into false, because React Native can't render a bare
  // string outside a Text.
  return (
    <Check.Section testID="check-terms">
      <Check.Title>{t('check.subtitle.notice')}</Check.Title>
      <Check.CheckboxWrap>
        {!!isTHSRBnb && <Term field="acceptTHSRPolicy" title={t('check.block.checkbox.read_THSR_booking_email')} />}
        {!!(isCruise || isGroup) && (
          <Term
            field="acceptDisclaimer"
            testID="check-passport-notice"
            title={t('check_block_checkbox_read_passport')}
          />
        )}
        <Term field="acceptTerms1" title={getContractTitle()} />
        <Term field="acceptTerms2" title={getRefundTitle()} />
        {!!orderPreview.coupon?.isLodgingVoucher && (
          <Term field="acceptTermsLodgingVoucher" title={t('check.block.checkbox.read_lodging_voucher')} />
        )}
        {!!(room.isMotel || room.isShortStay) && (
          <Term
            field="acceptTerms3"
            title={t(
              room.isMotel
                ? 'check.block.checkbox.read_motel_policy'
                : 'check.block.checkbox.read_hourly_rental_policy',
            )}
          />
        )}
        {!!rtx.cancellationPolicyRemarks && (
          <Term
            field="rtxPolicyRemarks"
            html={t('check.block.checkbox.read_extra_info', { extraInfo: rtx.cancellationPolicyRemarks })}
          />
        )}
        {!!rtx.checkInInstructions && (
          <Term
            field="rtxCheckInInstructions"
            html={t('check.block.checkbox.read_extra_info', { extraInfo: rtx.checkInInstructions })}
          />
        )}
        {(rtx.hotelFees ?? []).map((fee) => (
          <HotelFee key={fee.name} {...fee} />
        ))}
        {!!isCheckCustomer && <CustomerPolicies />}
      </Check.CheckboxWrap>
    </Check.Section>
  );
}

const Link = ({ onPress, children }: { onPress: () => void; children: string }) => (
  <Check.LinkText role="link" onPress={onPress}>
    {children}
  </Check.LinkText>
);

/**
 * Built for each checkbox even when it has no error, hence the empty default; isError is passed
 * separately.
 */
const getErrorRow = (error = '') => (
  <Check.ErrorMessageWrap>
    <Check.ErrorIcon />
    <Check.ErrorText>{error}</Check.ErrorText>
  </Check.ErrorMessageWrap>
);

/**
 * Form paths that hold one tick each. The hotel fees aren't among them, since their field is a
 * record. For a supplier's policy the number is its place in the form's list.
 */
type TermField =
  | `acceptTerms${1 | 2 | 3}`
  | 'acceptTHSRPolicy'
  | 'acceptDisclaimer'
  | 'acceptTermsLodgingVoucher'
  | 'rtxPolicyRemarks'
  | 'rtxCheckInInstructions'
  | `checkCustomerPolicies.${number}.isAccepted`;

type TermProps = {
  field: TermField;
  title?: ReactNode;
  /** In place of a title, what partners and suppliers wrote. */
  html?: string;
  testID?: string;
};

/**
 * One checkbox bound to one form field. The field's name is also the test ID unless another is
 * given, as for acceptDisclaimer.
 */
function Term({ field, title, html, testID = field }: TermProps) {
  const form = useCheckForm();
  // Only a real true counts as ticked, so a field that has no value yet starts unticked.
  const { value, error } = useCheckField(field);
  return (
    <Check.TermsCheckbox
      title={title}
      titleElement={
        html && (
          <Check.HTMLRendererWrap>
            <Check.HTMLRenderer source={{ html }} />
          </Check.HTMLRendererWrap>
        )
      }
      testID={testID}
      fieldName={field}
      defaultValue={value === true}
      isError={!!error}
      errorMessage={getErrorRow(error)}
      onChange={(isTicked) => form.setFieldValue(field, isTicked)}
    />
  );
}

/** A fee that is paid at the property. */
function HotelFee({ name, currency, value }: NonNullable<RtxNoticeShape['hotelFees']>[number]) {
  const { t } = useLocale();
  const form = useCheckForm();
  // All fees share this field and its error. The record is keyed by fee name, so two fees of the
  // same name would share one tick.
  const { value: agreed, error } = useCheckField('rtxExtraHotelFees');
  // Used for the tick and to narrow the shared error: with two fees and only the first accepted,
  // just the second is marked. Ticking a fee copies the record first, so { Resort: true } becomes
  // { Resort: true, Cleaning: true } and the earlier consent is kept.
  const isAgreed = agreed[name] === true;
  const [before, after] = t('check.block.checkbox.read_extra_fee').split('%{extraFee}');
  return (
    <Check.TermsCheckbox
      testID={`rtxExtraHotelFees.${name}`}
      fieldName="rtxExtraHotelFees"
      defaultValue={isAgreed}
      title={[
        before,
        <Check.TermExtraFeeText key="fee">{`${name}: ${currency} ${value}`}</Check.TermExtraFeeText>,
        after,
      ]}
      isError={!!error && !isAgreed}
      errorMessage={getErrorRow(error)}
      // Names may hold points, which would make a path of them.
      onChange={(isTicked) => form.setFieldValue('rtxExtraHotelFees', { ...agreed, [name]: isTicked })}
    />
  );
}

/** What the product's supplier wants to have accepted. */
function CustomerPolicies() {
  // The list comes from the form and not from the props, so each index here is also the place that
  // the tick is written to: the first policy sets checkCustomerPolicies.0.isAccepted. The order
  // must therefore stay as it is in the form.
  const policies = useCheckValues(({ checkCustomerPolicies = [] }) => checkCustomerPolicies.map(({ title }) => title));
  return policies.map((title, index) => (
    <Term key={index} field={`checkCustomerPolicies.${index}.isAccepted`} html={title} />
  ));
}
