// What the outside services learn of a customer who has signed in.
import { supportChat } from '@/platform/support-chat';
import { isProduction } from '../config';
import type { InvestedStatus, User } from '../state';
import type { Portfolio } from '../state/slices/portfolio';
import { identifyUser, updateUser, updateUserProperties } from '../support-chat';
import type { UserRecord } from '../tracking';
import { attempt } from './loaders';

type LogUser = (record: UserRecord) => void;

const VIP_ASSETS = 100_000_000;

export const identifyInChat = (user: User) => {
  const { email, phone, first_name, last_name } = user;
  const firstName = `${isProduction ? '' : '[STG] '}${first_name ?? ''}`;
  void attempt(() =>
    updateUser({
      firstName,
      lastName: last_name ?? undefined,
      email: email ?? undefined,
      phone: phone ?? undefined,
    }),
  );
  void attempt(() => identifyUser(user.id ?? '', user.freshchat_restore_id || null));
};

const BALANCES = [
  'savings_balance',
  'certificate_of_deposit_balance',
  'mf_balance',
  'real_estate_balance',
  'stock_total_balance',
  'term_savings_balance',
  'group_savings_balance',
] as const satisfies (keyof Portfolio)[];

const rewardOf = (user: User) => user.user_credits?.[0]?.reward_balance;

const totalAssets = (portfolio: Portfolio, user: User) =>
  BALANCES.reduce((total, name) => total + (portfolio[name] ?? 0), rewardOf(user) ?? 0);

/** Customers whom the support chat does not know yet are presented by the size of their assets. */
const greetInChat = (assets: number) => {
  const isVip = assets >= VIP_ASSETS;
  void attempt(() => updateUserProperties({ tier: isVip ? 'VIP' : 'normal' }));
  void attempt(() =>
    isVip
      ? supportChat.sendMessage('vip-tag', 'Bắt đầu chat với Mavelo')
      : supportChat.sendMessage('normal-tag', 'Hỏi đáp với Mavelo'),
  );
};

/** A portfolio that could not be loaded as a whole says nothing about the customer's assets. */
export const reportAssets = (user: User, portfolio: Portfolio | undefined, logUser: LogUser) => {
  if (!portfolio || !BALANCES.every((name) => name in portfolio)) return;
  const assets = totalAssets(portfolio, user);
  if (!user.freshchat_restore_id) greetInChat(assets);
  logUser({ user_id: user.id ?? '', total_asset_value: assets });
};

export const reportInvestments = (
  user: User,
  invested: InvestedStatus | null | undefined,
  logUser: LogUser,
) => {
  if (!invested) return;
  logUser({
    user_id: user.id ?? '',
    sa_invested_status: invested.savings,
    cd_invested_status: invested.certificate_of_deposit,
    ts_invested_status: invested.term_savings,
    mf_invested_status: invested.mutual_fund,
    re_invested_status: invested.real_estate,
  });
};

export const reportProfile = (user: User, logUser: LogUser) => {
  const profile = {
    phone: user.phone,
    email: user.email,
    first_name: user.first_name,
    last_name: user.last_name,
    kyc_status: user.kyc?.status === 'approved' ? 'verified' : 'not_verified',
    user_status: user.status,
    referral_code: user.referred_code,
    pin_enable: user.has_pin_code,
    reward_balance: rewardOf(user),
  };
  const known = Object.entries(profile).filter(([, value]) => value !== null && value !== undefined);
  const asTexts = known.map(([name, value]) => [
    name,
    typeof value === 'string' ? value : JSON.stringify(value),
  ]);
  logUser({ user_id: user.id ?? '', ...Object.fromEntries(asTexts) });
};
