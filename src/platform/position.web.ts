import type { ReadPosition } from './position';
import { POSITION } from './positionRules';

export const readPosition: ReadPosition = () =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      reject,
      POSITION,
    ),
  );
