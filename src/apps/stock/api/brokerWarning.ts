import { useEffect } from 'react';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useLazyWSQuery, wsGraphql } from '@/core/graphql';
import { useAppSelector } from '@/core/state';

const CHECK_EXISTING_ACBS_ACCOUNT = wsGraphql(`
  query check_existing_acbs_account {
    check_existing_acbs_account
  }
`);

/** Whether the customer has to know something about their account at the broker, and where that is told. */
export const useACBSWarning = () => {
  const { data: links } = useSubscriberDocument<{ acbs_warning: string }>(DocumentPath.stock_links);
  const isWanted = useAppSelector(
    ({ stock }) => !!stock.disabledStockFeatures.displayWarningACBS && !stock.hideWarningABCS,
  );
  const [check, { data }] = useLazyWSQuery(CHECK_EXISTING_ACBS_ACCOUNT);
  useEffect(() => {
    if (isWanted) void check();
  }, [isWanted, check]);
  return {
    showWarningACBS: isWanted && !!data?.check_existing_acbs_account,
    acbsWarningLink: links.acbs_warning ?? '',
  };
};
