/*
 * Reads the requests for a stock transfer once the component has mounted, and tells whether each
 * of them has reached the final status. Until an answer is there, the result is false.
 */
import { useEffect } from 'react';
import { FrsPartnerConversionRequestStatus, FrsPartnerConversionRequestType } from '@/core/constants/stock';
import { useLazyFRSQuery } from '@/core/graphql';
import { GET_LIST_FRS_PARTNER_CONVERSION_REQUEST } from '@/core/stock';

/** Whether all shares that were to move to the partner have arrived there. */
export const useIsConverted = () => {
  const [read, { data }] = useLazyFRSQuery(GET_LIST_FRS_PARTNER_CONVERSION_REQUEST);
  // An effect may return only a cleanup function, so void drops the promise of the query.
  useEffect(() => void read({ variables: { type: FrsPartnerConversionRequestType.STOCK_TRANSFER } }), [read]);
  const requests = data?.get_list_frs_partner_conversion_request?.docs ?? [];
  const { PARTNER_CASH_TRANSFER_RECEIVED: done } = FrsPartnerConversionRequestStatus;
  // The length is checked because every() is true for an empty list, which would report a
  // conversion that nobody asked for.
  return requests.length > 0 && requests.every(({ status }) => status === done);
};
