import { attribution } from '@/platform/attribution';
import { Config } from '../config';
import { openWhenUnlocked } from '../links';

/** Called once by the entry. The links that the service reports open like any other. */
export const startAttribution = (): void => {
  if (!Config.SINGULAR_SDK_KEY) return;
  try {
    attribution.start({
      key: Config.SINGULAR_SDK_KEY,
      secret: Config.SINGULAR_SDK_SECRET,
      onLink: openWhenUnlocked,
    });
  } catch {
    // The app runs on without attribution.
  }
};
