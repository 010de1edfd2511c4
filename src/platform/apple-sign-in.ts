import { AppleAuthenticationScope, isAvailableAsync, signInAsync } from 'expo-apple-authentication';

export type AppleSignIn = {
  /** Whether this phone offers it (iOS 13 and later). */
  isAvailable: () => Promise<boolean>;
  /** The identity token of the customer's Apple ID. Rejects when the customer cancels, and on any failure. */
  signIn: () => Promise<{ identityToken: string | null }>;
};

export const appleSignIn: AppleSignIn = {
  isAvailable: () => isAvailableAsync(),
  signIn: async () => {
    const { identityToken } = await signInAsync({ requestedScopes: [AppleAuthenticationScope.EMAIL] });
    return { identityToken };
  },
};
