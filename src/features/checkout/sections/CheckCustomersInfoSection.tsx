import { Fragment, type ReactNode } from 'react';

import { type MessageKey, useLocale } from '@/core/locale';
import { getCountryNameZh } from '@/core/utils';
import { type CheckCustomerInfo, SNS_TYPE_MAPPING, TOUR_LANGUAGE_ITEMS } from '@/data/rules/customerFields';
import { GENDER } from '@/data/rules/orderTables';
import { ConsumerInfoRow } from '@/features/travellers/blocks/ConsumerInfoRow';
import { ConsumerInfoRowWrapper } from '@/features/travellers/blocks/ConsumerInfoRow.styles';
import * as Check from '@/ui/form/checkPage.styles';
import { useCheckValues } from '../form/CheckFormContext';
import type {
  ContactInformationValues,
  CustomQuestionAnswer,
  GuestValues,
  LocationValues,
} from '../form/checkFormValues';
import { Divider } from './ActivityConsumersSection.styles';

/** What the supplier was told in the first step, to be confirmed. */
export function CheckCustomersInfoSection({ checkCustomerInfo: info }: { checkCustomerInfo: CheckCustomerInfo }) {
  const { t, tServer } = useLocale();
  const { guests, contactInformation, tourGuideLanguage, pickUpLocation, dropOffLocation, customQuestions } =
    useCheckValues((values) => values);
  const language = tServer(TOUR_LANGUAGE_ITEMS[tourGuideLanguage?.languageId ?? '']);

  return (
    <>
      <Check.Title>{t('activity_customer_info_page_guest_info_title')}</Check.Title>
      {!!(info.showCheckCustomerGuest || info.showCheckCustomerGuestCustomQuestions) &&
        guests?.map((guest, index) => (
          <Fragment key={index}>
            {index > 0 && <Divider />}
            <Check.SubTitle>{t('check.block_guest.info_number', { number: index + 1 })}</Check.SubTitle>
            <ConsumerInfoRowWrapper testID={`guest-${index}`}>
              <GuestRows guest={guest} asked={info} />
            </ConsumerInfoRowWrapper>
          </Fragment>
        ))}
      {!!info.showContactInformation && (
        <Group title="check_block_guest_info_contact_person">
          {!!contactInformation && <ContactRows {...contactInformation} />}
        </Group>
      )}
      {!!info.showTourGuideLanguage && (
        <Group title="check_block_guest_info_guide_language">
          <ConsumerInfoRow label={t('check_block_guest_info_guide_language')} value={language} />
        </Group>
      )}
      {!!info.showPickUpLocation && (
        <Group title="check_block_guest_info_pick_up">{!!pickUpLocation && <PlaceRows {...pickUpLocation} />}</Group>
      )}
      {!!info.showDropOffLocation && (
        <Group title="check_block_guest_info_drop_off">{!!dropOffLocation && <PlaceRows {...dropOffLocation} />}</Group>
      )}
      {!!info.showCustomQuestions && (
        <Group title="order_customer_info_title_others">
          <AnswerRows answers={customQuestions} />
        </Group>
      )}
    </>
  );
}

function Group({ title, children }: { title: MessageKey; children: ReactNode }) {
  const { t } = useLocale();
  return (
    <>
      <Divider />
      <Check.SubTitle>{t(title)}</Check.SubTitle>
      <ConsumerInfoRowWrapper testID={title}>{children}</ConsumerInfoRowWrapper>
    </>
  );
}

function GuestRows({ guest, asked }: { guest: GuestValues; asked: CheckCustomerInfo }) {
  const { t } = useLocale();
  const gender =
    guest.gender === GENDER.MALE ? 'check.block_guest.info_gender.male' : 'check.block_guest.info_gender.female';
  const rows: [isAsked: boolean, label: MessageKey, value: string][] = [
    [asked.showNameCh, 'activity_customer_info_page_guest_info_chinese_last_name', guest.lastNameCh],
    [asked.showNameCh, 'activity_customer_info_page_guest_info_chinese_first_name', guest.firstNameCh],
    [asked.showNameEn, 'check_block_guest_info_last_name', guest.lastName],
    [asked.showNameEn, 'check_block_guest_info_first_name', guest.firstName],
    [asked.showGender, 'check_guest.info_gender.title', t(gender)],
    [asked.showBirthDate, 'check.block_guest.info_date_of_birth', guest.birthDate],
    [asked.showNationality, 'mail_reminder_passenger_nation', getCountryNameZh(guest.countryCode)],
    [asked.showPassportNumber, 'mail_reminder_passenger_passport_number', guest.passportNumber],
  ];
  return (
    <>
      {rows.map(([isAsked, label, value]) => isAsked && <ConsumerInfoRow key={label} label={t(label)} value={value} />)}
      <AnswerRows answers={guest.customQuestions} />
    </>
  );
}

function ContactRows({ lastName, firstName, phoneNumber, email, sns }: ContactInformationValues) {
  const { t } = useLocale();
  return (
    <>
      <ConsumerInfoRow label={t('check_block_guest_info_last_name')} value={lastName} />
      <ConsumerInfoRow label={t('check_block_guest_info_first_name')} value={firstName} />
      <ConsumerInfoRow
        label={t('check.block.form.title.cell_phone_number')}
        value={`${phoneNumber.callingCode}${phoneNumber.number}`}
      />
      <ConsumerInfoRow label={t('check.subtitle.email')} value={email} />
      <ConsumerInfoRow label={t('check.title.alternative_contant_channel')} value={SNS_TYPE_MAPPING[sns.type] ?? ''} />
      <ConsumerInfoRow label={t('check_block_guest_info_sns_id')} value={sns.id} />
    </>
  );
}

function PlaceRows({ time, hour, minute, location, address }: LocationValues) {
  const { t } = useLocale();
  const shownTime = time || (hour && `${hour}:${minute}`);
  return (
    <>
      {!!shownTime && <ConsumerInfoRow label={t('check_block_guest_info_pick_up_time')} value={shownTime} />}
      {!!location && <ConsumerInfoRow label={t('check_block_guest_info_pick_up_location')} value={location} />}
      {!!address && (
        <ConsumerInfoRow label={t('activity_customer_info_page_represent_address_title')} value={address} />
      )}
    </>
  );
}

const AnswerRows = ({ answers = [] }: { answers?: CustomQuestionAnswer[] }) =>
  answers.map(({ question, answer }, index) => (
    <ConsumerInfoRow key={index} label={question} value={[answer].flat().join('、 ')} />
  ));
