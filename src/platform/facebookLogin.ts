import { loadFacebookSdk } from './facebookSdk';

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
    const access = await AccessToken.getCurrentAccessToken();
    if (access) return access.accessToken;
    // On an iPhone that refuses tracking, the login gives this one alone. Android answers null.
    return (await AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken ?? null;
  },
  logOut(): void {
    try {
      loadFacebookSdk().LoginManager.logOut();
    } catch {
      // Nobody signed in with an SDK that is not there.
    }
  },
};
