import type { DocumentOf, VariablesOf } from '@/core/graphql';
import { usePaginatedList, useWhile } from '@/core/hooks';
import type { PENDING_CONFIRMATION_ORDERS } from '../api/pendingOrders';
import type { OwnOrder } from './pendingOrders';

interface Answer {
  pending_order: { total: number | null; docs: OwnOrder[] | null } | null;
}

/** The customer's unfinished orders at the own back end, page by page. */
export const usePendingOrderPages = (
  document: DocumentOf<'APP', Answer, VariablesOf<typeof PENDING_CONFIRMATION_ORDERS>>,
  transaction_status: 'WAITING_PAYMENT' | 'WAITING_CONFIRMATION',
) => {
  const pages = usePaginatedList(document, {
    parseVariables: (page, limit) => ({ input: { page, limit, filter: { transaction_status } } }),
    parseData: ({ pending_order }) => pending_order,
  });
  useWhile(!!pages.data?.docs?.length, pages.renew);
  return pages;
};
