// The analytics service alone, for what no other service should hear.
import { toAnalytics } from './services';

export const useLogEvent = () => toAnalytics.logEvent;
export const useLogScreen = () => toAnalytics.logScreen;
export const useSetUserProfile = () => toAnalytics.setUserProfile;
