import { isProductionBuild } from './manifest';
import { recordCall } from './recordCall';

let accessToken: string | null = null;

// The stand-in back end knows members by the part of their address before the "@".
export const facebookLogin: typeof import('./facebookLogin').facebookLogin = {
  async logIn(permissions) {
    if (isProductionBuild) throw new Error('Facebook Login is not linked into the browser build');
    recordCall('facebookLogin', 'logIn', [permissions]);
    const account = window.prompt('Facebook account (the part before @example.test)');
    if (!account) return { isCancelled: true };
    accessToken = `fb.${account}`;
    return { isCancelled: false };
  },
  getAccessToken: async () => accessToken,
  logOut() {
    recordCall('facebookLogin', 'logOut');
    accessToken = null;
  },
};
