import { Header } from '@/ui/widgets/Header';

// Until the account area brings its own header and entry reports.
export const AuthHeader = Header as React.ComponentType<React.ComponentProps<typeof Header> & { selectedNav: string }>;
export const MEMBER_ENTER_LOGIN_FROM = {
  ORDER_PAGE: 'order_page',
  ADD_FAV_PAGE: 'add_fav_page',
  NOTIFICATION_PAGE: 'notification_page',
};
export const trackEnteredLoginFrom = (_source: string) => undefined;
