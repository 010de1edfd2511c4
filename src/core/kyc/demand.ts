import { useEffect } from 'react';
import { appGraphql, client } from '../graphql';
import { useReturning } from '../reading';
import { store, useAppSelector } from '../state';
import { setNeedReKyc } from '../state/slices/kyc';
import { showApiError } from '../toast';

const KYC_FORCE_UPDATE = appGraphql(`
  query {
    kyc_force_update {
      is_force_update
      reason
    }
  }
`);

/** Learns whether the customer must prove their identity again. */
export const checkReKyc = async () => {
  try {
    const { data } = await client.query({ query: KYC_FORCE_UPDATE });
    const { is_force_update: isForceUpdate, reason } = data?.kyc_force_update ?? {};
    store.dispatch(setNeedReKyc({ isForceUpdate, reason }));
  } catch (error) {
    showApiError(error);
  }
};

/** Whoever has proved it waits for a clerk, who may have decided by now. */
const renewDemand = () => {
  if (store.getState().kyc.needReKyc?.isForceUpdate) void checkReKyc();
};

/** Whether the customer has to prove the identity anew before savings move. `WUpdateKycModal` says so. */
export const useMustRepeatKyc = () => {
  useEffect(renewDemand, []);
  useReturning(renewDemand);
  return useAppSelector(({ kyc }) => !!kyc.needReKyc?.isForceUpdate);
};
