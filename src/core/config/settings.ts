import Constants from 'expo-constants';
import { Platform } from 'react-native';
import { developmentSettings, type Settings } from './development';

const BACKEND_PORT = 4000;

/** The local back end: beside the bundler, or, for a built browser version, what served the page. */
export const backendOrigin = () => {
  if (Platform.OS === 'web' && !__DEV__) return window.location.origin;
  const host = Constants.expoConfig?.hostUri?.split(':')[0] || 'localhost';
  return `http://${host}:${BACKEND_PORT}`;
};

export const APP_ENV = { STAGING: 'staging', PRODUCTION: 'production' } as const;

const given = (Constants.expoConfig?.extra?.settings ?? {}) as Partial<Settings>;

const withoutValues = (settings: Settings) =>
  Object.fromEntries(Object.keys(settings).map((name) => [name, ''])) as Settings;

const defaults = developmentSettings(backendOrigin());

/** The build settings. All are texts; a production build takes none of the development values. */
export const Config: Readonly<Settings> = {
  ...(given.RN_APP_ENV === APP_ENV.PRODUCTION ? withoutValues(defaults) : defaults),
  ...given,
};

export const isProduction = Config.RN_APP_ENV === APP_ENV.PRODUCTION;

/** A time-out setting in milliseconds; 30 seconds when it says nothing usable. */
export const readTimeout = (setting: string | undefined) => parseInt(setting ?? '', 10) || 30_000;
