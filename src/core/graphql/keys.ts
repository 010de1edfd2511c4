import { device } from '@/platform/device';
import { Config, decrypt } from '../config';

export const API_KEY = decrypt(Config.RN_APP_API_KEY) || Config.FALLBACK_API_KEY;

/** Signs requests; it is never sent. */
export const REQUEST_SECRET = decrypt(Config.RN_REQUEST_SECRET) ?? '';

/** What every request carries. */
export const headers = {
  'content-type': 'application/json',
  'X-Mavelo-App-Version': device.appVersion,
  'X-Mavelo-Api-Key': API_KEY,
};
