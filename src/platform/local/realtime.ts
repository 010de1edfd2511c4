import type { ReadRealtimeNode } from '../realtime';
import { backendOrigin } from '@/platform/settings';

/** A node's value from its address. */
export const readNode = async (address: string): Promise<unknown> => {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`${address} answers ${response.status}.`);
  return response.json();
};

export const readLocalNode: ReadRealtimeNode = (path) => readNode(`${backendOrigin()}/realtime/${path}`);
