import type { AppleSignIn } from './apple-sign-in';
import { chooseAccount } from './sign-in-provider';

const FIRST_IOS_WITH_IT = 13;

const iosVersion = () => Number(/iPhone OS (\d+)/.exec(globalThis.navigator?.userAgent ?? '')?.[1] ?? 0);

export const appleSignIn: AppleSignIn = {
  isAvailable: async () => iosVersion() >= FIRST_IOS_WITH_IT,
  signIn: async () => {
    const identityToken = await chooseAccount('apple');
    if (!identityToken) throw new Error('The customer closed the sign-in.');
    return { identityToken };
  },
};
