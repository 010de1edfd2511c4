import { Singular, SingularConfig } from 'singular-react-native';

export type AttributionSettings = {
  key: string;
  secret: string;
  /** Called with each attribution link that the service reports, the empty text when it has none. */
  onLink: (deepLink: string) => void;
};

export type Attribution = {
  start: (settings: AttributionSettings) => void;
  logEvent: (name: string, params: Record<string, unknown>) => void;
  setUserId: (id: string) => void;
};

type EventValues = Parameters<typeof Singular.eventWithArgs>[1];

export const attribution: Attribution = {
  start: ({ key, secret, onLink }) =>
    Singular.init(
      new SingularConfig(key, secret)
        .withLoggingEnabled()
        .withSkAdNetworkEnabled(true)
        .withSingularLink(({ deeplink }) => onLink(deeplink ?? '')),
    ),
  logEvent: (name, params) => Singular.eventWithArgs(name, params as EventValues),
  setUserId: (id) => Singular.setCustomUserId(id),
};
