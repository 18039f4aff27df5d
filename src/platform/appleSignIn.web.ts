import { isProductionBuild } from './manifest';
import { recordCall } from './recordCall';

// The stand-in back end knows members by the part of their address before the "@".
export const appleSignIn: typeof import('./appleSignIn').appleSignIn = {
  isNative: false,
  requestCode: async () => {
    throw new Error('The system sheet of Sign in with Apple exists on iPhones only');
  },
  async requestWebCode(request) {
    if (isProductionBuild) throw new Error('Sign in with Apple is not linked into the browser build');
    recordCall('appleSignIn', 'requestWebCode', [{ ...request, state: 'removed' }]);
    const account = window.prompt('Apple account (the part before @example.test)');
    return account ? { code: `apple.${account}`, state: request.state } : null;
  },
};
