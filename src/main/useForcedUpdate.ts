import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { setForcedUpdate, useAppDispatch } from '@/core/state';
import { compareVersion } from '@/core/utils';
import { device } from '@/platform/device';

interface Versions {
  android_latest_version?: string;
  app_latest_version?: string;
}

/** Whether the installed version is older than the one that the configuration asks for. */
export const useForcedUpdate = () => {
  const dispatch = useAppDispatch();
  const [isForced, setIsForced] = useState(false);
  const { data } = useQueryDocument<Versions>(DocumentPath.production_version);

  useEffect(() => {
    if (!data || Array.isArray(data)) return;
    const { android_latest_version, app_latest_version } = data as Versions;
    const latest = (Platform.OS === 'android' ? android_latest_version : app_latest_version) ?? '';
    const isOlder = compareVersion(device.appVersion, latest) < 0;
    setIsForced(isOlder);
    dispatch(setForcedUpdate(isOlder));
  }, [data, dispatch]);

  return isForced;
};
