import { getRandomBytes, randomUUID } from 'expo-crypto';

/** A new UUID, version 4. */
export type RandomUuid = () => string;
export type RandomBytes = (count: number) => Uint8Array;

export const randomUuid: RandomUuid = randomUUID;
export const randomBytes: RandomBytes = getRandomBytes;
