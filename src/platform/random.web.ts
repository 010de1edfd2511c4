import type { RandomBytes, RandomUuid } from './random';

const hex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

export const randomBytes: RandomBytes = (count) => crypto.getRandomValues(new Uint8Array(count));

/** By hand, as browsers have `crypto.randomUUID` on secure pages only. */
export const randomUuid: RandomUuid = () => {
  const bytes = randomBytes(16);
  bytes[6] = (bytes[6]! & 0x0f) | 0x40;
  bytes[8] = (bytes[8]! & 0x3f) | 0x80;
  return hex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
};
