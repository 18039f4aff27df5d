import { phoneSdk } from './phoneSdk';

const loadSdk = phoneSdk(
  'The Facebook SDK',
  () => require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next'),
);

export const facebookLogin = {
  async logIn(permissions: string[]): Promise<{ isCancelled: boolean }> {
    const result = await loadSdk().LoginManager.logInWithPermissions(permissions);
    return { isCancelled: result.isCancelled };
  },
  /** The token of the present sign-in, or null. */
  async getAccessToken(): Promise<string | null> {
    return (await loadSdk().AccessToken.getCurrentAccessToken())?.accessToken ?? null;
  },
  logOut(): void {
    try {
      loadSdk().LoginManager.logOut();
    } catch {
      // Nobody signed in with an SDK that is not there.
    }
  },
};
