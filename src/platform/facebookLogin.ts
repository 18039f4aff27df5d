import { loadFacebookSdk } from './facebookSdk';

export const facebookLogin = {
  async logIn(permissions: string[]): Promise<{ isCancelled: boolean }> {
    const result = await loadFacebookSdk().LoginManager.logInWithPermissions(permissions);
    return { isCancelled: result.isCancelled };
  },
  /** The token of the present sign-in, or null. */
  async getAccessToken(): Promise<string | null> {
    return (await loadFacebookSdk().AccessToken.getCurrentAccessToken())?.accessToken ?? null;
  },
  logOut(): void {
    try {
      loadFacebookSdk().LoginManager.logOut();
    } catch {
      // Nobody signed in with an SDK that is not there.
    }
  },
};
