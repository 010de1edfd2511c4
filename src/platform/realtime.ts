import { getApp } from '@react-native-firebase/app';
import { readLocalNode, readNode } from './local/realtime';
import { hasCloudServices } from './settings';

/** The value of a realtime node, null when it holds none. Rejects when it can't be read. */
export type ReadRealtimeNode = (path: string) => Promise<unknown>;

const readServiceNode: ReadRealtimeNode = (path) => readNode(`${getApp().options.databaseURL}/${path}.json`);

export const readRealtimeNode = hasCloudServices ? readServiceNode : readLocalNode;
