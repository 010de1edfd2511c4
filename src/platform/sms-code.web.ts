import type { ReadSms } from './sms-code';

type CodeCredential = Credential & { code?: string };

/** Chromium on a phone hands over codes that are sent for this page. */
export const readSms: ReadSms = (onMessage) => {
  const ending = new AbortController();
  if ('OTPCredential' in globalThis) {
    navigator.credentials
      .get({ otp: { transport: ['sms'] }, signal: ending.signal } as CredentialRequestOptions)
      .then((credential) => onMessage((credential as CodeCredential | null)?.code ?? ''))
      .catch(() => undefined);
  }
  return () => ending.abort();
};
