import Constants from 'expo-constants';

const BACKEND_PORT = process.env.EXPO_PUBLIC_BACKEND_PORT ?? '4000';

/** The build settings given from outside, by name; `app.config.ts` puts them into the build. */
export const buildSettings: Readonly<Record<string, string | undefined>> =
  Constants.expoConfig?.extra?.settings ?? {};

/** The local back end stands beside the bundler. */
export const backendOrigin = (): string =>
  `http://${Constants.expoConfig?.hostUri?.split(':')[0] || 'localhost'}:${BACKEND_PORT}`;

/** Without the cloud services' own files in the build, the local back end stands in for them. */
export const hasCloudServices = buildSettings.HAS_CLOUD_SERVICES === 'true';
