// What the client needs of modules that themselves stand on it. Each registers its own when it loads.

export interface ClientServices {
  /** core/session: signs the customer out and says that the session has ended. */
  endSession: () => void;
  /** core/session: the phone's push token, or null. */
  getFCMToken: (location: string) => Promise<string | null>;
  /** core/session: the analytics id of this installation, or null. */
  getAppInstanceId: (location: string) => Promise<string | null>;
  /** core/tracking */
  logEvent: (name: string, params?: Record<string, unknown>) => void;
}

const none = async () => null;

export const services: ClientServices = {
  endSession: () => undefined,
  getFCMToken: none,
  getAppInstanceId: none,
  logEvent: () => undefined,
};

export const registerClientServices = (given: Partial<ClientServices>) => {
  Object.assign(services, given);
};
