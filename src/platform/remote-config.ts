import {
  activate,
  fetchAndActivate,
  getAll,
  getRemoteConfig,
  setConfigSettings,
} from '@react-native-firebase/remote-config';

/** All remote-configuration values as texts, fresh from the server. Rejects when they can't be fetched. */
export type FetchRemoteConfig = () => Promise<Record<string, string>>;

export const fetchRemoteConfig: FetchRemoteConfig = async () => {
  const remote = getRemoteConfig();
  await setConfigSettings(remote, { minimumFetchIntervalMillis: 0 });
  await fetchAndActivate(remote);
  await activate(remote);
  return Object.fromEntries(Object.entries(getAll(remote)).map(([key, value]) => [key, value.asString()]));
};
