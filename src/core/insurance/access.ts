import { readRealtimeNode } from '../cloud';
import { watchSession } from '../session';
import { store, useAppSelector } from '../state';
import { updateInsuranceAccessibility } from '../state/slices/insurance';

interface WhiteList {
  apply_only_in_white_list?: boolean;
  members?: unknown[];
}

/** Decides whether insurance is open to the customer. What can't be read changes nothing. */
export const fetchInsuranceAccesibility = async (userId?: string | null) => {
  const isCurrent = watchSession();
  const id = store.getState().user?.id ?? userId;
  const list = (await readRealtimeNode('insurance_white_list').catch(() => null)) as WhiteList | null;
  if (!isCurrent()) return;
  if (!list || (list.apply_only_in_white_list && !Array.isArray(list.members))) return;
  const isOpen = list.apply_only_in_white_list !== true || !!list.members?.includes(id);
  store.dispatch(updateInsuranceAccessibility(isOpen));
};

/** Whether insurance is open to this customer. */
export const useInsuranceWhiteList = () => ({
  insuranceAccesibility: useAppSelector((state) => state.insurance.insuranceAccesibility),
  fetchInsuranceAccesibility,
});
