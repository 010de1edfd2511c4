import type { FreeStockClaim } from '@/core/stock';
import type { TextKey } from '@/core/texts';

export interface ChosenStock {
  code: string;
  name: string;
  short_name: string;
  logo: string;
}

/** Which gift of which campaign: for the analytics. */
export interface GiftTracking {
  gift_asset_id: string;
  gift_asset_status: string;
  received_id: string;
  received_status: string;
}

const REFUSALS: readonly TextKey[] = [
  'free_stock_received_not_found',
  'gift_asset_is_inactive',
  'gift_asset_not_found',
  'gift_received_is_not_claimable',
  'free_stock_not_have_candidate_stock',
  'candidate_stock_at_least_one_item',
  'invalid_candidate_stock_price',
  'out_of_free_stock_slot',
  'gift_budget_amount_must_be_positive',
  'gift_user_free_stock_quantity_must_in_range',
  'free_stock_price_must_positive',
  'gift_asset_is_closed',
  'random_item_must_be_one_of_candidate_stocks',
  'random_prize_must_be_positive',
  'random_list_at_least_one_item',
  'specified_random_stock_must_be_candidate_stock',
  'free_stock_candidate_not_found',
];

/** Why a claim brought no shares. One that names a reason has failed, whatever its status says. */
export const refusalOf = ({ status, error_message }: FreeStockClaim): TextKey | undefined => {
  if (status === 'success' && !error_message) return undefined;
  return REFUSALS.find((key) => key === error_message) ?? 'free_stock_unknown_error';
};
