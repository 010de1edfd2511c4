import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import { POSITION } from './positionRules';

export type Position = { latitude: number; longitude: number };

/** Where the phone is. Rejects when the customer doesn't allow it or it isn't found in time. */
export type ReadPosition = () => Promise<Position>;

const find = async () =>
  (await getLastKnownPositionAsync({ maxAge: POSITION.maximumAge })) ??
  getCurrentPositionAsync({ accuracy: Accuracy.High });

const giveUp = () =>
  new Promise<never>((_, reject) =>
    setTimeout(() => reject(new Error('The position was not found in time.')), POSITION.timeout),
  );

export const readPosition: ReadPosition = async () => {
  const { coords } = await Promise.race([find(), giveUp()]);
  return { latitude: coords.latitude, longitude: coords.longitude };
};
