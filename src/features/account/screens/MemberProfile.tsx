import { useEffect, useEffectEvent, useState } from 'react';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { getCallingCode, getCountryInfoById } from '@/core/utils';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { updateUser } from '@/data/store/user';
import { ContactSection } from '@/features/travellers/blocks/ContactSection';
import { useDeed, useScreen } from '@/navigation';
import { keyboard } from '@/platform/keyboard';
import { Section } from '@/ui/form/checkPage.styles';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { Button } from '@/ui/widgets/Button';
import { Notify } from '@/ui/widgets/Notify';
import { OVModal } from '@/ui/widgets/OVModal';
import { changeMember } from '../changeMember';
import { checkProfile, getProfileForm, mayHoldBlanks, type ProfileForm, trimNames } from '../profileForm';
import { ButtonRow, pageStyle } from './MemberProfile.styles';

const COLUMNS = {
  firstName: 'firstName',
  lastName: 'lastName',
  country: 'country',
  callingCode: 'callingCode',
  phoneNumber: 'phoneNumber',
  email: 'email',
};

export function MemberProfile() {
  const dispatch = useAppDispatch();
  const { token, member, isSupportContactEmail } = useAppSelector((state) => state.user);
  const [isEdited, setIsEdited] = useState(false);

  const refreshMember = useEffectEvent(() => void dispatch(updateUser({ token })));
  useEffect(() => refreshMember(), []);

  const start = getProfileForm(member ?? {}, isSupportContactEmail);
  return (
    <FormScrollView style={pageStyle}>
      {/* A newer record of the member starts the form anew. */}
      <ProfileFields
        key={JSON.stringify(start)}
        start={start}
        isEmailEditable={isSupportContactEmail && !member?.contactEmail}
        isEdited={isEdited}
        onEdit={setIsEdited}
      />
    </FormScrollView>
  );
}

type ProfileFieldsProps = {
  start: ProfileForm;
  isEmailEditable: boolean;
  isEdited: boolean;
  onEdit: (isEdited: boolean) => void;
};

function ProfileFields({ start, isEmailEditable, isEdited, onEdit }: ProfileFieldsProps) {
  const { t, tServer } = useLocale();
  const screen = useScreen();
  const dispatch = useAppDispatch();
  const [form, setForm] = useState(start);
  const [touched, setTouched] = useState<Record<string, boolean>>({});
  const [hasFailed, setHasFailed] = useState(false);
  const errorKeys = checkProfile(form, isEmailEditable);
  const errors = Object.fromEntries(Object.entries(errorKeys).map(([name, key]) => [name, tServer(key)]));

  function change(value: string, name: string) {
    const text = mayHoldBlanks(name) ? value : value.trim();
    onEdit(true);
    if (name === 'country') {
      const region = getCountryInfoById(text)?.code ?? 'tw';
      setForm((current) => ({ ...current, country: text, callingCode: getCallingCode(text), region }));
    } else {
      setForm((current) => ({ ...current, [name]: name === 'phoneNumber' ? text.replace(/[^\d\-#*+,;]/g, '') : text }));
    }
  }

  function leave(name: string) {
    setTouched((current) => ({ ...current, [name]: true }));
    setForm(trimNames);
  }

  function tellFailure() {
    if (screen.isOpen()) setHasFailed(true);
    else Notify.show({ title: t('common_save_fail') });
  }

  const [submit] = useDeed(async () => {
    // It would hide the notice.
    keyboard.dismiss();
    setTouched(Object.fromEntries(Object.keys(form).map((name) => [name, true])));
    if (Object.keys(errorKeys).length > 0) return;
    const { firstName, lastName, region, phoneNumber, email } = trimNames(form);
    const data = {
      firstName,
      lastName,
      phone: { region, value: phoneNumber },
      ...(isEmailEditable && { contactEmail: email }),
    };
    if (!(await dispatch(changeMember(() => data)))) {
      tellFailure();
      return;
    }
    Notify.show({ title: t('common_save_success') });
    onEdit(false);
    ZuRivivere.logEvent('profile_save');
  });

  return (
    <>
      <Section>
        <ContactSection
          isFirst
          reverseNameOrder={false}
          columns={COLUMNS}
          values={form}
          touched={touched}
          errors={errors}
          emailEditable={isEmailEditable}
          emailPlaceholder={t('member_block_inblock_email_placeholder')}
          onChange={change}
          onBlur={leave}
          onFocus={() => onEdit(true)}
        />
        <ButtonRow>
          <Button testID="profile-save" size="large" isFluid disabled={!isEdited} onPress={submit}>
            {t('common.confirm')}
          </Button>
        </ButtonRow>
      </Section>
      <OVModal
        isVisible={hasFailed}
        title={t('common_save_fail')}
        message={t('alert.wording.unexpected_error')}
        negativeButton={{ text: t('alert.button.login_failed_close'), onPress: () => setHasFailed(false) }}
        positiveButton={{
          text: t('alert.button.try_again'),
          onPress: () => {
            setHasFailed(false);
            submit();
          },
        }}
        onBackdropPress={() => setHasFailed(false)}
      />
    </>
  );
}
