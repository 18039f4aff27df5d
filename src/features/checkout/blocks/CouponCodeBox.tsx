import { useEffect, useState } from 'react';

import { useLocale } from '@/core/locale';
import { InputField } from '@/ui/form/InputField';
import { announce } from '@/ui/widgets/announce';
import { Button } from '@/ui/widgets/Button';
import { ApplyWrapper, Divider, FlexRow, InputWrapper, Title } from './CouponCodeBox.styles';

type CouponCodeBoxProps = {
  /** Why the last code was refused. */
  error: string;
  /** The guest is changing the code, or tries it again. */
  onEdit: () => void;
  onApply: (code: string) => void;
  isApplying: boolean;
  disabled: boolean;
};

/** Takes a coupon code, above the list of coupons. */
export function CouponCodeBox({ error, onEdit, onApply, isApplying, disabled }: CouponCodeBoxProps) {
  const { t } = useLocale();
  const [code, setCode] = useState('');
  useEffect(() => {
    if (error) announce(error);
  }, [error]);
  return (
    <>
      <Title>{t('check.coupon.title.enter_coupon')}</Title>
      <FlexRow>
        <InputWrapper>
          <InputField
            testID="coupon-code"
            value={code}
            placeholder={t('check.form_wording.please_enter_coupon_code')}
            showErrorMessage={error !== ''}
            errorMessage={error}
            onFocus={onEdit}
            onChange={(text) => {
              setCode(text);
              onEdit();
            }}
          />
        </InputWrapper>
        <ApplyWrapper>
          <Button
            testID="coupon-apply"
            size="large"
            isLoading={isApplying}
            disabled={code === '' || disabled}
            onPress={() => {
              // The same refusal is only said again once it was gone.
              onEdit();
              onApply(code);
            }}
          >
            {t('check.coupon.label.apply')}
          </Button>
        </ApplyWrapper>
      </FlexRow>
      <Divider />
    </>
  );
}
