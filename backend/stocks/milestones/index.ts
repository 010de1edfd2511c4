/*
 * Answers a customer's growth milestones on the frs-stock endpoint and lets the customer mark one
 * as viewed. The list leaves out viewed and expired records, so a successful mutation takes the
 * milestone out of the next answer. The resolvers never create records: noteMilestones, handed
 * over as catchUp, adds and expires them in the same store state.
 */
import { callerOf } from '../../frame/context.ts';
import { defineDomain } from '../../frame/domain.ts';
import { refuse } from '../../frame/errors.ts';
import { address } from '../../frame/links.ts';
import { findStock } from '../market/stocks.ts';
import { milestonesOf, noteMilestones } from './milestones.ts';

/**
 * Null has to stay null, because new Date(null) would give 1970-01-01.
 */
const iso = (time: number | null) => (time === null ? null : new Date(time).toISOString());

export const stockMilestones = defineDomain({
  resolvers: {
    'frs-stock': {
      Query: {
        stock_growth_alerts: (_, __, context) => {
          const { id: customerId } = callerOf(context);
          return milestonesOf(context.store)
            .filter((one) => one.customerId === customerId && !one.viewedAt && !one.expiredAt)
            .map(({ id, code, growthRate, at, viewedAt, expiredAt }) => {
              // The milestone keeps just the code. If no stock is found for it, the id and logo
              // become null while the code is still answered.
              const stock = findStock(code);
              return {
                id,
                stock_asset_id: stock?.id ?? null,
                stock_asset: { code, logo: address(stock?.logo, context) ?? null },
                growth_rate: growthRate,
                created_at: iso(at),
                updated_at: iso(viewedAt ?? at),
                viewed_at: iso(viewedAt),
                expired_at: iso(expiredAt),
              };
            });
        },
      },
      Mutation: {
        update_view_stock_growth_alert: (_, { stock_growth_alert_id }, context) => {
          const { id: customerId } = callerOf(context);
          // The owner is part of the search, so someone else's milestone id is refused just like
          // an unknown one.
          const milestone = milestonesOf(context.store).find(
            ({ id, ...one }) => id === stock_growth_alert_id && one.customerId === customerId,
          );
          if (!milestone) return refuse('stock_not_held');
          // Keeps the time of the first viewing. Asking again still succeeds, since the search
          // does not skip viewed milestones.
          milestone.viewedAt ??= context.store.clock.now();
          return { status: 'success', error_message: null };
        },
      },
    },
  },
  catchUp: noteMilestones,
});
