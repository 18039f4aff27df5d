/*
 * Shows the travellers of an order and how far the collection of their details has come. Without a
 * collection the list comes from checkout and holds identity rows only. With one, it comes from
 * the collected guests, and each shows either their papers or a word that they are incomplete,
 * depending on the shared `isFinished` flag. CollectedBlocks then adds the representative, the
 * recipient and further questions under the same flag. The buttons to the form hang on one
 * handler, `fillIn`, which exists only while the form is wanted and can be opened.
 */
import { Fragment } from 'react';

import { envConfig, openInAppBrowser } from '@/core/config';
import { type MessageKey, useLocale } from '@/core/locale';
import { COUNTRY_TW, getCountryNameZh } from '@/core/utils';
import type { CustomerInfoRecord, InfoCollection, QuestionAnswer } from '@/data/http';
import { GENDER, ORDER_TYPES } from '@/data/rules/orderTables';
import { ConsumerInfoRow } from '@/features/travellers/blocks/ConsumerInfoRow';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';
import { isCollectionDue } from '../headerNotice';
import { openInfoCollection } from './openInfoCollection';
import {
  ButtonWrapper,
  CsText,
  Divider,
  FinishedWrapper,
  FlatLink,
  MessageText,
  MessageWrapper,
  PersonRows,
  SubTitle,
  Title,
  TitleContainer,
  Uncompleted,
  Wrapper,
} from './travellers.styles';

/**
 * The records from checkout are assigned to this type too, so both sources can go through the same
 * rows.
 */
type Guest = NonNullable<InfoCollection['guests']>[number];

type MemberOrderConsumerInfoProps = {
  /** As entered at checkout. */
  consumers: CustomerInfoRecord[];
  isNeedInfoCollection?: boolean;
  infoCollection?: InfoCollection;
  /** The cabin, room or package that the travellers share. */
  roomName?: string;
  orderId?: string | number;
  orderStatus?: string;
  /** Offers the form beside the title too, while the list below is folded. */
  isShowTitleButton?: boolean;
};

/**
 * Typed as unknown so that `includes` accepts an `orderStatus` that is undefined.
 */
const STATUSES_OVER: readonly unknown[] = [ORDER_TYPES.CANCELED, ORDER_TYPES.PAST];

/** Who travels, and whether their papers are complete. */
export function MemberOrderConsumerInfo({
  consumers,
  isNeedInfoCollection = false,
  infoCollection = {},
  roomName = '',
  orderId = '',
  orderStatus,
  isShowTitleButton = false,
}: MemberOrderConsumerInfoProps) {
  const { t, locale } = useLocale();
  // `expiredTime` gets no default on purpose of the next check: undefined and null must stay apart
  // there.
  const { isFinished = false, expiredTime, guests = [], token } = infoCollection;
  // Only an explicit null switches the collection off. A time that is merely missing still counts
  // as collected, provided the order needs the collection at all.
  const isCollected = isNeedInfoCollection && expiredTime !== null;
  // The arguments are put together in the shape of an order, so the same rule for a due collection
  // can be used with these separate props.
  const isWanted = isCollectionDue({ bnb: { isNeedInfoCollection }, infoCollection, orderStatus });
  // The finished notice, with its link to customer service, is dropped once the order is cancelled
  // or past, even though `isFinished` stays true. The papers below do not depend on this.
  const isDone = isNeedInfoCollection && isFinished && !STATUSES_OVER.includes(orderStatus);
  // The two lists are never mixed. Once a collection applies, its guests replace the checkout
  // records, even if the list of guests is still empty.
  const travellers: Guest[] = isCollected ? guests : consumers;
  // Both a due collection and a token are needed. Without the token the incomplete warning still
  // shows, but no button does. `void` drops the promise, as the press handler waits for nothing.
  const fillIn = isWanted && token ? () => void openInfoCollection({ orderId, token, locale }) : undefined;

  // A traveller appears in one of three forms: identity alone when nothing is collected, identity
  // with the incomplete word while the collection is open, and identity with papers when it is
  // finished. The button at the bottom needs only `fillIn`, the one beside the title
  // `isShowTitleButton` as well.
  return (
    <Wrapper testID="passenger-info-form">
      <TitleContainer>
        <Wrapper>
          <Title>{t('order_block_guest_info_title')}</Title>
          {!!isWanted && (
            <MessageWrapper>
              <Icon name="exclamation-circle" size={16} color={colors.warning[5]} />
              <MessageText $isWarning>{t('order_customer_info_title_incomplete')}</MessageText>
            </MessageWrapper>
          )}
        </Wrapper>
        {!!fillIn && !!isShowTitleButton && (
          <Button type="outline" testID="customer-info-fill-btn" onPress={fillIn}>
            {t('member_order_highlight_block_customer_info_unfilled_btn')}
          </Button>
        )}
      </TitleContainer>
      {!!isDone && (
        <FinishedWrapper>
          <MessageWrapper>
            <Icon name="check-circle" size={16} color={colors.success[5]} />
            <MessageText>{t('order_customer_info_title_done')}</MessageText>
          </MessageWrapper>
          <CsText>
            {t('order_customer_info_title_contact')}
            <FlatLink onPress={() => openInAppBrowser(`${envConfig.WEB_DOMAIN}${locale}/contact-us/`)}>
              {t('order_customer_info_title_cs')}
            </FlatLink>
          </CsText>
        </FinishedWrapper>
      )}
      {travellers.map((traveller, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider />}
          <SubTitle>{t('check.block_guest.info_number', { number: index + 1 })}</SubTitle>
          <PersonRows>
            <IdentityRows traveller={traveller} />
            {!!isCollected && !!isFinished && <PaperRows guest={traveller} index={index} roomName={roomName} />}
          </PersonRows>
          {!!isCollected && !isFinished && <Uncompleted>{t('order_customer_info_title_incomplete')}</Uncompleted>}
        </Fragment>
      ))}
      {!!isCollected && <CollectedBlocks infoCollection={infoCollection} travellers={travellers} />}
      {!!fillIn && (
        <ButtonWrapper>
          <Button type="outline" isFluid onPress={fillIn}>
            {t('member_order_highlight_block_customer_info_unfilled_btn')}
          </Button>
        </ButtonWrapper>
      )}
    </Wrapper>
  );
}

