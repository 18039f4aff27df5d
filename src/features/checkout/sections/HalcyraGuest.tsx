import { Fragment } from 'react';

import { useLocale } from '@/core/locale';
import { REWRITE } from '@/data/rules/orderTables';
import { ContactSection } from '@/features/travellers/blocks/ContactSection';
import * as Check from '@/ui/form/checkPage.styles';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { PASSPORT_HINT_POPOVER_ID } from '@/ui/popover';
import { useCheckField, useCheckValues } from '../form/CheckFormContext';
import { CheckTextField } from './CheckTextField';
import { DetailText, Fields, RadioDetails } from './guestBlocks.styles';
import { useContactFields } from './useContactFields';

type FieldProps = {
  onChange: (value: unknown, fieldName: string) => void;
  onBlur: (fieldName: string) => void;
};

type HalcyraGuestProps = FieldProps & { roomCount: number; isLoggedIn: boolean };

/** The partner wants somebody to answer for each room. */
export function HalcyraGuest({ roomCount, isLoggedIn, ...fieldProps }: HalcyraGuestProps) {
  const { t } = useLocale();
  return (
    <>
      <Check.Title>{t('check_block_guest_info_title_guest')}</Check.Title>
      {Array.from({ length: roomCount }, (_, room) => (
        <Fragment key={room}>
          {room > 0 && <Check.Divider />}
          <Check.Wrapper testID={`resident-${room}`} $isFirst={room === 0}>
            <Check.SubTitle $hasMarginBottom={room > 0}>
              {t('check_block_guest_info_room_representative', { number: room + 1 })}
            </Check.SubTitle>
            {room === 0 ? <FirstRoom {...fieldProps} isLoggedIn={isLoggedIn} /> : <FurtherRoom room={room} />}
          </Check.Wrapper>
        </Fragment>
      ))}
    </>
  );
}

function FirstRoom({ onChange, onBlur, isLoggedIn }: FieldProps & { isLoggedIn: boolean }) {
  const { t } = useLocale();
  const { value: rewrite } = useCheckField('residents.0.rewrite');
  return (
    <Check.CheckboxWrap>
      <RadioButtonGroup
        testIDPrefix="resident-rewrite"
        fieldName="residents.0.rewrite"
        selectedValue={rewrite}
        radioButtons={[
          {
            title: t('check_block_guest_info_same_as_booking_person'),
            value: REWRITE.FALSE,
            component: <Booker />,
          },
          {
            title: t('check_block_guest_info_fill_representative_info'),
            value: REWRITE.TRUE,
            component: <GuestRewriteSection isLoggedIn={isLoggedIn} onChange={onChange} onBlur={onBlur} />,
          },
        ]}
        onChange={(value) => onChange(value, 'residents.0.rewrite')}
      />
    </Check.CheckboxWrap>
  );
}

function Booker() {
  const [name, phone, email] = useCheckValues((values) => [
    `${values.firstName} ${values.lastName}`,
    `${values.callingCode}${values.phoneNumber}`,
    values.email,
  ]);
  return (
    <RadioDetails testID="resident-booker">
      <DetailText>{name}</DetailText>
      <DetailText>{phone}</DetailText>
      <DetailText>{email}</DetailText>
    </RadioDetails>
  );
}

const COLUMNS = {
  firstName: 'residents.0.firstName',
  lastName: 'residents.0.lastName',
  country: 'residents.0.phoneNumber.countryId',
  callingCode: 'residents.0.phoneNumber.countryCode',
  phoneNumber: 'residents.0.phoneNumber.number',
  email: 'residents.0.email',
  emailConfirm: 'residents.0.emailCheck',
};

/** Somebody else than the booker. */
function GuestRewriteSection({ isLoggedIn, onChange, onBlur }: FieldProps & { isLoggedIn: boolean }) {
  return (
    <RadioDetails>
      <ContactSection
        {...useContactFields(COLUMNS)}
        isFirst
        reverseNameOrder
        emailEditable
        emailConfirmShow={!isLoggedIn}
        showEmailSecondWording
        onChange={onChange}
        onBlur={onBlur}
      />
    </RadioDetails>
  );
}

function FurtherRoom({ room }: { room: number }) {
  const { t } = useLocale();
  return (
    <Fields>
      <CheckTextField
        name={`residents.${room}.lastName`}
        labelTitle={t('check_block_guest_info_last_name')}
        placeholder={t('check.subtitle.same_as_passport')}
        popoverId={PASSPORT_HINT_POPOVER_ID}
      />
      <CheckTextField
        name={`residents.${room}.firstName`}
        labelTitle={t('check_block_guest_info_first_name')}
        placeholder={t('check.subtitle.same_as_passport')}
        popoverId={PASSPORT_HINT_POPOVER_ID}
      />
    </Fields>
  );
}
