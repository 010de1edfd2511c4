import { loadRemoteConfig, startCrashReporting } from '@/core/system';
import { startTexts } from '@/core/texts';

/** What is set up once, when the app's process starts. All but the first goes on in the background. */
export const start = () => {
  startCrashReporting();
  void startTexts();
  void loadRemoteConfig();
};
