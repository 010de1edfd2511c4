import {
  AuthenticationType,
  authenticateAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

export type BiometricSensor = 'face' | 'fingerprint';

export type Biometrics = {
  /** The sensor that the customer has set up on this phone, nothing when there is none. */
  getSensor: () => Promise<BiometricSensor | undefined>;
  /** Asks for the face or the finger; true only when it was recognised. The phone's own passcode doesn't count. */
  verify: (texts: { prompt: string; cancel: string }) => Promise<boolean>;
};

export const biometrics: Biometrics = {
  getSensor: async () => {
    if (!(await isEnrolledAsync())) return undefined;
    const types = await supportedAuthenticationTypesAsync();
    return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'face' : 'fingerprint';
  },
  verify: async ({ prompt, cancel }) => {
    const { success } = await authenticateAsync({
      promptMessage: prompt,
      cancelLabel: cancel,
      disableDeviceFallback: true,
    });
    return success;
  },
};
