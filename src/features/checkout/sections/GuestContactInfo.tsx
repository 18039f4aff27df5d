import { useLocale } from '@/core/locale';
import { ContactSection } from '@/features/travellers/blocks/ContactSection';
import { Checkbox } from '@/ui/form/Checkbox';
import * as Check from '@/ui/form/checkPage.styles';
import { useCheckField } from '../form/CheckFormContext';
import { useContactFields } from './useContactFields';

const COLUMNS = {
  firstName: 'contactFirstName',
  lastName: 'contactLastName',
  country: 'contactCountry',
  callingCode: 'contactCallingCode',
  phoneNumber: 'contactPhoneNumber',
  email: 'contactEmail',
};

type GuestContactInfoProps = {
  onChange: (value: unknown, fieldName: string) => void;
  onBlur: (fieldName: string) => void;
  /** The guest is somebody else, whose fields have just appeared. */
  onCheck: () => void;
  isEnglishOnly: boolean;
};

/** Who will check in: the purchaser, or the person described here. */
export function GuestContactInfo({ onChange, onBlur, onCheck, isEnglishOnly }: GuestContactInfoProps) {
  const { t } = useLocale();
  const { value: isSomebodyElse = false } = useCheckField('withContactInfo');
  const fields = useContactFields(COLUMNS);

  return (
    <>
      <Check.Title>{t('check.title.checkin_guest')}</Check.Title>
      <Checkbox
        testID="check-guest-is-not-me"
        fieldName="withContactInfo"
        title={t('check.checkbox_wording.checkin_guest_is_not_me')}
        defaultValue={isSomebodyElse}
        paddingVertical="0"
        paddingHorizon="0"
        onChange={(isChecked) => {
          onChange(isChecked, 'withContactInfo');
          if (isChecked) onCheck();
        }}
      />
      {!!isSomebodyElse && (
        <Check.CheckboxContactWrapper>
          <ContactSection
            {...fields}
            reverseNameOrder={isEnglishOnly}
            emailEditable
            showEmailSecondWording
            onChange={onChange}
            onBlur={onBlur}
          />
        </Check.CheckboxContactWrapper>
      )}
    </>
  );
}
