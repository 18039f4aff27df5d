import * as AppleAuthentication from 'expo-apple-authentication';
import * as WebBrowser from 'expo-web-browser';
import { Platform } from 'react-native';

import { manifestExtra } from './manifest';

const RETURN_URL = String(manifestExtra.envConfig?.APPLE_RETURN_URL);

export interface AppleWebRequest {
  clientId: string;
  /** Our server's return page, which hands Apple's answer on to the app. */
  redirectUri: string;
  state: string;
}

export const appleSignIn = {
  /** The system's own sheet exists on iPhones; elsewhere Apple's web page does the same. */
  isNative: Platform.OS === 'ios',

  /** The authorisation code of the system's sheet. Fails when the traveller closes it. */
  async requestCode(): Promise<string> {
    const { FULL_NAME, EMAIL } = AppleAuthentication.AppleAuthenticationScope;
    const credential = await AppleAuthentication.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
    if (!credential.authorizationCode) throw new Error('Apple gave no authorisation code');
    return credential.authorizationCode;
  },

  /** Apple's web page; null when the traveller closes it. */
  async requestWebCode(request: AppleWebRequest): Promise<{ code: string; state: string } | null> {
    const address = new URL('https://appleid.apple.com/auth/authorize');
    address.search = new URLSearchParams({
      client_id: request.clientId,
      redirect_uri: request.redirectUri,
      scope: 'email',
      response_type: 'code id_token',
      response_mode: 'form_post',
      state: request.state,
    }).toString();
    const result = await WebBrowser.openAuthSessionAsync(address.href, RETURN_URL);
    if (result.type !== 'success') return null;
    const answer = new URL(result.url).searchParams;
    const code = answer.get('code');
    const state = answer.get('state');
    return code && state ? { code, state } : null;
  },
};
