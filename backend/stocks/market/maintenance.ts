import { defineState } from '../../frame/store.ts';

/** What can't be done for the time being; tests close it. */
export interface Maintenance {
  gtc_order: boolean;
  atc_order: boolean;
  ato_order: boolean;
  ws_transaction: boolean;
  reward: boolean;
  thematic_group_order: boolean;
  theme_subscription: boolean;
  from: string | null;
  to: string | null;
  /** The whole service of the partner. */
  partner: boolean;
}

export const maintenance = defineState<Maintenance>('stocks.maintenance', () => ({
  gtc_order: false,
  atc_order: false,
  ato_order: false,
  ws_transaction: false,
  reward: false,
  thematic_group_order: false,
  theme_subscription: false,
  from: null,
  to: null,
  partner: false,
}));
