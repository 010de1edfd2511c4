import { FRSAccountStatus, StockRodizoValue } from '../constants/stock';
import { DocumentPath, useQueryDocument, useSubscriberDocument } from '../cloud';
import { useAppSelector } from '../state';
import { ownAccountOf } from '../stock/accountStates';
import { makeEventNotifier } from '../utils';

/** Tells that a fractional-share account has just been opened. */
export const createdFRSAccountNotifer = makeEventNotifier('CreatedFRSAccountListener');
export const useCreatedFRSAccountListener = createdFRSAccountNotifer.useEventListener;

/** Whether the customer may use what the partner securities firm offers. */
export const useCheckRodizoAccessible = () => {
  const { data } = useSubscriberDocument<{ DISABLE_FEATURE: boolean }>(DocumentPath.configs_stock_rodizo);
  const isBlocked = useAppSelector((state) => state.stock.isUserBlockedToUseRodizo);
  return data[StockRodizoValue.DISABLE_FEATURE] !== true && !isBlocked;
};

const OWN_ACCOUNT: readonly string[] = [FRSAccountStatus.APPROVED, FRSAccountStatus.PENDING_CONTRACT_SIGNED];

/** Whether the customer may use fractional shares; `strict` counts an account of their own only. */
export const useCheckFRSAccessible = (strict = false) => {
  const { data } = useQueryDocument<{ should_check_accessible: boolean }>(
    DocumentPath.stock_fractional_share_config,
  );
  // Only an answer takes the account away from customers who may have one.
  const mayHaveAccount = useAppSelector(
    ({ stock }) => ownAccountOf(stock) === 'unknown' || OWN_ACCOUNT.includes(stock.frsAccount.status ?? ''),
  );
  const isRodizoAccessible = useCheckRodizoAccessible();
  if (data.should_check_accessible !== true) return true;
  return mayHaveAccount || (!strict && isRodizoAccessible);
};
