import type { AppleSignIn } from './apple-sign-in';
import { chooseAccount } from './sign-in-provider';

export const appleSignIn: AppleSignIn = {
  isAvailable: async () => true,
  signIn: async () => {
    const identityToken = await chooseAccount('apple');
    if (!identityToken) throw new Error('The customer closed the sign-in.');
    return { identityToken };
  },
};
