import { useEffect } from 'react';
import { Platform } from 'react-native';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { setForcedUpdate, useAppDispatch } from '@/core/state';
import { compareVersion } from '@/core/utils';
import { device } from '@/platform/device';

interface Versions {
  android_latest_version?: string;
  app_latest_version?: string;
}

const isOutdated = ({ android_latest_version, app_latest_version }: Versions) => {
  const latest = Platform.OS === 'android' ? android_latest_version : app_latest_version;
  return compareVersion(device.appVersion, latest ?? '') < 0;
};

/** Whether the installed version is older than the one that the configuration asks for. */
export const useForcedUpdate = () => {
  const dispatch = useAppDispatch();
  const { data } = useQueryDocument<Versions>(DocumentPath.production_version);
  // A list stands for a document that has not been read yet.
  const isForced = !data || Array.isArray(data) ? undefined : isOutdated(data as Versions);

  useEffect(() => {
    if (isForced !== undefined) dispatch(setForcedUpdate(isForced));
  }, [isForced, dispatch]);

  return !!isForced;
};
