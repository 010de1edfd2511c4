import * as SplashScreen from 'expo-splash-screen';

/** Takes the launch image away; until then it stays. */
export type HideBootSplash = () => void;

SplashScreen.preventAutoHideAsync().catch(() => undefined);

export const hideBootSplash: HideBootSplash = () => SplashScreen.hide();
