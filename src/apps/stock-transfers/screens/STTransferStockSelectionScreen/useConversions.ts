import { askFRS } from '@/core/graphql';
import { useFocusedRead } from '@/core/hooks';
import { GET_FRS_STOCK_ACCOUNT, GET_LIST_FRS_CONVERSION_REQUEST, withProportions } from '@/core/stock';

type Status = 'WITHDRAWAL_CREATED' | 'ORDER_FORCE_SELL_COMPLETED' | 'PARTNER_CASH_TRANSFER_RECEIVED';

/** Share conversions that have come so far; none when they can't be read. */
const readList = async (status: Status) => {
  const input = { status: [status], type: 'STOCK_TRANSFER', limit: 100, skip: 0 } as const;
  const { data } = await askFRS(GET_LIST_FRS_CONVERSION_REQUEST, {
    variables: { input: { ...input, status: [status] } },
  });
  return data?.get_list_frs_partner_conversion_request?.docs ?? [];
};

/** The customer's shares, and those that have moved before; read anew on each visit. */
export const useConversions = () =>
  useFocusedRead(async () => {
    const [account, converting, sold, completed] = await Promise.all([
      askFRS(GET_FRS_STOCK_ACCOUNT),
      readList('WITHDRAWAL_CREATED'),
      readList('ORDER_FORCE_SELL_COMPLETED'),
      readList('PARTNER_CASH_TRANSFER_RECEIVED'),
    ]);
    if (account.error) return undefined;
    const { portfolio, proportion } = account.data?.get_frs_stock_account ?? {};
    return { stocks: withProportions(portfolio ?? [], proportion ?? []), converting, sold, completed };
  });
