import { useEffect, useState } from 'react';

import { useLocale } from '@/core/locale';
import { useDeed } from '@/navigation';
import { keyboard } from '@/platform/keyboard';
import { InputField } from '@/ui/form/InputField';
import { announce } from '@/ui/widgets/announce';
import { StyledTitle } from '../screens/DeleteAccountReason.styles';
import { Block, Empty, FlexView, Text, Title } from './deleteAccount.styles';
import { NextStepBottomModal } from './NextStepBottomModal';

type OvDeleteAccountVerifyContentProps = {
  email?: string;
  hasError: boolean;
  handleVerify: (proof: { memberPassword: string }) => Promise<void>;
};

export function OvDeleteAccountVerifyContent({
  email = '',
  hasError,
  handleVerify,
}: OvDeleteAccountVerifyContentProps) {
  const { t } = useLocale();
  const [memberPassword, setMemberPassword] = useState('');
  const [isEdited, setIsEdited] = useState(false);
  const isWrong = hasError && !isEdited;
  const refusal = isWrong ? t('deleted_account.alert_pswrong_title') : '';
  useEffect(() => {
    if (refusal) announce(refusal);
  }, [refusal]);

  const [confirm] = useDeed(async () => {
    keyboard.dismiss();
    await handleVerify({ memberPassword });
    setIsEdited(false);
  });

  return (
    <>
      <FlexView>
        <Block>
          <StyledTitle>{t('deleted_account.verify_account_title')}</StyledTitle>
          <Text>{email}</Text>
        </Block>
        <Block>
          <Title>{t('deleted_account.verify_password_title')}</Title>
          <Empty />
          <Text>{t('deleted_account.verify_password_content')}</Text>
          <Empty $isOVLogin />
          <InputField
            testID="delete-password"
            placeholder={t('menu.placeholder.desc.enter_password')}
            secureTextEntry
            autoComplete="current-password"
            autoFocus
            returnKeyType="done"
            blurOnSubmit
            value={memberPassword}
            onChange={(text) => {
              setMemberPassword(text);
              setIsEdited(true);
            }}
            showErrorMessage={isWrong}
            errorMessage={refusal}
          />
        </Block>
      </FlexView>
      <NextStepBottomModal isLastStep disabled={memberPassword === '' || isWrong} onPress={confirm} />
    </>
  );
}
