import { Fragment } from 'react';

import { envConfig, openInAppBrowser } from '@/core/config';
import { dateLibrary, type MessageKey, useLocale } from '@/core/locale';
import type { CountryRecord, MemberOrderDetail, ThsrOrderPassenger } from '@/data/http';
import { useCountries } from '@/data/queries/useCountries';
import { GENDER, ORDER_TYPES } from '@/data/rules/orderTables';
import { ConsumerInfoRow } from '@/features/travellers/blocks/ConsumerInfoRow';
import { LinkText } from '@/ui/widgets/LinkText';
import { Divider, PersonRows, SubTitle, Title } from '../detail/travellers.styles';
import { Card, ContactText } from './THSRConsumerInfo.styles';

type THSRConsumerInfoProps = { order: Pick<MemberOrderDetail, 'orderStatus' | 'thsr'> };

const STATUSES_OVER: readonly string[] = [ORDER_TYPES.CANCELED, ORDER_TYPES.PAST];

/** For whom the rail tickets of an order are. */
export function THSRConsumerInfo({ order: { orderStatus, thsr } }: THSRConsumerInfoProps) {
  const { t, locale } = useLocale();
  const countries = useCountries();
  const passengers = thsr?.passengers ?? [];

  return (
    <Card testID="thsr-passengers">
      <Title>{t('order_block_guest_info_title')}</Title>
      {!STATUSES_OVER.includes(orderStatus) && (
        <ContactText>
          {t('order_customer_info_title_contact')}
          <LinkText
            testID="thsr-passengers-contact"
            onPress={() => void openInAppBrowser(`${envConfig.WEB_DOMAIN}${locale}/contact-us/`)}
          >
            {t('order_customer_info_title_cs')}
          </LinkText>
        </ContactText>
      )}
      {passengers.map((passenger, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider />}
          <SubTitle>{t('check.block_guest.info_number', { number: index + 1 })}</SubTitle>
          <PersonRows testID={`thsr-passenger-${index}`}>
            <PassengerRows passenger={passenger} countries={countries} />
          </PersonRows>
        </Fragment>
      ))}
    </Card>
  );
}

type PassengerRowsProps = { passenger: ThsrOrderPassenger; countries: CountryRecord[] };

function PassengerRows({ passenger, countries }: PassengerRowsProps) {
  const { t } = useLocale();
  const { firstNameEn, gender, birthday, countryId, personalId, passportId } = passenger;
  const isMale = String(gender) === GENDER.MALE;
  return (
    <>
      {firstNameEn ? (
        <>
          <Row label="check_block_guest_info_last_name" value={passenger.lastNameEn} />
          <Row label="check_block_guest_info_first_name" value={firstNameEn} />
        </>
      ) : (
        <>
          <Row label="activity_customer_info_page_guest_info_chinese_last_name" value={passenger.lastName} />
          <Row label="activity_customer_info_page_guest_info_chinese_first_name" value={passenger.firstName} />
        </>
      )}
      {gender != null && gender !== '' && (
        <Row
          label="check_guest.info_gender.title"
          value={t(isMale ? 'check.block_guest.info_gender.male' : 'check.block_guest.info_gender.female')}
        />
      )}
      {!!birthday && <Row label="check.block_guest.info_birth" value={dateLibrary(birthday).format('YYYY/MM/DD')} />}
      {countryId != null && (
        <Row label="check.block_guest.info_nation" value={countries.find(({ id }) => id === Number(countryId))?.name} />
      )}
      {!!personalId && <Row label="activity_customer_info_page_guest_info_id_title" value={personalId} />}
      {!!passportId && <Row label="activity_customer_info_page_guest_info_passport_number_title" value={passportId} />}
    </>
  );
}

function Row({ label, value }: { label: MessageKey; value: string | null | undefined }) {
  const { t } = useLocale();
  return <ConsumerInfoRow label={t(label)} value={value ?? ''} />;
}
