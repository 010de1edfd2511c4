// A customer of the wallet mode, who has a phone number and codes in place of an account.
import { sentMessages } from '../../backend/identity/messages';
import { zlpApiClient } from '@/apps/wallet-mode/api/client';
import { codeHeaders } from '@/apps/wallet-mode/api/codes';
import { enterWallet } from '@/apps/wallet-mode/logic/session';
import type { WalletTokens } from '@/core/session/walletApi';
import { sign } from '@/core/session/walletSignature';
import type { connectBackend } from './backend';

type Backend = ReturnType<typeof connectBackend>;

export const WALLET_PHONE = '0987654321';

export const latestCode = ({ store }: Backend) => /\d{6}/.exec(sentMessages(store)[0]!.text)![0];

/** Asks for a code, and gives what an authorised call carries. */
export const walletCodeFor = async (backend: Backend, flow: string) => {
  const body = { phone: WALLET_PHONE, flow, otpLength: 6 };
  const { requestId } = await zlpApiClient.post<{ requestId: string }>('/otp', body, { headers: sign(body) });
  return codeHeaders(latestCode(backend), requestId);
};

export const signInToWallet = async (backend: Backend) => {
  const headers = await walletCodeFor(backend, 'LOGIN');
  await enterWallet(
    WALLET_PHONE,
    await zlpApiClient.post<WalletTokens>('/auth/login', undefined, { headers }),
  );
};
