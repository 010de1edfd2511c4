import type { FetchRemoteConfig } from '../remote-config';
import { backendOrigin } from '@/platform/settings';

export const fetchLocalValues: FetchRemoteConfig = async () => {
  const response = await fetch(`${backendOrigin()}/remote-config`);
  if (!response.ok) throw new Error(`Remote configuration answers ${response.status}.`);
  return response.json();
};
