import { loadRemoteConfig, startCrashReporting } from '@/core/system';
import { startSupportChat } from '@/core/support-chat';
import { startTexts } from '@/core/texts';
import { registerSignInLoads } from './signInLoads';

/** What is set up once, when the app's process starts. All but the first two goes on in the background. */
export const start = () => {
  startCrashReporting();
  registerSignInLoads();
  void startSupportChat();
  void startTexts();
  void loadRemoteConfig();
};
