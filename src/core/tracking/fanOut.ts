import {
  toAnalytics,
  toAttribution,
  toEngagement,
  toSupportChat,
  type EventParams,
  type UserRecord,
} from './services';

/** After the caller's turn: a press or a change of screens is done before its events go out, in their order. */
const onNextTurn = (send: () => void): void => void setTimeout(send, 0);

const logEventLater = (name: string, params?: EventParams): void =>
  onNextTurn(() => {
    void toAnalytics.logEvent(name, params);
    void toEngagement.logEvent(name, params);
    void toSupportChat.logEvent(name, params);
    void toAttribution.logEvent(name, params);
  });

const logScreenLater = (name: string, params?: EventParams): void =>
  onNextTurn(() => {
    void toAnalytics.logScreen(name, params);
    void toEngagement.logScreen(name);
    void toAttribution.logScreen(name);
  });

const logUserLater = (record: UserRecord): void =>
  onNextTurn(() => {
    void toAnalytics.setUserProfile(record);
    void toEngagement.logIn(record);
    void toAttribution.setUser(record);
  });

/** Gives the function that sends an event to all four services. */
export const useLogEvent = () => logEventLater;

/** Gives the function that sends a screen view. */
export const useLogScreen = () => logScreenLater;

/** Gives the function that tells the services who the customer is. */
export const useLogUser = () => logUserLater;

/** Sends an event at once, from outside components; the attribution service hears none of these. */
export const logEvent = (name: string, params?: EventParams): void => {
  void toAnalytics.logEvent(name, params);
  void toEngagement.logEvent(name, params);
  void toSupportChat.logEvent(name, params);
};
