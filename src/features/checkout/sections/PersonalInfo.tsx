import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollViewInstance, TextInputInstance } from 'react-native';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import {
  MEMBER_ENTER_LOGIN_FROM,
  MEMBER_ENTER_REGISTER_FROM,
  trackEnteredLoginFrom,
  trackEnteredRegisterFrom,
} from '@/core/tracking';
import { useAppSelector } from '@/data/store';
import { ContactSection } from '@/features/travellers/blocks/ContactSection';
import { closeStack, navigate, ROUTE_NAME_MAP, useIsFocused, useRouteParams, useSetRouteParams } from '@/navigation';
import * as Check from '@/ui/form/checkPage.styles';
import { InputField } from '@/ui/form/InputField';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { Button } from '@/ui/widgets/Button';
import type { FlashMessageHandle } from '@/ui/widgets/FlashMessageLayer';
import type { CheckRouteParams } from '../blocks/checkRouteParams';
import { contactLabels, contactOptions } from '../checkoutFacts';
import { useCheckField, useCheckForm } from '../form/CheckFormContext';
import type { PersonalInfoProps } from '../form/checkSteps';
import type { CheckFieldName } from '../form/createCheckForm';
import { FIELD_ORDER } from '../form/fieldOrder';
import { getPricedPeopleCount } from '../form/getCheckFacts';
import { handleSubmitWithScroll } from '../form/handleSubmitWithScroll';
import { ActivityConsumersInfo } from './ActivityConsumersInfo';
import { CheckCustomerSection } from './CheckCustomerSection';
import { usePersonalInfoReport } from './checkPageReports';
import { GuestContactInfo } from './GuestContactInfo';
import { HalcyraGuest } from './HalcyraGuest';
import { LoginNotice } from './LoginNotice';
import { MoonSubsidySection } from './MoonSubsidySection';
import { NextField } from './PersonalInfo.styles';
import { changePersonalInfo, trimTypedTexts } from './personalInfoFields';
import { StepPage } from './StepPage';
import { THSRPassengersInfo } from './THSRPassengersInfo';
import { useContactFields } from './useContactFields';

/** New fields are drawn by then. */
const SCROLL_DELAY_MS = 100;

