import { loadRemoteConfig, startCrashReporting } from '@/core/system';
import { initFCM, registerOpeners } from '@/core/links';
import { noteScreen } from '@/core/navigation';
import { loadsComeBy } from '@/core/session';
import { startSupportChat } from '@/core/support-chat';
import { startTexts } from '@/core/texts';
import { startAttribution } from '@/core/tracking/attribution';
import { startEngagement } from '@/core/tracking/engagement';
import { texts as kitTexts } from '@/libs/ui/texts';

const registerFeatures = () => {
  registerOpeners({
    onboarding: async () => (await import('@/core/onboarding')).handleOpenOnboarding(),
    groupSaving: async (parts, method) =>
      (await import('@/apps/group-saving/logic/links')).handleGSDeepLink(parts, method),
    gift: async (id) => (await import('@/apps/gift/logic/links')).handleDeepLinkGifting(id),
    claimGift: async () => {
      const isHere = noteScreen();
      await (await import('@/apps/gift/logic/claim')).handleClaimGift(isHere);
    },
  });
  loadsComeBy(async () => (await import('./signInLoads')).registerSignInLoads());
};

/** What is set up once, when the app's process starts. All but the first two goes on in the background. */
export const start = () => {
  startCrashReporting();
  registerFeatures();
  startSupportChat();
  startAttribution();
  void startEngagement();
  initFCM();
  void kitTexts.load();
  void startTexts();
  void loadRemoteConfig();
};
