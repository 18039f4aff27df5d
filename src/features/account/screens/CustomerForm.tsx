import { zodResolver } from '@hookform/resolvers/zod';
import { useRef, useState } from 'react';
import { FormProvider, useForm, useFormState } from 'react-hook-form';
import { type ScrollViewInstance, View } from 'react-native';

import { type MessageKey, useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { type CustomerInfoRecord, getErrorCode } from '@/data/http';
import { isCurrentMemberToken } from '@/data/memberToken';
import { askAgain } from '@/data/queryClient';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { useAppSelector } from '@/data/store';
import { GENDER_AS_STRING as GENDER } from '@/data/store/user';
import {
  BIRTHDATE_RANGE,
  COUNTRY_OPTIONS,
  PASSPORT_ISSUE_DATE_RANGE,
  PASSPORT_VALIDITY_DATE_RANGE,
} from '@/features/travellers/blocks/customerInfo';
import {
  useDeleteMemberCustomerInfo,
  usePostMemberCustomerInfo,
  usePutMemberCustomerInfo,
} from '@/features/travellers/blocks/useMemberCustomerInfo';
import { navigate, ROUTE_NAME_MAP, useDeed, useLeaveGuard, useRouteParams, useScreen } from '@/navigation';
import { FormErrorProvider } from '@/ui/form/FormErrorContext';
import { FieldTitle, RadioButtonGroup, RadioButtonGroupWrapper } from '@/ui/form/RadioButtonGroup';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { useFormErrorScroll } from '@/ui/form/useFormErrorScroll';
import { InputPopoverModal, InputPopoverProvider, PASSPORT_HINT_POPOVER_ID, PassportHintPopover } from '@/ui/popover';
import { Button } from '@/ui/widgets/Button';
import { Notify } from '@/ui/widgets/Notify';
import { OVModal, type OVModalProps } from '@/ui/widgets/OVModal';
import { CustomerFormSchema, type CustomerFormValues, getDefaultFormValues } from '../customerForm';
import {
  DateField,
  FormContainer,
  NationalIdController,
  OtherPlaceOfBirth,
  PassportPlaceOfBirth,
  TextField,
  TopErrorMessage,
  useCustomerField,
} from '../customerFormFields';
import { Buttons, Fields } from './CustomerForm.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    PassengerForm: {
      /** The traveller to change; without one the form adds a new one. */
      defaultForm?: CustomerInfoRecord;
      title?: string;
    };
  }
}

