import { Header } from '@/ui/widgets/Header';
import { Wrapper } from './LoginAnnouncement.styles';
import { LoginInvitation, type LoginInvitationProps } from './LoginInvitation';

type LoginAnnouncementProps = { route: { params?: LoginInvitationProps & { title?: string } } };

/** Stands in a tab that needs a member, while there is none. */
export function LoginAnnouncement({ route }: LoginAnnouncementProps) {
  const { title, ...invitation } = route.params ?? {};
  return (
    <Wrapper testID="login-announcement">
      <Header title={title} showLeft={false} onLeftButtonPressed={() => {}} />
      <LoginInvitation {...invitation} />
    </Wrapper>
  );
}
