import { useRef } from 'react';
import { client, sendOnce } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { replaceSteps, useRouteParams } from '@/core/navigation';
import { getKYCState } from '@/core/session';
import { store, updateUserInfo } from '@/core/state';
import { t } from '@/core/texts';
import { showError, showFailure } from '@/core/toast';
import { useLogSignContract } from '@/core/tracking';
import { initUserInvestedStatus } from '@/core/user';
import { serverNow } from '@/core/utils';
import { CHECK_OTP } from '../../api/checkOtp';
import { UPDATE_USER_CONTRACT } from '../../api/contract';

const STEPS = ['ContractScreen', 'ContractOTPInputScreen'] as const;

/** After a lost answer the server tells whether it has been signed just now: there may be an older signature. */
const putInForce = () =>
  sendOnce(
    async (context) => {
      const variables = { confirm_contract: true };
      const { data } = await client.mutate({ mutation: UPDATE_USER_CONTRACT, variables, context });
      return data?.update_user ? true : undefined;
    },
    async (isNew) => {
      await getKYCState();
      return isNew(store.getState().user?.contract_signed_at);
    },
  );

/** Signs the contract with the code that was sent. The savings that have waited for it become active. */
export const useSignContract = () => {
  const logSignContract = useLogSignContract();
  const { type, input = '', preventGoBack, backToScreen } = useRouteParams('ContractOTPInputScreen');

  const isRight = async (code: string) => {
    const contact = type === 'email' ? { email: input, phone: '' } : { email: '', phone: input };
    const { data } = await client.query({
      query: CHECK_OTP,
      variables: { input: { ...contact, otp_code: code } },
    });
    return data?.check_otp === true;
  };

  /** Looks once more what became of a signature whose answer was lost: its code is used up. */
  const findSignature = useRef<() => Promise<boolean | undefined>>(undefined);

  const sign = async (code: string) => {
    if (!(await findSignature.current?.())) {
      if (!(await isRight(code))) {
        showError(t(`contract_otp_input.error_verify_${type}`));
        return;
      }
      const { answer, refusal, findOut } = await putInForce();
      findSignature.current = refusal ? undefined : findOut;
      if (!answer) throw refusal ?? new Error('nobody knows whether the contract is in force');
    }
    store.dispatch(
      updateUserInfo({ confirm_contract: true, contract_signed_at: new Date(serverNow()).toISOString() }),
    );
    logSignContract({ ip_address: store.getState().user?.ip_address ?? '' });
    void initUserInvestedStatus();
    return () => replaceSteps(STEPS, 'SignContractSuccessScreen', { preventGoBack, backToScreen });
  };
  return useSending((code: string) => sign(code).catch(showFailure));
};
