import { Fragment } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { type MessageKey, useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { OrderBnb, PhoneRecord } from '@/data/http';
import { CONTACT_TYPE } from '@/data/rules/orderTables';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import * as Order from '@/features/pricing/blocks/orderSection.styles';
import { openExternal } from '@/platform/openExternal';
import { colors } from '@/ui/tokens';
import { useChoices } from '../detail/useChoices';
import { type FlashMessageRef, useCopy } from '../detail/useCopy';
import {
  ContactIcon,
  ContactLabel,
  ContactRow,
  ContactText,
  ContactValue,
  Heading,
  RowDivider,
  ServicePicture,
} from './MemberOrderBnbInfoContact.styles';
import { getDialAddress, getPhoneFormat } from './orderTexts';

const LABELS: Record<string, MessageKey> = {
  [CONTACT_TYPE.PHONE]: 'member.contact_property_phone',
  [CONTACT_TYPE.TEL]: 'member.contact_property_landline',
  [CONTACT_TYPE.EMAIL]: 'member.contact_property_email',
  [CONTACT_TYPE.LINE]: 'member.contact_property_lineid',
  [CONTACT_TYPE.WECHAT]: 'member.contact_property_wechatid',
  [CONTACT_TYPE.KAKAO]: 'member.contact_property_kakaoid',
};

const PICTURES: Record<string, ImageSourcePropType> = {
  [CONTACT_TYPE.LINE]: require('../../../../assets/images/contact-line.png'),
  [CONTACT_TYPE.WECHAT]: require('../../../../assets/images/wechat.png'),
  [CONTACT_TYPE.KAKAO]: require('../../../../assets/images/kakao.png'),
};

type Contact = { type: string; value: string | PhoneRecord };

type MemberOrderBnbInfoContactProps = { bnb?: Partial<OrderBnb>; flashMessageRef?: FlashMessageRef };

/** Every way to reach the booked property. */
export function MemberOrderBnbInfoContact({ bnb = {}, flashMessageRef }: MemberOrderBnbInfoContactProps) {
  const { t } = useLocale();
  const press = useContactPress(flashMessageRef);
  const contacts = getContacts(bnb);
  if (contacts.length === 0) return null;

  const { isActivity } = getBnbTypeFlags(bnb.bnbType, bnb.isActivity);
  return (
    <Order.Container testID="order-contacts">
      <Heading>
        <Order.Title>{t(isActivity ? 'order.info.activity_service.contact' : 'member.contact_property')}</Order.Title>
      </Heading>
      {contacts.map((contact, index) => {
        const { type, value } = contact;
        const text = typeof value === 'string' ? value : getPhoneFormat(value);
        return (
          <Fragment key={index}>
            {index > 0 && <RowDivider />}
            <ContactRow
              testID={`order-contact-${type}`}
              style={({ pressed }) => pressed && { backgroundColor: colors.primary[0] }}
              onPress={() => press(contact)}
            >
              <ContactText>
                <ContactLabel>{getLabel(type, t)}</ContactLabel>
                <ContactValue>{text}</ContactValue>
              </ContactText>
              {typeof value !== 'string' && <ContactIcon name="phone" />}
              {type === CONTACT_TYPE.EMAIL && <ContactIcon name="mail" />}
              {!!PICTURES[type] && <ServicePicture source={PICTURES[type]} />}
            </ContactRow>
          </Fragment>
        );
      })}
    </Order.Container>
  );
}

function getLabel(type: string, t: ReturnType<typeof useLocale>['t']): string {
  const label = LABELS[type];
  return label ? t(label) : '';
}

function getContacts(bnb: Partial<OrderBnb>): Contact[] {
  const { phone, phoneSecond, tel, telSecond, email, partnerNameHash, extraContacts } = bnb;
  const toContacts = (type: string, phones: (PhoneRecord | null | undefined)[]) =>
    phones.flatMap((value) => (value?.countryCode && value.value ? [{ type, value }] : []));
  return [
    ...toContacts(CONTACT_TYPE.PHONE, [phone, phoneSecond]),
    ...toContacts(CONTACT_TYPE.TEL, [tel, telSecond]),
    // The address that the hotel channel gives reaches nobody at the hotel.
    ...(email && partnerNameHash !== PARTNER_NAME_HASH.RTX ? [{ type: CONTACT_TYPE.EMAIL, value: email }] : []),
    ...(extraContacts ?? []).filter(({ value }) => value),
  ];
}

function useContactPress(flashMessageRef: FlashMessageRef | undefined) {
  const { t } = useLocale();
  const choose = useChoices();
  const copy = useCopy(flashMessageRef);
  return ({ type, value }: Contact) => {
    if (typeof value !== 'string') openExternal(getDialAddress(value));
    else if (type === CONTACT_TYPE.EMAIL) {
      choose([
        { text: t('global.button.copy'), onChoose: () => copy(value) },
        { text: t('global.button.send_mail'), onChoose: () => openExternal(`mailto:${value}`) },
      ]);
    } else if (PICTURES[type]) copy(value);
  };
}
