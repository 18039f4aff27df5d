import { useEffect, useEffectEvent, useState } from 'react';

import { useLocale } from '@/core/locale';
import type { Subscription } from '@/data/http';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { loginWithToken, updateUser } from '@/data/store/user';
import { Description, Divider, Option, OptionTexts, OptionTitle, Page, Status } from './MessageManagement.styles';
import { Switch } from './Switch';

/** Which advertising the member wants. Each switch counts at once. */
export function MessageManagement() {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const { token, loginType, member } = useAppSelector((state) => state.user);
  const [subscription, setSubscription] = useState<Subscription>(member?.subscription ?? {});

  const verifyLogin = useEffectEvent(() => {
    if (token) dispatch(loginWithToken({ token, loginType }));
  });
  useEffect(() => verifyLogin(), []);

  function change(part: Subscription) {
    const next = { ...subscription, ...part };
    setSubscription(next);
    dispatch(updateUser({ token, data: { subscription: next } }));
  }

  const getStatus = (isOn = false) =>
    t(isOn ? 'marketing_notification.status_subscribed' : 'marketing_notification.status');

  return (
    <Page>
      <Description>{t('marketing_notification.description')}</Description>
      <Option>
        <OptionTexts>
          <OptionTitle>{t('marketing_notification.option.edm')}</OptionTitle>
          <Status>{getStatus(subscription.email)}</Status>
        </OptionTexts>
        <Switch testID="marketing-email" isOn={Boolean(subscription.email)} onToggle={(email) => change({ email })} />
      </Option>
      <Divider />
      <Option>
        <OptionTexts>
          <OptionTitle>{t('marketing_notification.option.sms')}</OptionTitle>
          <Status>{getStatus(subscription.sms)}</Status>
        </OptionTexts>
        <Switch testID="marketing-sms" isOn={Boolean(subscription.sms)} onToggle={(sms) => change({ sms })} />
      </Option>
    </Page>
  );
}
