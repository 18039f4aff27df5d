import { loadFacebookSdk } from './facebookSdk';
import { getTrackingStatus } from './trackingPermission';

export const facebookLogin = {
  async logIn(permissions: string[]): Promise<{ isCancelled: boolean }> {
    const { LoginManager } = loadFacebookSdk();
    // Beside the token of an earlier account, the SDK refuses that of another.
    LoginManager.logOut();
    const result = await LoginManager.logInWithPermissions(permissions);
    return { isCancelled: result.isCancelled };
  },
  /** The token of the present sign-in, or null. */
  async getAccessToken(): Promise<string | null> {
    const { AccessToken, AuthenticationToken } = loadFacebookSdk();
    if ((await getTrackingStatus()) !== 'granted') {
      // An iPhone then gets an access token as well, but one that Facebook itself refuses. Android answers null.
      const identity = await AuthenticationToken.getAuthenticationTokenIOS();
      if (identity) return identity.authenticationToken;
    }
    return (await AccessToken.getCurrentAccessToken())?.accessToken ?? null;
  },
  logOut(): void {
    try {
      loadFacebookSdk().LoginManager.logOut();
    } catch {
      // Nobody signed in with an SDK that is not there.
    }
  },
};
