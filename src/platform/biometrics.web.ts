import type { Biometrics } from './biometrics';

/** A browser has no sensor that the app could ask. */
export const biometrics: Biometrics = {
  hasSensor: async () => false,
  getSensor: async () => undefined,
  verify: async () => false,
};
