// Finished orders at the partner and with us, in one list.
import { convertToDCOrder, readDCOrders } from '@/core/funds';
import type { MFDCOrder } from '@/libs/ui';
import { readOwnOrders } from '../api/orders';

const OWN_PAGE = 20;

export type PastOrder = MFDCOrder & { id: string };

/** Of a list that has ended. */
const NOTHING = { nodes: null, page_info: null };
const NO_OWN = { docs: null, total: 0 };

/** Where the next page begins in each list; one that has ended is left out. */
interface Position {
  partner?: string;
  own?: number;
}

const timeOf = ({ created_at }: MFDCOrder) => Date.parse(created_at ?? '') || 0;

/** A page of both lists, the newest first; nothing when one of them can't be read. */
export const readHistory = async (portfolioId?: string, accountId?: string, after?: string) => {
  const from: Position = after ? JSON.parse(after) : { partner: portfolioId && '', own: accountId && 1 };
  const query = `portfolioId:${portfolioId} status:SUCCESS,FAILED`;
  const [partner, own] = await Promise.all([
    from.partner === undefined ? NOTHING : readDCOrders({ query, after: from.partner || undefined }),
    from.own && accountId ? readOwnOrders(accountId, from.own, OWN_PAGE) : NO_OWN,
  ]);
  if (!partner || !own) return undefined;
  const { nodes, page_info } = partner;
  const { docs, total } = own;
  const next: Position = {
    partner: (page_info?.has_next_page && page_info.end_cursor) || undefined,
    own: from.own && (total ?? 0) > from.own * OWN_PAGE ? from.own + 1 : undefined,
  };
  const orders: PastOrder[] = [...(nodes ?? []), ...convertToDCOrder(docs)];
  return {
    nodes: orders.toSorted((one, other) => timeOf(other) - timeOf(one)),
    page_info: { has_next_page: !!(next.partner ?? next.own), end_cursor: JSON.stringify(next) },
  };
};