/** The first step of checkout: who is buying, and who travels. */
export function PersonalInfo(props: PersonalInfoProps) {
  const { facts, bnb, room, orderPreview, isLoading, checkCustomerInfo, countries, setStep, scrollToFirstError } =
    props;
  const { t, locale } = useLocale();
  const form = useCheckForm();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  // The stack of the two steps starts each with all that checkout was opened with.
  const params = useRouteParams(ROUTE_NAME_MAP.PERSONAL_INFO) as CheckRouteParams;
  const { isActivity, isTHSRBnb, isHalcyra, isCheckCustomer, isEnglishOnly } = facts;
  const peopleCount = getPricedPeopleCount(facts, orderPreview);

  const scrollView = useRef<ScrollViewInstance>(null);
  const flashMessageRef = useRef<FlashMessageHandle>(null);
  const passwordBox = useRef<TextInputInstance>(null);

  usePersonalInfoReport({ bnb, room, orderPreview, facts, params });

  // The name that stands first on the page comes first.
  const fieldOrder = isEnglishOnly ? ['firstName', ...FIELD_ORDER] : FIELD_ORDER;

  const isFocused = useIsFocused();
  const setParams = useSetRouteParams();
  const enter = useEffectEvent(() => {
    setStep('personalInfo');
    if (!params.isFromCheckIn) return;
    if (params.hasErrors) scrollToFirstError(form.validateForm(), scrollView, { fieldOrder });
    else scrollView.current?.scrollTo({ y: 0, animated: true });
    setParams({ isFromCheckIn: false, hasErrors: false });
  });
  useEffect(() => {
    if (isFocused) enter();
  }, [isFocused]);

  const handleChange = (value: unknown, fieldName: string) => changePersonalInfo(form, value, fieldName);

  function handleBlur(fieldName: string) {
    trimTypedTexts(form);
    form.setFieldTouched(fieldName as CheckFieldName);
  }

  function goOn() {
    trimTypedTexts(form);
    void handleSubmitWithScroll(form, scrollView, scrollToFirstError, { fieldOrder });
  }

  return (
    <StepPage
      {...props}
      testID="personal-info"
      step={1}
      params={params}
      scrollView={scrollView}
      flashMessageRef={flashMessageRef}
      buttons={
        <>
          <Button testID="check-next-step" size="large" isFluid disabled={isLoading} onPress={goOn}>
            {t('check.button.next_step')}
          </Button>
          {!!isTHSRBnb && <ReturnToTickets {...props} />}
        </>
      }
    >
      <Check.Section>
        <Check.Title>{t(isHalcyra ? 'check_block_title_info' : 'check.title.your_info')}</Check.Title>
        {!isLoggedIn && <LoginNotice onLoginPress={openLogin} onRegisterPress={openRegister} />}
        <PurchaserContact
          isTHSRBnb={isTHSRBnb}
          isEnglishOnly={isEnglishOnly}
          nextRef={passwordBox}
          onChange={handleChange}
          onBlur={handleBlur}
        />
      </Check.Section>

      {!isLoggedIn && <PasswordSection refInput={passwordBox} onChange={handleChange} onBlur={handleBlur} />}
      {facts.hasSubsidy && locale === LOCALE_ZH_TW && (
        <MoonSubsidySection
          orderPreview={orderPreview}
          canApplyMoonSubsidy800={bnb.canApply2022GovSubsidy800Bnb === true}
        />
      )}
      {!isCheckCustomer && <AlternativeContactSection onChange={handleChange} onBlur={handleBlur} />}
      {bnb.isSubProduct === true && (
        <ParentOrderSection isEditable={!params.parentOrderId} onChange={handleChange} onBlur={handleBlur} />
      )}

      {!!isCheckCustomer && (
        <CheckCustomerSection
          checkCustomerInfo={checkCustomerInfo}
          countries={countries}
          totalConsumerCount={peopleCount}
          flashMessageRef={flashMessageRef}
        />
      )}
      {!isCheckCustomer && !!isActivity && (
        <Check.Section>
          <ActivityConsumersInfo totalConsumerCount={peopleCount} flashMessageRef={flashMessageRef} />
        </Check.Section>
      )}
      {!isCheckCustomer && !!isHalcyra && (
        <Check.Section>
          <HalcyraGuest
            roomCount={params.roomCount ?? 1}
            isLoggedIn={isLoggedIn}
            onChange={handleChange}
            onBlur={handleBlur}
          />
        </Check.Section>
      )}
      {!isCheckCustomer && !isActivity && !!isTHSRBnb && (
        <Check.Section>
          <THSRPassengersInfo
            countries={countries}
            flashMessageRef={flashMessageRef}
            onChange={handleChange}
            onBlur={handleBlur}
          />
        </Check.Section>
      )}
      {!isCheckCustomer && !isActivity && !isTHSRBnb && !isHalcyra && (
        <Check.Section>
          <GuestContactInfo
            isEnglishOnly={isEnglishOnly}
            onChange={handleChange}
            onBlur={handleBlur}
            onCheck={() => setTimeout(() => scrollView.current?.scrollToEnd({ animated: true }), SCROLL_DELAY_MS)}
          />
        </Check.Section>
      )}
    </StepPage>
  );
}

function openLogin() {
  trackEnteredLoginFrom(MEMBER_ENTER_LOGIN_FROM.CHECK_PAGE);
  navigate(ROUTE_NAME_MAP.LOGIN_STACK, {
    screen: ROUTE_NAME_MAP.LOGIN,
    params: { authHeader: true, nextPage: 'check' },
  });
}

function openRegister() {
  trackEnteredRegisterFrom(MEMBER_ENTER_REGISTER_FROM.CHECK_PAGE);
  navigate(ROUTE_NAME_MAP.LOGIN_STACK, {
    screen: ROUTE_NAME_MAP.REGISTER,
    params: { authHeader: true, from: 'check' },
  });
}

type FieldProps = {
  onChange: (value: unknown, fieldName: string) => void;
  onBlur: (fieldName: string) => void;
};

const PURCHASER = {
  firstName: 'firstName',
  lastName: 'lastName',
  country: 'country',
  callingCode: 'callingCode',
  phoneNumber: 'phoneNumber',
  email: 'email',
  emailConfirm: 'emailConfirm',
};

type PurchaserContactProps = FieldProps & {
  isTHSRBnb: boolean;
  isEnglishOnly: boolean;
  nextRef: RefObject<TextInputInstance | null>;
};

function PurchaserContact({ isTHSRBnb, isEnglishOnly, nextRef, onChange, onBlur }: PurchaserContactProps) {
  const { t } = useLocale();
  const { member, isLoggedIn, isSupportContactEmail } = useAppSelector(({ user }) => user);
  const fields = useContactFields(PURCHASER);
  const hasContactEmail = isSupportContactEmail && !isTHSRBnb;
  return (
    <ContactSection
      {...fields}
      isFirst={isLoggedIn}
      reverseNameOrder={isEnglishOnly}
      nextRef={nextRef}
      emailEditable={!isLoggedIn || (hasContactEmail && !member?.contactEmail)}
      emailPlaceholder={t(
        hasContactEmail ? 'member_block_inblock_email_placeholder' : 'check.form_wording.please_enter_email',
      )}
      emailConfirmShow={!isLoggedIn}
      showEmailSecondWording
      onChange={onChange}
      onBlur={onBlur}
    />
  );
}