function IdentityRows({ traveller }: { traveller: Guest }) {
  const { t } = useLocale();
  const { firstName, lastName, firstNameCh, lastNameCh, gender, birthDate, countryCode } = traveller;
  // The gender is compared as text, so a number and the same number in a string give the same
  // result.
  const isMale = String(gender) === GENDER.MALE;
  // The Chinese name takes two rows, and both appear or neither: the country must be Taiwan and
  // both parts must be filled in. The remaining rows are always drawn, with an empty value where
  // the record has none.
  return (
    <>
      {countryCode === COUNTRY_TW && !!lastNameCh && !!firstNameCh && (
        <>
          <Row label="activity_customer_info_page_guest_info_chinese_last_name" value={lastNameCh} />
          <Row label="activity_customer_info_page_guest_info_chinese_first_name" value={firstNameCh} />
        </>
      )}
      <Row label="check_block_guest_info_last_name" value={lastName} />
      <Row label="check_block_guest_info_first_name" value={firstName} />
      <Row
        label="check_guest.info_gender.title"
        value={t(isMale ? 'check.block_guest.info_gender.male' : 'check.block_guest.info_gender.female')}
      />
      <Row label="check.block_guest.info_birth" value={birthDate} />
      <Row label="check.block_guest.info_nation" value={getCountryNameZh(countryCode)} />
    </>
  );
}

type PaperRowsProps = { guest: Guest; index: number; roomName: string };

/**
 * Called only for a finished collection. `index` is the traveller's place in the list and serves
 * the test id alone, whereas `roomIndex` says which room they were given.
 */
function PaperRows({ guest, index, roomName }: PaperRowsProps) {
  const { nationalIdNumber, passportPlaceOfBirth, passportIssueDate, roomIndex, customQuestions = [] } = guest;
  // Passport number and validity keep their rows even when empty, while the national id, place of
  // birth and issue date appear only if filled in. The room is checked against null because 0 is a
  // valid index: with the name "Cabin", a `roomIndex` of 0 reads "Cabin 1".
  return (
    <>
      {!!nationalIdNumber && <Row label="activity_customer_info_page_guest_info_id_title" value={nationalIdNumber} />}
      <Row label="activity_customer_info_page_guest_info_passport_number_title" value={guest.passportNumber} />
      {!!passportPlaceOfBirth && (
        <Row
          label="activity_customer_info_page_guest_info_passport_place_of_birth_title"
          value={passportPlaceOfBirth}
        />
      )}
      {!!passportIssueDate && (
        <Row label="activity_customer_info_page_guest_info_passport_issue_date_title" value={passportIssueDate} />
      )}
      <Row label="activity_customer_info_page_guest_info_passport_date_title" value={guest.passportValidity} />
      {roomIndex != null && (
        <Row
          testID={`room-assignment-${index}`}
          label="activity_customer_info_page_guest_info_cruise_room_title"
          value={`${roomName} ${roomIndex + 1}`}
        />
      )}
      <Answers questions={customQuestions} />
    </>
  );
}

