// How customers move the own account to the partner.
import { callerOf, type Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { refuse } from '../../frame/errors.ts';
import { sessionAt } from '../market/sessions.ts';
import { findSubAccount } from '../partner-money/subAccounts.ts';
import { ownAccount } from '../trading/accounts.ts';
import { convertCash, convertStock, previewCash, previewStock } from '../trading/conversions.ts';
import { byPin } from '../trading/pinned.ts';
import type { Conversion, StockAccount } from '../trading/records.ts';
import { hasPromotion, isClosed } from '../trading/switches.ts';

/**
 * Carries both kinds of conversion through the same steps: the switch, the PIN, the partner
 * account, then the work passed in. The work gets an account that has been found, and returns the
 * conversion whose id goes into the answer.
 */
const convert = (
  context: Context,
  wish: { pin_code: string; partner_sub_account_code: string },
  work: (to: StockAccount) => Conversion,
) => {
  // The app offers no more conversions to whoever gets this answer.
  if (isClosed(context, 'disable_frs_conversion'))
    return {
      status: 'failed',
      message: 'user_is_not_in_whitelist',
      message_metadata: null,
      frs_partner_conversion_request_id: null,
    };
  // The conversion record is taken out of the answer, so only its id reaches the app. Without a
  // result, the id is just as empty.
  const { result, ...answer } = byPin(context, wish.pin_code, () => {
    const customer = callerOf(context);
    // The search is given the caller as well as the code. If it finds nothing, the refusal comes
    // before the work starts.
    const to = findSubAccount(context.store, customer, wish.partner_sub_account_code);
    return work(to ?? refuse('sub_account_not_found'));
  });
  return { ...answer, frs_partner_conversion_request_id: result && result.id };
};

export const conversions: Resolvers<'frs-stock'> = {
  Query: {
    // Previews need no PIN and only rename the calculated values for the app.
    preview_frs_partner_cash_conversion: (_, __, context) => {
      const { cash, reward, total, promotion } = previewCash(context.store, callerOf(context));
      return {
        buyingPower: cash,
        rewardAmount: reward,
        totalTransferAmount: total,
        promotionType: promotion,
      };
    },
    preview_frs_partner_stock_conversion: (_, { instrument }, context) => {
      const preview = previewStock(context.store, callerOf(context), instrument);
      return {
        instrument,
        sellableQuantity: preview.quantity,
        estimatedPrice: preview.price,
        estimatedTotalSellingAmount: preview.value,
        estimatedTaxAmount: preview.tax,
        estimatedRewardAmount: preview.reward,
        promotionType: preview.promotion,
        estimatedTotalTransferAmount: preview.total,
      };
    },
  },
  Mutation: {
    select_frs_partner_convert_promotion: (_, { type }, context) => {
      const account = ownAccount(context.store, callerOf(context));
      // Checked before the promotion's end, so a customer who has chosen hears already_selected
      // even when the promotion is over.
      if (account.promotion) return { status: 'failed', message: 'already_selected' };
      if (!hasPromotion(context)) return { status: 'failed', message: 'promotion_is_over' };
      // Stored on the account itself, and set only here after both checks, so a failed try leaves
      // the choice open.
      account.promotion = type;
      return { status: 'success', message: '' };
    },
    create_frs_partner_cash_conversion: (_, wish, context) =>
      convert(context, wish, (to) => convertCash(context.store, callerOf(context), to)),
    create_frs_partner_stock_conversion: (_, wish, context) =>
      convert(context, wish, (to) => {
        // Only selling shares depends on the session; the cash conversion above has no such check.
        // It stands inside the work, so an unknown partner account is refused first.
        if (sessionAt(context.store.clock.now()).status !== 'OPENING') refuse('invalid_place_order_time');
        return convertStock(context.store, callerOf(context), to, wish.instrument);
      }),
  },
};
