import { Fragment } from 'react';

import { useLocale } from '@/core/locale';
import { getCountryNameZh } from '@/core/utils';
import { GENDER } from '@/data/rules/orderTables';
import { ConsumerInfoRow } from '@/features/travellers/blocks/ConsumerInfoRow';
import { ConsumerInfoRowWrapper } from '@/features/travellers/blocks/ConsumerInfoRow.styles';
import * as Check from '@/ui/form/checkPage.styles';
import type { ConsumerValues } from '../form/checkFormValues';
import { Divider } from './ActivityConsumersSection.styles';

/** The travellers as they were filled in, to be confirmed. */
export function ActivityConsumersSection({ consumers }: { consumers: ConsumerValues[] }) {
  const { t } = useLocale();
  return (
    <Check.Wrapper $isFirst>
      <Check.Title>{t('check.block_guest.info_title')}</Check.Title>
      {consumers.map(({ lastName, firstName, gender, birthDate, countryCode }, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider />}
          <Check.SubTitle>{t('check.block_guest.info_number', { number: index + 1 })}</Check.SubTitle>
          <ConsumerInfoRowWrapper testID={`consumer-${index}`}>
            <ConsumerInfoRow label={t('check_block_guest_info_last_name')} value={lastName} />
            <ConsumerInfoRow label={t('check_block_guest_info_first_name')} value={firstName} />
            <ConsumerInfoRow
              label={t('check_guest.info_gender.title')}
              value={t(
                gender === GENDER.MALE ? 'check.block_guest.info_gender.male' : 'check.block_guest.info_gender.female',
              )}
            />
            <ConsumerInfoRow label={t('check.block_guest.info_birth')} value={birthDate} />
            <ConsumerInfoRow label={t('check.block_guest.info_nation')} value={getCountryNameZh(countryCode)} />
          </ConsumerInfoRowWrapper>
        </Fragment>
      ))}
    </Check.Wrapper>
  );
}
