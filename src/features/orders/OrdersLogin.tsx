import { useLocale } from '@/core/locale';
import { MEMBER_ENTER_LOGIN_FROM, trackEnteredLoginFrom } from '@/core/tracking';
import { LoginInvitation } from '@/features/account/blocks/LoginInvitation';

/** Stands in place of orders while nobody is logged in. */
export function OrdersLogin() {
  const { t } = useLocale();
  return (
    <LoginInvitation
      announcementText={t('order_list.announcement_1')}
      linkText={t('order_list.announcement_2')}
      onLoginPress={() => trackEnteredLoginFrom(MEMBER_ENTER_LOGIN_FROM.ORDER_PAGE)}
    />
  );
}
