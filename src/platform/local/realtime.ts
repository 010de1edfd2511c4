import type { ReadRealtimeNode } from '../realtime';
import { backendOrigin } from '@/platform/settings';

export const readLocalNode: ReadRealtimeNode = async (path) => {
  const response = await fetch(`${backendOrigin()}/realtime/${path}`);
  if (!response.ok) throw new Error(`The realtime node "${path}" answers ${response.status}.`);
  return response.json();
};
