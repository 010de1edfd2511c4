import {
  AuthenticationType,
  authenticateAsync,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

export type BiometricSensor = 'face' | 'fingerprint';

export type Biometrics = {
  /** Whether this phone has a sensor, set up and allowed or not. */
  hasSensor: () => Promise<boolean>;
  /** The sensor that the customer has set up on this phone and allowed the app, nothing when there is none. */
  getSensor: () => Promise<BiometricSensor | undefined>;
  /** Asks for the face or the finger; true only when it was recognised. The phone's own passcode doesn't count. */
  verify: (texts: { prompt: string; cancel: string }) => Promise<boolean>;
};

export const biometrics: Biometrics = {
  // An iPhone whose customer has refused the app its sensor says that there is none, but still which kind.
  hasSensor: async () => (await hasHardwareAsync()) || (await supportedAuthenticationTypesAsync()).length > 0,
  getSensor: async () => {
    if (!(await isEnrolledAsync())) return undefined;
    const types = await supportedAuthenticationTypesAsync();
    if (!types.includes(AuthenticationType.FACIAL_RECOGNITION)) return 'fingerprint';
    if (!types.includes(AuthenticationType.FINGERPRINT)) return 'face';
    // An Android phone with both sensors doesn't tell which one was set up, only how sure the surest is. A finger counts
    // as strong, a face as weak on nearly all of them.
    return (await getEnrolledLevelAsync()) === SecurityLevel.BIOMETRIC_STRONG ? 'fingerprint' : 'face';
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
