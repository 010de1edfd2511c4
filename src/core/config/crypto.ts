import { cbc } from '@noble/ciphers/aes.js';
import { hmac } from '@noble/hashes/hmac.js';
import { md5 } from '@noble/hashes/legacy.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { fromBase64, toBase64 } from '@/platform/base64';
import { randomBytes } from '@/platform/random';
import { Config } from './settings';

// OpenSSL's salted form, in which build settings come: "Salted__", eight bytes of salt, and what AES-256 made of the text.
const MARK = utf8ToBytes('Salted__');
const SALT_END = 16;

/** Key and start come from the secret and the salt, as OpenSSL derives them with MD5. */
const cipher = (salt: Uint8Array) => {
  const secret = concatBytes(utf8ToBytes(Config.CRYPTO_SECRET_KEY), salt);
  const first = md5(secret);
  const second = md5(concatBytes(first, secret));
  const third = md5(concatBytes(second, secret));
  return cbc(concatBytes(first, second), third);
};

/** Deciphers an enciphered setting; nothing when there is none or it can't be read. */
export const decrypt = (cipherText?: string): string | undefined => {
  if (!cipherText) return undefined;
  try {
    const bytes = fromBase64(cipherText);
    const text = cipher(bytes.slice(MARK.length, SALT_END)).decrypt(bytes.slice(SALT_END));
    return new TextDecoder('utf-8', { fatal: true }).decode(text) || undefined;
  } catch {
    return undefined;
  }
};

/** Enciphers a text the way `decrypt` reads it. */
export const encrypt = (text: string): string => {
  const salt = randomBytes(SALT_END - MARK.length);
  return toBase64(concatBytes(MARK, salt, cipher(salt).encrypt(utf8ToBytes(text))));
};

export const hash256 = (text: string): string => bytesToHex(sha256(utf8ToBytes(text)));

export const hmac256 = (message: string, key: string): string =>
  bytesToHex(hmac(sha256, utf8ToBytes(key), utf8ToBytes(message)));
