import { loadRemoteConfig, startCrashReporting } from '@/core/system';
import { startTexts } from '@/core/texts';
import { declareFonts } from '@/platform/fonts';

/** What is set up once, when the app's process starts. All but the first two goes on in the background. */
export const start = () => {
  startCrashReporting();
  declareFonts();
  void startTexts();
  void loadRemoteConfig();
};
