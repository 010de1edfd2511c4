import {
  isSubscriptionPaid,
  MFDCPartnerOrderStatus,
  MFDCPaymentTarget,
  type FundPartnerHolding,
  type MfPartnerOrder,
} from '@/core/funds';
import { t } from '@/core/texts';
import { fromCDN, serverNow } from '@/core/utils';
import type { PendingOrderItem } from '@/libs/ui';
import type { TermPurchase } from '../api/pendingOrders';

/** An order of the main API: for an own fund, or for savings. Lists differ in what else they ask for. */
export interface OwnOrder {
  id?: string | null;
  created_at?: string | null;
  confirmed_payment?: boolean | null;
  amount?: number | null;
  total_amount?: number | null;
  asset?: { code?: string | null; issuer?: { image?: string | null } | null } | null;
  investment_package?: { id?: string | null; type?: string | null } | null;
  deposit_withdraw?: { id?: string | null } | null;
}

const SAVINGS_LOGO = 'static/mavelo-apps-v2/mavelo-products/sa.png';
const FUND_PARTNER_LOGO = 'static/mf-partner/dc/logo.png';

const now = () => new Date(serverNow()).toISOString();

const savingsTexts = () => ({
  title: t('pending_order.savings_title'),
  subtitle: t('pending_order.savings_subtitle'),
  logo: fromCDN(SAVINGS_LOGO),
});

const savingsRow = (order: OwnOrder): PendingOrderItem => ({
  ...savingsTexts(),
  id: order.investment_package?.id ?? '',
  type: 'fs',
  amount: order.amount ?? 0,
  created_at: order.created_at ?? now(),
  confirmed_payment: order.confirmed_payment ?? false,
});

const fundRow = (order: OwnOrder): PendingOrderItem => ({
  id: order.id ?? '',
  type: 'mf',
  title: order.asset?.code ?? '',
  subtitle: t('pending_order.mutual_fund_subtitle'),
  logo: order.asset?.issuer?.image ?? '',
  amount: order.total_amount ?? 0,
  created_at: order.created_at ?? now(),
  confirmed_payment: order.confirmed_payment ?? false,
});

export const ownOrderRow = (order: OwnOrder): PendingOrderItem =>
  order.investment_package?.type === 'savings' ? savingsRow(order) : fundRow(order);

export const termPurchaseRow = (purchase: TermPurchase): PendingOrderItem => {
  const texts = savingsTexts();
  return {
    ...texts,
    id: purchase.pid ?? '',
    type: 'ts',
    title: purchase.account?.product?.name ?? texts.title,
    amount: purchase.amount ?? 0,
    created_at: purchase.createdAt ?? now(),
    confirmed_payment: purchase.confirmed_payment ?? false,
  };
};

/** What a row says of a subscription at the fund partner. */
export type PartnerOrder = Pick<
  MfPartnerOrder,
  'id' | 'created_at' | 'portfolio_id' | 'order_amount' | 'status' | 'payment_target' | 'income_transaction'
>;

interface PartnerHolding {
  id: string;
  fund: Pick<NonNullable<FundPartnerHolding['fund']>, 'code' | 'logo_url'> | null;
}

/** Whether a subscription at the fund partner is shown: what goes through our accounts is ours once it is paid. */
const isOutstanding = (order: PartnerOrder) =>
  order.status === MFDCPartnerOrderStatus.NEW ||
  (order.status === MFDCPartnerOrderStatus.PROCESSING && order.payment_target === MFDCPaymentTarget.EXTERNAL);

/** The fund that an order at the partner is for. */
export const fundOf = <Holding extends PartnerHolding>(order: PartnerOrder, holdings: readonly Holding[]) =>
  holdings.find(({ id }) => id === order.portfolio_id)?.fund;

const partnerRow = (order: PartnerOrder, sources: PendingSources): PendingOrderItem => {
  const fund = fundOf(order, sources.holdings);
  return {
    id: order.id,
    type: 'dc',
    title: fund?.code ?? '',
    subtitle: t('pending_order.mutual_fund_subtitle'),
    logo: fromCDN(fund?.logo_url?.replace('svg', 'png') ?? FUND_PARTNER_LOGO),
    amount: order.order_amount ?? 0,
    created_at: order.created_at ?? now(),
    confirmed_payment: isSubscriptionPaid(order) || sources.declaredPartnerOrders.includes(order.id),
  };
};

export interface PendingSources {
  waitingPayment: readonly OwnOrder[];
  termPurchases: readonly TermPurchase[];
  partnerOrders: readonly PartnerOrder[];
  waitingConfirmation: readonly OwnOrder[];
  /** What the customer holds at the fund partner. */
  holdings: readonly PartnerHolding[];
  /** Orders at the fund partner whose transfer the customer has declared made. */
  declaredPartnerOrders: readonly string[];
}

/** Every unfinished order, the newest first: those whose transfer is declared made, and those still to be paid. */
export const pendingRows = (sources: PendingSources) => {
  // The unpaid ones may be from before the customer declared one paid.
  const declared = new Set(sources.waitingConfirmation.map(({ id }) => id));
  const rows = [
    ...sources.waitingPayment.filter(({ id }) => !id || !declared.has(id)).map(ownOrderRow),
    ...sources.termPurchases.map(termPurchaseRow),
    ...sources.partnerOrders.filter(isOutstanding).map((order) => partnerRow(order, sources)),
    ...sources.waitingConfirmation.map(ownOrderRow),
  ].toSorted((one, other) => Date.parse(other.created_at) - Date.parse(one.created_at));
  return {
    confirmedOrders: rows.filter(({ confirmed_payment }) => confirmed_payment),
    pendingOrders: rows.filter(({ confirmed_payment }) => !confirmed_payment),
  };
};
