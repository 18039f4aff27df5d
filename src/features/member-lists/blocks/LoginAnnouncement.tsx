import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { Header } from '@/ui/widgets/Header';
import { Announcement, ContentWrapper, LoginButton, Picture, Wrapper } from './LoginAnnouncement.styles';

type LoginAnnouncementProps = {
  route: {
    params?: {
      title?: string;
      announcementText?: string;
      linkText?: string;
      /** Says from which tab the visitor comes. */
      onLoginPress?: () => void;
    };
  };
};

/** Stands in a tab that needs a member, while there is none. */
export function LoginAnnouncement({ route }: LoginAnnouncementProps) {
  const { title, announcementText, linkText, onLoginPress } = route.params ?? {};

  function openLogin() {
    onLoginPress?.();
    navigate(ROUTE_NAME_MAP.LOGIN_STACK, { screen: ROUTE_NAME_MAP.LOGIN, params: { authHeader: true } });
  }

  return (
    <Wrapper testID="login-announcement">
      <Header title={title} showLeft={false} onLeftButtonPressed={() => {}} />
      <ContentWrapper>
        <Picture source={require('../../../../assets/images/no_notification_result.png')} />
        <Announcement>{announcementText}</Announcement>
        <LoginButton>
          <Button isFluid size="large" testID="login-announcement-btn" onPress={openLogin}>
            {linkText}
          </Button>
        </LoginButton>
      </ContentWrapper>
    </Wrapper>
  );
}
