/*
 * Lists the answers that the guests and their contact person gave for an activity, read only and
 * grouped in blocks. The guests come first, each with their own custom questions, then the contact
 * person, the guide's language, the pick-up and drop-off places, and the questions about the order
 * as a whole. Blocks after the guests appear only if isAnswered finds something in the record or
 * the question list is not empty. Line and Answers give the entries their common "label：value"
 * form.
 */
import { Fragment } from 'react';

import { type MessageKey, useLocale } from '@/core/locale';
import { getCountryNameZh } from '@/core/utils';
import type { CheckCustomerAnswers, LocationAnswer, QuestionAnswer } from '@/data/http';
import { SNS_TYPE_MAPPING, TOUR_LANGUAGE_ITEMS } from '@/data/rules/customerFields';
import { Divider, StyledText, SubTitle, Title, Wrapper } from './travellers.styles';

type Guest = NonNullable<CheckCustomerAnswers['guests']>[number];

/** Checkout sends an empty record for what the product does not ask. */
const isAnswered = <Answer extends object>(answer: Answer | undefined): answer is Answer =>
  answer !== undefined && Object.keys(answer).length > 0;

/** What the guests told the product's supplier at checkout. */
export function MemberOrderCheckCustomerInfo({ checkCustomer = {} }: { checkCustomer?: CheckCustomerAnswers }) {
  const { t } = useLocale();
  // These defaults stand in for undefined only, so a null from the caller would not be replaced by
  // them.
  const { guests = [], order = {} } = checkCustomer;
  const { contactInformation, tourGuideLanguage, pickUpLocation, dropOffLocation, customQuestions = [] } = order;
  // A language id that the table does not hold leaves this undefined, and the line below then
  // shows its label with nothing after it.
  const language = TOUR_LANGUAGE_ITEMS[tourGuideLanguage?.languageId ?? ''];

  // Each later block brings its own divider, so leaving a block out leaves no stray line behind.
  // Guests are numbered from 1 though their index starts at 0.
  return (
    <Wrapper testID="order-check-customer">
      <Title>{t('activity_customer_info_page_guest_info_title')}</Title>
      {guests.map((guest, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider />}
          <SubTitle>{t('check.block_guest.info_number', { number: index + 1 })}</SubTitle>
          <GuestLines guest={guest} />
        </Fragment>
      ))}
      {isAnswered(contactInformation) && (
        <>
          <Divider />
          <SubTitle>{t('check_block_guest_info_contact_person')}</SubTitle>
          <StyledText>{`${contactInformation.firstName ?? ''} ${contactInformation.lastName ?? ''}`}</StyledText>
          <Line label="check.block.form.title.cell_phone_number" value={contactInformation.phoneNumber} />
          <Line label="check.subtitle.email" value={contactInformation.email} />
          {!!contactInformation.sns && (
            <>
              <Line
                label="check.title.alternative_contant_channel"
                value={SNS_TYPE_MAPPING[contactInformation.sns.type ?? '']}
              />
              <Line label="check_block_guest_info_sns_id" value={contactInformation.sns.id} />
            </>
          )}
        </>
      )}
      {isAnswered(tourGuideLanguage) && (
        <>
          <Divider />
          <SubTitle>{t('check_block_guest_info_guide_language')}</SubTitle>
          <Line label="check_block_guest_info_guide_language" value={language && t(language)} />
        </>
      )}
      <PlaceLines title="check_block_guest_info_pick_up" place={pickUpLocation} />
      <PlaceLines title="check_block_guest_info_drop_off" place={dropOffLocation} />
      {customQuestions.length > 0 && (
        <>
          <Divider />
          <SubTitle>{t('order_customer_info_title_others')}</SubTitle>
          <Answers questions={customQuestions} />
        </>
      )}
    </Wrapper>
  );
}

function GuestLines({ guest }: { guest: Guest }) {
  const { t } = useLocale();
  const { gender, birthDate, passportNumber, customQuestions = [] } = guest;
  const name = getName(guest);
  const country = getCountryNameZh(guest.countryCode);
  // Only a number yields a word, 1 the male one and other numbers the female one. Otherwise this
  // is false, and the gender is left out below.
  const genderWord =
    typeof gender === 'number' &&
    t(gender === 1 ? 'check.block_guest.info_gender.male' : 'check.block_guest.info_gender.female');

  // The gender goes in brackets after the name. Without a name it moves to a labelled line of its
  // own, so it is not lost.
  return (
    <>
      {name !== '' && <StyledText>{`${name}${genderWord ? `(${genderWord})` : ''}`}</StyledText>}
      {name === '' && !!genderWord && <Line label="check.block_guest.info_gender" value={genderWord} />}
      {!!birthDate && <Line label="check.block_guest.info_date_of_birth" value={birthDate} />}
      {!!country && <Line label="mail_reminder_passenger_nation" value={country} />}
      {!!passportNumber && <Line label="mail_reminder_passenger_passport_number" value={passportNumber} />}
      <Answers questions={customQuestions} />
    </>
  );
}

/**
 * Puts the Chinese name, family name first and unspaced, before the Latin one, given name first:
 * 王, 小明, Ming and Wang become "王小明 Ming Wang". With all four parts empty the result is an empty
 * string, which GuestLines tests for.
 */
function getName({ firstName = '', lastName = '', firstNameCh = '', lastNameCh = '' }: Guest): string {
  const chinese = `${lastNameCh}${firstNameCh}`;
  const latin = firstName || lastName ? `${firstName} ${lastName}` : '';
  return `${chinese && `${chinese} `}${latin}`;
}

function PlaceLines({ title, place }: { title: MessageKey; place: LocationAnswer | undefined }) {
  const { t } = useLocale();
  // Covers both a place that was not sent and the empty record, and it narrows the type so that
  // the fields can be read below.
  if (!isAnswered(place)) return null;
  // The time keeps its line even when blank, while the location is shown only if filled in.
  return (
    <>
      <Divider />
      <SubTitle>{t(title)}</SubTitle>
      <Line label="check_block_guest_info_pick_up_time" value={place.time} />
      {!!place.location && <Line label="check_block_guest_info_pick_up_location" value={place.location} />}
    </>
  );
}

function Line({ label, value = '' }: { label: MessageKey; value: string | undefined }) {
  const { t } = useLocale();
  return <StyledText>{`${t(label)}：${value}`}</StyledText>;
}

/**
 * Wrapping and flattening lets a single answer and a list take the same path: "a" stays "a", and
 * ["a", "b"] becomes "a、 b".
 */
const Answers = ({ questions }: { questions: QuestionAnswer[] }) =>
  questions.map(({ question, answer }, index) => (
    <StyledText key={index}>{`${question}：${[answer].flat().join('、 ')}`}</StyledText>
  ));
