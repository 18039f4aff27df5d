import { useEffect, useEffectEvent, useState } from 'react';

import { useLocale } from '@/core/locale';
import type { Subscription } from '@/data/http';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { loginWithToken } from '@/data/store/user';
import { Notify } from '@/ui/widgets/Notify';
import { changeMember } from '../changeMember';
import { Switch } from '../Switch';
import { Description, Divider, Option, OptionTexts, OptionTitle, Page, Status } from './MessageManagement.styles';

type Change = { flag: keyof Subscription; isOn: boolean };

/** Which advertising the member wants. Each switch counts at once. */
export function MessageManagement() {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const { token, loginType, member } = useAppSelector((state) => state.user);
  // A switch shows the member's record, except while its own change is under way.
  const [underWay, setUnderWay] = useState<Change[]>([]);
  const subscription: Subscription = {
    ...member?.subscription,
    ...Object.fromEntries(underWay.map(({ flag, isOn }) => [flag, isOn])),
  };

  const verifyLogin = useEffectEvent(() => {
    if (token) dispatch(loginWithToken({ token, loginType }));
  });
  useEffect(() => verifyLogin(), []);

  async function change(flag: Change['flag'], isOn: boolean) {
    const own = { flag, isOn };
    setUnderWay((changes) => [...changes.filter((other) => other.flag !== flag), own]);
    const isSaved = await dispatch(
      changeMember((stored) => ({ subscription: { ...stored?.subscription, [flag]: isOn } })),
    );
    setUnderWay((changes) => changes.filter((other) => other !== own));
    if (!isSaved) Notify.show({ title: t('common_save_fail') });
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
        <Switch
          testID="marketing-email"
          title={t('marketing_notification.option.edm')}
          isOn={Boolean(subscription.email)}
          onToggle={(isOn) => change('email', isOn)}
        />
      </Option>
      <Divider />
      <Option>
        <OptionTexts>
          <OptionTitle>{t('marketing_notification.option.sms')}</OptionTitle>
          <Status>{getStatus(subscription.sms)}</Status>
        </OptionTexts>
        <Switch
          testID="marketing-sms"
          title={t('marketing_notification.option.sms')}
          isOn={Boolean(subscription.sms)}
          onToggle={(isOn) => change('sms', isOn)}
        />
      </Option>
    </Page>
  );
}
