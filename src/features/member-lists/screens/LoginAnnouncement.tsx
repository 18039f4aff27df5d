/*
 * Puts a header above the invitation to log in, both fed from the params of the route.
 */
import { LoginInvitation, type LoginInvitationProps } from '@/features/account/blocks/LoginInvitation';
import { Header } from '@/ui/widgets/Header';
import { Wrapper } from './LoginAnnouncement.styles';

/**
 * Takes route as a prop; params may be missing altogether.
 */
type LoginAnnouncementProps = { route: { params?: LoginInvitationProps & { title?: string } } };

/** Stands in a tab that needs a member, while there is none. */
export function LoginAnnouncement({ route }: LoginAnnouncementProps) {
  // The title goes to the header and all the rest to the invitation. The empty object keeps the
  // destructuring from throwing when the route has no params.
  const { title, ...invitation } = route.params ?? {};
  // The header shows no left button, so its handler is an empty function.
  return (
    <Wrapper testID="login-announcement">
      <Header title={title} showLeft={false} onLeftButtonPressed={() => {}} />
      <LoginInvitation {...invitation} />
    </Wrapper>
  );
}
