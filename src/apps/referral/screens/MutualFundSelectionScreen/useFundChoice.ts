import { useCallback, useState } from 'react';
import { useLazyWQuery } from '@/core/graphql';
import { useVisits } from '@/core/hooks';
import { showApiError } from '@/core/toast';
import { readStateOf, useLatest } from '@/core/utils';
import type { MFListItem } from '@/libs/ui';
import { GET_MUTUAL_FUND_ASSETS, useCheckDCMF } from '@/core/funds';
import { GET_MF_ACCOUNT } from '../../api/funds';

const PAGE = { page: 1, limit: 24 };
const HELD = { input: { ...PAGE, filter: { statuses: ['active'], account_type: 'active' } } };
const COLLAPSED = 5;

const yearlyGrowth = ({ growth_rates_by_months }: MFListItem) => growth_rates_by_months?.[11]?.value ?? 0;

/** The funds that the customer holds, and the popular ones; those of the fund partner are bought elsewhere. */
export const useFundChoice = () => {
  const [readHeld, held] = useLazyWQuery(GET_MF_ACCOUNT, { onError: showApiError });
  const [readPopular, popular] = useLazyWQuery(GET_MUTUAL_FUND_ASSETS, { onError: showApiError });
  const isAtPartner = useCheckDCMF();
  const [isExpanded, setIsExpanded] = useState(false);

  const latest = useLatest(() =>
    Promise.all([readHeld({ variables: HELD }), readPopular({ variables: { input: PAGE } })]),
  );
  const load = useCallback(() => latest.current(), [latest]);
  useVisits(load);

  const isOurs = ({ code }: MFListItem) => !isAtPartner(code);
  const heldFunds = held.data?.mutual_fund_accounts?.docs?.flatMap(({ asset }) => asset ?? []) ?? [];
  const assets = popular.data?.mutual_fund_assets?.docs ?? [];
  return {
    heldFunds: heldFunds.filter(isOurs),
    popularFunds: assets
      .slice(0, isExpanded ? undefined : COLLAPSED)
      .filter(isOurs)
      .toSorted((a, b) => yearlyGrowth(b) - yearlyGrowth(a)),
    state: readStateOf(popular.data, popular.loading || !popular.called),
    isExpanded,
    toggle: () => setIsExpanded(!isExpanded),
    load,
  };
};
