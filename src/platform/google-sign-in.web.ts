import type { GoogleSignIn } from './google-sign-in';
import { chooseAccount } from './sign-in-provider';

export const googleSignIn: GoogleSignIn = {
  configure: () => undefined,
  signIn: async () => {
    const code = await chooseAccount('google');
    return code ? { status: 'chosen', serverAuthCode: code } : { status: 'cancelled' };
  },
  signOut: async () => undefined,
};
