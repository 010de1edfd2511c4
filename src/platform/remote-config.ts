import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';
import { fetchLocalValues } from './local/remote-config';
import { hasCloudServices } from './settings';

/** All remote-configuration values as texts, fresh from the server. Rejects when they can't be fetched. */
export type FetchRemoteConfig = () => Promise<Record<string, string>>;

const fetchServiceValues: FetchRemoteConfig = async () => {
  const remote = getRemoteConfig();
  remote.settings = { ...remote.settings, minimumFetchIntervalMillis: 0 };
  await fetchAndActivate(remote);
  return Object.fromEntries(Object.entries(getAll(remote)).map(([key, value]) => [key, value.asString()]));
};

export const fetchRemoteConfig = hasCloudServices ? fetchServiceValues : fetchLocalValues;
