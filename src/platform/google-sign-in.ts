import { GoogleSignin, isErrorWithCode, statusCodes } from '@react-native-google-signin/google-signin';

/** "cancelled": the customer closed the chooser; "busy": one is open already; "unavailable": no Play services. */
export type GoogleSignInResult =
  { status: 'chosen'; serverAuthCode: string | null } | { status: 'cancelled' | 'busy' | 'unavailable' };

export type GoogleSignIn = {
  /** The web client id whose server exchanges the auth code. */
  configure: (webClientId: string) => void;
  /** Lets the customer choose an account. Rejects on any other failure. */
  signIn: () => Promise<GoogleSignInResult>;
  /** Forgets the chosen account, so that the next sign-in asks again. */
  signOut: () => Promise<void>;
};

const refusals: Record<string, 'cancelled' | 'busy' | 'unavailable' | undefined> = {
  [statusCodes.SIGN_IN_CANCELLED]: 'cancelled',
  [statusCodes.IN_PROGRESS]: 'busy',
  [statusCodes.PLAY_SERVICES_NOT_AVAILABLE]: 'unavailable',
};

export const googleSignIn: GoogleSignIn = {
  configure: (webClientId) => GoogleSignin.configure({ webClientId, offlineAccess: true }),
  signIn: async () => {
    try {
      await GoogleSignin.hasPlayServices();
      const response = await GoogleSignin.signIn();
      return response.type === 'success'
        ? { status: 'chosen', serverAuthCode: response.data.serverAuthCode }
        : { status: 'cancelled' };
    } catch (error) {
      const status = isErrorWithCode(error) ? refusals[error.code] : undefined;
      if (status) return { status };
      throw error;
    }
  },
  signOut: async () => void (await GoogleSignin.signOut()),
};
