import { Config } from '@/core/config';
import { permissions } from '@/platform/permissions';
import { readPosition, type Position } from '@/platform/position';

/** Where the document is photographed, as far as it is known by now. */
export interface Place extends Partial<Position> {
  diaChiMobile?: string;
}

interface Addresses {
  results?: { formatted_address?: string }[];
}

const readAddress = async ({ latitude, longitude }: Position) => {
  const query = new URLSearchParams({
    latlng: `${latitude},${longitude}`,
    location_type: 'ROOFTOP',
    result_type: 'street_address',
    key: Config.GEOCODING_API_KEY,
  });
  try {
    const answer = await fetch(`${Config.GEOCODING_URL}/maps/api/geocode/json?${query}`);
    return ((await answer.json()) as Addresses).results?.[0]?.formatted_address ?? '';
  } catch {
    return '';
  }
};

/** Fills in the place while the check goes on; it may stay empty. */
export const findPlace = async (place: Place): Promise<void> => {
  try {
    if ((await permissions.request('position')) !== 'granted') return;
    const position = await readPosition();
    Object.assign(place, position);
    place.diaChiMobile = await readAddress(position);
  } catch {
    // The card is read without it.
  }
};
