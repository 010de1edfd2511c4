import { Config, generateUUID, hmac256 } from '../config';
import { serverNow } from '../utils/serverTime';

const sortedObject = (body: object) =>
  Object.fromEntries(Object.entries(body).sort(([one], [other]) => (one < other ? -1 : 1)));

/** Signs a request's body for the wallet's server, which does once what comes under one id. */
export const createChecksum = (body: object, checksumId = generateUUID()) => {
  const timestamp = new Date(serverNow()).toISOString();
  const signed = JSON.stringify({ body: sortedObject(body), checksumId, timestamp });
  return { checksumId, timestamp, checksum: hmac256(signed, Config.ZLP_CHECKSUM_SECRET) };
};

/** The headers that carry a body's signature. */
export const sign = (body: object, id?: string) => {
  const { checksumId, timestamp, checksum } = createChecksum(body, id);
  return { 'x-checksum-id': checksumId, 'x-checksum-timestamp': timestamp, 'x-checksum': checksum };
};