export function CustomerForm() {
  const { t } = useLocale();
  const { defaultForm } = useRouteParams(ROUTE_NAME_MAP.PASSENGER_FORM);
  const screen = useScreen();
  const token = useAppSelector(({ user }) => user.token);
  const id = defaultForm?.id;
  const form = useForm<CustomerFormValues, unknown, CustomerInfoRecord>({
    defaultValues: getDefaultFormValues(defaultForm),
    resolver: zodResolver(CustomerFormSchema),
    shouldFocusError: false,
  });
  const { isDirty } = useFormState({ control: form.control });
  const scrollView = useRef<ScrollViewInstance>(null);
  const { registerFieldRef, scrollToFirstError } = useFormErrorScroll();

  const creation = usePostMemberCustomerInfo();
  const update = usePutMemberCustomerInfo();
  const deletion = useDeleteMemberCustomerInfo();

  const [dialog, setDialog] = useState<OVModalProps>({ isVisible: false });
  const closeDialog = () => setDialog((current) => ({ ...current, isVisible: false }));

  // Nothing is lost any more once the record was sent, or is gone.
  const mayLeave = useRef(false);
  useLeaveGuard(isDirty, (leave) => {
    // Once the login has ended, nobody else may find the member's data here.
    if (mayLeave.current || !isCurrentMemberToken(token)) {
      leave();
      return;
    }
    setDialog({
      isVisible: true,
      title: t('activity_customer_info_page_alert_title'),
      message: t('member_page_traveler_info_page_alert_cancel_content'),
      negativeButton: {
        text: t('member_page_traveler_info_page_alert_cancel_btn_discard'),
        onPress: () => {
          closeDialog();
          leave();
        },
      },
      positiveButton: { text: t('member_page_traveler_info_page_alert_cancel_btn_stay'), onPress: closeDialog },
    });
  });

  async function returnToList(notice: MessageKey) {
    // The member may be back at the list already.
    if (!screen.isInFront()) askAgain(['CustomerInfoList']);
    if (await screen.whenInFront()) navigate(ROUTE_NAME_MAP.PASSENGER, { flashMessage: t(notice), needRefetch: true });
  }

  function handleSubmitError(error: unknown) {
    const isLimitReached = getErrorCode(error) === API_ERROR_CODES.MAXIMUM_RECORD_LIMIT;
    if (!screen.isOpen()) {
      Notify.show({ title: t(isLimitReached ? 'customer_platform_flash_notice_reach_limit' : 'common_save_fail') });
    }
    if (isLimitReached) {
      closeDialog();
      returnToList('customer_platform_flash_notice_reach_limit');
      return;
    }
    // What got no answer in time may be stored all the same.
    askAgain(['CustomerInfoList']);
    setDialog({
      isVisible: true,
      title: t('alert.wording.headsup'),
      message: t('alert.wording.unexpected_error'),
      positiveButton: { text: t('global.button.back'), onPress: closeDialog },
    });
  }

  function send(payload: CustomerInfoRecord) {
    mayLeave.current = true;
    const request = id === undefined ? creation.mutateAsync({ payload }) : update.mutateAsync({ id, payload });
    return request.then(() => returnToList('customer_platform_flash_notice_successfully_save'), handleSubmitError);
  }

  const [save, isSaving] = useDeed(() =>
    form.handleSubmit(send, (errors) => {
      mayLeave.current = false;
      scrollToFirstError(errors, scrollView);
    })(),
  );

  const [deleteTraveller] = useDeed((travellerId: number) => {
    setDialog((question) => ({ ...question, positiveButton: { ...question.positiveButton, isLoading: true } }));
    return deletion.mutateAsync({ id: travellerId }).then(() => {
      mayLeave.current = true;
      closeDialog();
      return returnToList('customer_platform_flash_notice_successfully_delete');
    }, handleSubmitError);
  });

  function askToDelete(travellerId: number) {
    ZuRivivere.logEvent('Passenger_Delete');
    setDialog({
      isVisible: true,
      title: t('member_page_traveler_info_page_alert_delete_title'),
      message: t('member_page_traveler_info_page_alert_delete_content'),
      negativeButton: { text: t('member_page_traveler_info_page_alert_delete_back'), onPress: closeDialog },
      positiveButton: {
        text: t('member_page_traveler_info_page_alert_delete_btn_confirm'),
        isDanger: true,
        onPress: () => deleteTraveller(travellerId),
      },
    });
  }

  return (
    <InputPopoverProvider>
      <FormProvider {...form}>
        <FormContainer ref={scrollView}>
          <FormErrorProvider registerFieldRef={registerFieldRef}>
            <Fields>
              <TopErrorMessage />
              <TextField
                name="lastNameCh"
                label="activity_customer_info_page_guest_info_chinese_last_name"
                placeholder="activity_customer_info_page_guest_info_chinese_last_name_placeholder"
              />
              <TextField
                name="firstNameCh"
                label="activity_customer_info_page_guest_info_chinese_first_name"
                placeholder="activity_customer_info_page_guest_info_chinese_first_name_placeholder"
              />
              <TextField
                name="lastName"
                label="check_block_guest_info_last_name"
                placeholder="check_block_guest_info_last_name_placeholder"
                popoverId={PASSPORT_HINT_POPOVER_ID}
              />
              <TextField
                name="firstName"
                label="check_block_guest_info_first_name"
                placeholder="check_block_guest_info_first_name_placeholder"
                popoverId={PASSPORT_HINT_POPOVER_ID}
              />
              <DateField name="birthDate" label="check.block_guest.info_birth" range={BIRTHDATE_RANGE} />
              <Nationality />
              <Gender />
              <NationalIdController />
              <TextField
                name="passportNumber"
                label="activity_customer_info_page_guest_info_passport_number_title"
                placeholder="activity_customer_info_page_guest_info_passport_number_placeholder"
              />
              <PassportPlaceOfBirth />
              <OtherPlaceOfBirth />
              <DateField
                name="passportIssueDate"
                label="activity_customer_info_page_guest_info_passport_issue_date_title"
                range={PASSPORT_ISSUE_DATE_RANGE}
              />
              <DateField
                name="passportValidity"
                label="activity_customer_info_page_guest_info_passport_date_title"
                range={PASSPORT_VALIDITY_DATE_RANGE}
              />
            </Fields>
          </FormErrorProvider>
          <Buttons>
            <Button
              testID="traveller-save"
              size="large"
              isFluid
              disabled={!isDirty}
              isLoading={isSaving}
              onPress={save}
            >
              {t('customer_platform_btn_save')}
            </Button>
            <Button
              testID="traveller-cancel"
              type="outline"
              level="secondary"
              size="large"
              isFluid
              onPress={screen.close}
            >
              {t('customer_platform_btn_cancel')}
            </Button>
            {id !== undefined && (
              <Button
                testID="traveller-delete"
                type="flat"
                level="danger"
                size="large"
                isFluid
                onPress={() => askToDelete(id)}
              >
                {t('member_page_traveler_info_btn_delete')}
              </Button>
            )}
          </Buttons>
        </FormContainer>
      </FormProvider>
      <InputPopoverModal popoverId={PASSPORT_HINT_POPOVER_ID} width="auto">
        <PassportHintPopover />
      </InputPopoverModal>
      <OVModal {...dialog} />
    </InputPopoverProvider>
  );
}

function Nationality() {
  const { value, change } = useCustomerField('countryCode');
  return (
    <SelectorPicker
      testID="traveller-countryCode"
      labelTitle="check.block_guest.info_nation"
      placeholder="check.block_guest.info_nation.placeholder"
      {...COUNTRY_OPTIONS}
      value={value}
      onChange={change}
    />
  );
}

function Gender() {
  const { t } = useLocale();
  const { value, change } = useCustomerField('gender');
  return (
    <View>
      <FieldTitle>{t('check.block_guest.info_gender')}</FieldTitle>
      <RadioButtonGroupWrapper>
        <RadioButtonGroup
          testIDPrefix="traveller-gender"
          radioButtons={[
            { title: t('check.block_guest.info_gender.male'), value: GENDER.MALE },
            { title: t('check.block_guest.info_gender.female'), value: GENDER.FEMALE },
          ]}
          selectedValue={value}
          onChange={change}
        />
      </RadioButtonGroupWrapper>
    </View>
  );
}