/** Visitors become members with their first booking. */
function PasswordSection({
  refInput,
  onChange,
  onBlur,
}: FieldProps & { refInput: RefObject<TextInputInstance | null> }) {
  const { t } = useLocale();
  const { value, error } = useCheckField('password');
  return (
    <Check.Section>
      <Check.Title $hasSubTitle>{t('menu.placeholder.title.password')}</Check.Title>
      <Check.SubTitle>{t('check.wording.more_info_for_setting_password')}</Check.SubTitle>
      <InputField
        testID="check-password"
        fieldName="password"
        refInput={refInput}
        secureTextEntry
        placeholder={t('check.form_wording.please_set_your_password')}
        returnKeyType="done"
        blurOnSubmit
        value={value}
        showErrorMessage={!!error}
        errorMessage={error}
        onChange={(text) => onChange(text, 'password')}
        onBlur={() => onBlur('password')}
      />
    </Check.Section>
  );
}

function AlternativeContactSection({ onChange, onBlur }: FieldProps) {
  const { t } = useLocale();
  const { value: type } = useCheckField('instantMessageType');
  const { value: id, error } = useCheckField('instantMessageId');
  return (
    <Check.Section>
      <Check.Title $hasSubTitle>{t('check.title.alternative_contant')}</Check.Title>
      <Check.SubTitle>{t('check.wording.alternative_more_info')}</Check.SubTitle>
      <SelectorPicker
        testID="check-messaging-app"
        fieldName="instantMessageType"
        labelTitle={t('check.title.alternative_contant_channel')}
        placeholder={t('check.droplist_wording.please_select')}
        options={['', ...contactOptions]}
        labels={[t('check.wording.please_choose'), ...contactLabels]}
        value={type}
        onChange={(option) => onChange(option, 'instantMessageType')}
      />
      {type !== '' && (
        <NextField>
          <InputField
            testID="check-messaging-id"
            fieldName="instantMessageId"
            labelTitle="ID"
            placeholder={t('check.form_wording.please_enter_your_id')}
            returnKeyType="done"
            blurOnSubmit
            value={id}
            showErrorMessage={!!error}
            errorMessage={error}
            onChange={(text) => onChange(text, 'instantMessageId')}
            onBlur={() => onBlur('instantMessageId')}
          />
        </NextField>
      )}
    </Check.Section>
  );
}

/** An add-on needs the order that it is added to. */
function ParentOrderSection({ isEditable, onChange, onBlur }: FieldProps & { isEditable: boolean }) {
  const { t } = useLocale();
  const { value, error } = useCheckField('parentOrderId');
  return (
    <Check.Section>
      <Check.Title $hasSubTitle>{t('check_upselling_title')}</Check.Title>
      <Check.SubTitle>{t('check_upselling_des')}</Check.SubTitle>
      <InputField
        testID="check-parent-order"
        fieldName="parentOrderId"
        placeholder={t('check_upselling_placeholder')}
        editable={isEditable}
        value={value}
        showErrorMessage={!!error}
        errorMessage={error}
        onChange={(text) => onChange(text, 'parentOrderId')}
        onBlur={() => onBlur('parentOrderId')}
      />
    </Check.Section>
  );
}

/** Leaves checkout for the trains of the bundle, once the guest agrees to lose what was filled in. */
function ReturnToTickets({ setModalVisible, setModalMessage }: PersonalInfoProps) {
  const { t } = useLocale();

  function ask() {
    setModalMessage({
      title: t('alert.wording.headsup'),
      message: t('alert.wording.thsr_lose_info'),
      positiveButton: {
        text: t('activity_customer_info_page_alert_back_btn_stay'),
        onPress: () => setModalVisible(false),
      },
      negativeButton: {
        text: t('alert.button.leave'),
        onPress: () => {
          setModalVisible(false);
          closeStack(ROUTE_NAME_MAP.CHECK);
        },
      },
    });
    setModalVisible(true);
  }

  return (
    <Button testID="check-return-tickets" type="outline" level="secondary" size="large" isFluid onPress={ask}>
      {t('check.button.return_ticket_options')}
    </Button>
  );
}
