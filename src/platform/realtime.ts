import { get, getDatabase, ref } from '@react-native-firebase/database';
import { readLocalNode } from './local/realtime';
import { hasCloudServices } from './settings';

/** The value of a realtime node, null when it holds none. Rejects when it can't be read. */
export type ReadRealtimeNode = (path: string) => Promise<unknown>;

const readServiceNode: ReadRealtimeNode = async (path) => (await get(ref(getDatabase(), path))).val();

export const readRealtimeNode = hasCloudServices ? readServiceNode : readLocalNode;
