import { readDocument } from '../../documents/index.ts';
import type { Context } from '../../frame/context.ts';
import { refuse } from '../../frame/errors.ts';
import type { Side } from './records.ts';

type Switch = 'disable_frs_buy' | 'disable_frs_withdrawal' | 'disable_frs_deposit' | 'disable_frs_conversion';

/** The configuration that hides a way in the app closes it here, too. */
export const isClosed = ({ store }: Context, way: Switch) =>
  !!readDocument<Partial<Record<Switch, boolean>>>(store, 'documents/configs/stock_disable_features')?.[way];

/** Whether customers get something for moving the own account to the partner. */
export const hasPromotion = ({ store }: Context) =>
  !!readDocument<{ enabled_mavelo_conversion_promo?: boolean }>(
    store,
    'documents/configs/stock_fractional_share_config',
  )?.enabled_mavelo_conversion_promo;

/** What is in the own account can still be sold when nothing more is bought there. */
export const checkBuying = (context: Context, side: Side) => {
  if (side === 'BUY' && isClosed(context, 'disable_frs_buy')) refuse('block_create_frs_buy_order');
};
