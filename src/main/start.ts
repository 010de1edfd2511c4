import { loadRemoteConfig, startCrashReporting } from '@/core/system';
import { initFCM } from '@/core/links';
import { startSupportChat } from '@/core/support-chat';
import { startTexts } from '@/core/texts';
import { startAttribution } from '@/core/tracking/attribution';
import { startEngagement } from '@/core/tracking/engagement';
import { texts as kitTexts } from '@/libs/ui/texts';
import { registerSignInLoads } from './signInLoads';

/** What is set up once, when the app's process starts. All but the first two goes on in the background. */
export const start = () => {
  startCrashReporting();
  registerSignInLoads();
  startSupportChat();
  startAttribution();
  void startEngagement();
  initFCM();
  void kitTexts.load();
  void startTexts();
  void loadRemoteConfig();
};
