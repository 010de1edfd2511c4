import Constants from 'expo-constants';

const BACKEND_PORT = process.env.EXPO_PUBLIC_BACKEND_PORT ?? '4000';

export const buildSettings: Readonly<Record<string, string | undefined>> =
  Constants.expoConfig?.extra?.settings ?? {};

/** In development the local back end stands beside the bundler; else it is what served the page. */
export const backendOrigin = (): string => {
  const { location } = globalThis;
  if (!location) return `http://localhost:${BACKEND_PORT}`;
  return __DEV__ ? `${location.protocol}//${location.hostname}:${BACKEND_PORT}` : location.origin;
};
