/*
 * Shows a picture, a text and a button that leads to the login screen. Both texts come from the
 * caller and have no default, so an omitted one leaves its place blank.
 */
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { Announcement, ContentWrapper, LoginButton, Picture } from './LoginInvitation.styles';

export type LoginInvitationProps = {
  announcementText?: string;
  linkText?: string;
  /** Says from where the visitor comes. */
  onLoginPress?: () => void;
};

/** Stands in place of what only members have. */
export function LoginInvitation({ announcementText, linkText, onLoginPress }: LoginInvitationProps) {
  // The caller's callback runs before the navigation, so the origin is reported first. The login
  // screen sits inside a stack, hence the nested screen and params.
  function openLogin() {
    onLoginPress?.();
    navigate(ROUTE_NAME_MAP.LOGIN_STACK, { screen: ROUTE_NAME_MAP.LOGIN, params: { authHeader: true } });
  }

  return (
    <ContentWrapper>
      <Picture source={require('../../../../assets/images/no_notification_result.png')} />
      <Announcement>{announcementText}</Announcement>
      <LoginButton>
        <Button isFluid size="large" testID="login-announcement-btn" onPress={openLogin}>
          {linkText}
        </Button>
      </LoginButton>
    </ContentWrapper>
  );
}
