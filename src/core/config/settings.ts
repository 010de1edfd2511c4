import { backendOrigin, buildSettings } from '@/platform/settings';
import { developmentSettings, type Settings } from './development';

export const APP_ENV = { STAGING: 'staging', PRODUCTION: 'production' } as const;

const given = buildSettings as Partial<Settings>;
const development = developmentSettings(backendOrigin());

const withoutValues = (settings: Settings) =>
  Object.fromEntries(Object.keys(settings).map((name) => [name, ''])) as Settings;

/** The build settings, all texts. A production build takes none of the development values. */
export const Config: Readonly<Settings> = {
  ...(given.RN_APP_ENV === APP_ENV.PRODUCTION ? withoutValues(development) : development),
  ...given,
};

export const isProduction = Config.RN_APP_ENV === APP_ENV.PRODUCTION;

/** A time-out setting in milliseconds; 30 seconds when it says nothing usable. */
export const readTimeout = (setting: string | undefined) => parseInt(setting ?? '', 10) || 30_000;
