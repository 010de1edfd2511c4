import AES from 'crypto-js/aes';
import Utf8 from 'crypto-js/enc-utf8';
import hmacSHA256 from 'crypto-js/hmac-sha256';
import SHA256 from 'crypto-js/sha256';
import WordArray from 'crypto-js/lib-typedarrays';
import { randomBytes, randomUuid } from '@/platform/random';
import { Config } from './settings';

/** Deciphers an enciphered setting; nothing when there is none or it can't be read. */
export const decrypt = (cipherText?: string): string | undefined => {
  if (!cipherText) return undefined;
  try {
    return AES.decrypt(cipherText, Config.CRYPTO_SECRET_KEY).toString(Utf8) || undefined;
  } catch {
    return undefined;
  }
};

/** Enciphers a text the way `decrypt` reads it (OpenSSL's salted form). */
export const encrypt = (text: string): string =>
  AES.encrypt(text, Config.CRYPTO_SECRET_KEY, { salt: WordArray.create(randomBytes(8)) }).toString();

export const hash256 = (text: string): string => SHA256(text).toString();

export const hmac256 = (message: string, key: string): string => hmacSHA256(message, key).toString();

/** A new UUID, version 4. */
export const generateUUID = randomUuid;
