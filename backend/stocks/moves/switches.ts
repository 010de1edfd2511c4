import { readDocument } from '../../documents/index.ts';
import type { Context } from '../../frame/context.ts';

type Switch = 'disable_frs_withdrawal' | 'disable_frs_deposit' | 'disable_frs_conversion';

/** The configuration that hides a way in the app closes it here, too. */
export const isClosed = ({ store }: Context, way: Switch) =>
  !!readDocument<Partial<Record<Switch, boolean>>>(store, 'documents/configs/stock_disable_features')?.[way];
