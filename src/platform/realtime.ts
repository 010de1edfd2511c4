import { get, getDatabase, ref } from '@react-native-firebase/database';

/** The value of a realtime node, null when it holds none. Rejects when it can't be read. */
export type ReadRealtimeNode = (path: string) => Promise<unknown>;

export const readRealtimeNode: ReadRealtimeNode = async (path) => (await get(ref(getDatabase(), path))).val();
