import { useLocale } from '@/core/locale';
import * as Check from '@/ui/form/checkPage.styles';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { useCheckField, useCheckForm } from '../form/CheckFormContext';
import type { CheckProduct } from '../form/checkRecords';
import { genCheckInTimeOption } from './checkInTimes';

export function CheckInTimeSection({ bnb, isShortStay }: { bnb: CheckProduct; isShortStay: boolean }) {
  const { t } = useLocale();
  const form = useCheckForm();
  const { value, error } = useCheckField('checkInTime');

  return (
    <Check.Section>
      <Check.Title $hasSubTitle>{t('check.subtitle.checkin_time')}</Check.Title>
      <Check.SubTitle>{t('check.droplist_wording.checkin_earlier')}</Check.SubTitle>
      <SelectorPicker
        testID="check-in-time"
        fieldName="checkInTime"
        aria-label={t('check.subtitle.checkin_time')}
        options={genCheckInTimeOption(bnb.checkInInfo)}
        value={value}
        showErrorMessage={!!error}
        errorMessage={error}
        onChange={(time) => form.setFieldValue('checkInTime', time)}
      />
      {isShortStay && !error && (
        <Check.InputFieldsWarningMessage>
          <Check.WarningIcon />
          <Check.WarningText>{t('check.wording.hourly_rental_reminder')}</Check.WarningText>
        </Check.InputFieldsWarningMessage>
      )}
    </Check.Section>
  );
}
