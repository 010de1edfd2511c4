import { getCurrentPositionAsync } from 'expo-location';

export type Position = { latitude: number; longitude: number };

/** Where the phone is. Rejects when the customer doesn't allow it or it can't be found. */
export type ReadPosition = () => Promise<Position>;

export const readPosition: ReadPosition = async () => {
  const { coords } = await getCurrentPositionAsync();
  return { latitude: coords.latitude, longitude: coords.longitude };
};