type CollectedBlocksProps = { infoCollection: InfoCollection; travellers: Guest[] };

/** Who speaks for the group, who gets its post, and what else was asked. */
function CollectedBlocks({ infoCollection, travellers }: CollectedBlocksProps) {
  const { t } = useLocale();
  // The empty defaults let the rows below read from a representative or recipient that was not
  // sent. Their values are then undefined, which Row shows as blank.
  const { isFinished, representative = {}, isNeedRecipient, recipient = {}, isNeedCustomQuestions } = infoCollection;
  // Counts from 0 into `travellers`, so the order of that list must match the one the index was
  // chosen from.
  const { consumerIndex } = representative;
  // A plain truth test would lose the first traveller, whose index is 0. An index beyond the list
  // gives undefined, and the name then stays empty.
  const speaker = consumerIndex == null ? undefined : travellers[consumerIndex];
  const speakerName = speaker ? `${speaker.firstName ?? ''} ${speaker.lastName ?? ''}` : '';
  // One element serves up to three blocks, which React allows because elements are not changed
  // after they are made.
  const incomplete = <Uncompleted $isFirst>{t('order_customer_info_title_incomplete')}</Uncompleted>;

  // The representative has a block in any collection, the other two only if the order asks for
  // them. An index of 0 with the name Ming Wang gives the label for guest 1, then " - Ming Wang".
  return (
    <>
      <Divider />
      <SubTitle testID="representative-section">{t('order_customer_info_title_represent')}</SubTitle>
      {isFinished ? (
        <PersonRows>
          <Row
            label="activity_customer_info_page_represent_guest_title"
            value={
              consumerIndex == null
                ? ''
                : `${t('check.block_guest.info_number', { number: consumerIndex + 1 })} - ${speakerName}`
            }
          />
          <AddressRows person={representative} />
        </PersonRows>
      ) : (
        incomplete
      )}
      {!!isNeedRecipient && (
        <>
          <Divider />
          <SubTitle>{t('order_customer_info_title_recipient')}</SubTitle>
          {isFinished ? (
            <PersonRows>
              <Row label="activity_customer_info_page_recipient_name_title" value={recipient.name} />
              <AddressRows person={recipient} />
            </PersonRows>
          ) : (
            incomplete
          )}
        </>
      )}
      {!!isNeedCustomQuestions && (
        <>
          <Divider />
          <SubTitle>{t('order_customer_info_title_others')}</SubTitle>
          {isFinished ? (
            <PersonRows>
              <Answers questions={infoCollection.others ?? []} />
            </PersonRows>
          ) : (
            incomplete
          )}
        </>
      )}
    </>
  );
}

/**
 * Names only the fields that are read, so the representative and the recipient both fit without
 * sharing a type.
 */
type AddressRowsProps = { person: { phoneNumber?: string; postalCode?: string; address?: string } };

function AddressRows({ person }: AddressRowsProps) {
  return (
    <>
      <Row label="check.subtitle.cell_phone_number" value={person.phoneNumber} />
      <Row label="activity_customer_info_page_represent_post_code_title" value={person.postalCode} />
      <Row label="activity_customer_info_page_represent_address_title" value={person.address} />
    </>
  );
}

/**
 * The questions are finished text and go straight to ConsumerInfoRow, not through Row, which would
 * take them for message keys. A missing answer becomes an empty one, and a list is joined into a
 * single value.
 */
const Answers = ({ questions }: { questions: QuestionAnswer[] }) =>
  questions.map(({ question, answer }, index) => (
    <ConsumerInfoRow key={index} label={question ?? ''} value={[answer ?? ''].flat().join('、')} />
  ));

type RowProps = { label: MessageKey; value: string | number | undefined; testID?: string };

/**
 * Translates the label and turns the value into text. The default replaces undefined only, so a 0
 * is shown as "0".
 */
function Row({ label, value = '', testID }: RowProps) {
  const { t } = useLocale();
  return <ConsumerInfoRow label={t(label)} value={String(value)} testID={testID} />;
}
