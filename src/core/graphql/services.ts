// What the client needs of modules that themselves stand on it. Each registers its own when it loads.

import type vi from '../texts/vi';

/** What the customer has wished for twice. */
export interface Repeated {
  kind: keyof (typeof vi)['once_more']['first'];
  /** How much, or of what: "2,000,000 đ", "0.5 FPT". */
  what: string;
  /** When the first one was wished for. */
  at: number;
}

export interface ClientServices {
  /** core/session: signs the customer out and says that the session has ended. */
  endSession: () => void;
  /** core/session: the phone's push token, or null. */
  getFCMToken: (location: string) => Promise<string | null>;
  /** core/session: the analytics id of this installation, or null. */
  getAppInstanceId: (location: string) => Promise<string | null>;
  /** core/tracking */
  logEvent: (name: string, params?: Record<string, unknown>) => void;
  /** The app's root: asks whether to do once more what turns out to be done; nothing when nobody has answered. */
  askForMore: (first: Repeated) => Promise<boolean | undefined>;
  /**
   * The app's root: whoever wanted no more reads on the screen that opens next that it shows the first one, of this time.
   */
  showFirst: (at: number) => void;
}

const none = async () => null;

export const services: ClientServices = {
  endSession: () => undefined,
  getFCMToken: none,
  getAppInstanceId: none,
  logEvent: () => undefined,
  askForMore: async () => false,
  showFirst: () => undefined,
};

export const registerClientServices = (given: Partial<ClientServices>) => {
  Object.assign(services, given);
};
