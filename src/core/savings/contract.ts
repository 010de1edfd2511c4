import { appGraphql, useLazyWQuery, useWQuery } from '../graphql';
import { startKyc } from '../kyc';
import { navigate, type RouteName } from '../navigation';
import { store, updateUserInfo, useAppSelector } from '../state';
import { showApiError } from '../toast';

/** What keeps the customer's savings from being active. */
export const SavingContractStep = {
  DONE: 'done',
  NEED_CONTRACT: 'need_contract',
  NEED_KYC: 'need_kyc',
} as const;
export type SavingContractStep = (typeof SavingContractStep)[keyof typeof SavingContractStep];

const GET_CONFIRM_CONTRACT = appGraphql(`
  query {
    me {
      confirm_contract
    }
  }
`);

export const GET_TOTAL_PENDING_SIGN_CONTRACT_SAVINGS = appGraphql(`
  query {
    total_pending_sign_contract_savings {
      total_amount
    }
  }
`);

const SIGNABLE = ['approved', 'pending'];

const stepOf = (isSigned: boolean, kycStatus: string): SavingContractStep => {
  if (isSigned) return SavingContractStep.DONE;
  return SIGNABLE.includes(kycStatus) ? SavingContractStep.NEED_CONTRACT : SavingContractStep.NEED_KYC;
};

/** Savings can be bought before the service contract is signed; they wait for it. */
export const useSavingContract = () => {
  const isConfirmContract = useAppSelector((state) => Boolean(state.user?.confirm_contract));
  const kycStatus = useAppSelector((state) => state.user?.kyc?.status ?? '');
  const [readContract, { loading: isReadingContract }] = useLazyWQuery(GET_CONFIRM_CONTRACT, {
    onError: showApiError,
  });
  // The card that stands in the balance's place shows at once what its screen has read.
  const total = useWQuery(GET_TOTAL_PENDING_SIGN_CONTRACT_SAVINGS, {
    skip: isConfirmContract,
    fetchPolicy: 'cache-and-network',
  });

  const syncContractStatus = async () => {
    const { data } = await readContract();
    if (data?.me) store.dispatch(updateUserInfo({ confirm_contract: Boolean(data.me.confirm_contract) }));
  };

  const step = stepOf(isConfirmContract, kycStatus);
  const shouldGoToContractFlow = step !== SavingContractStep.DONE;
  const totalSignContractSavings = total.data?.total_pending_sign_contract_savings?.total_amount ?? 0;
  return {
    step,
    isConfirmContract,
    shouldGoToContractFlow,
    showContractBanner: shouldGoToContractFlow && totalSignContractSavings > 0,
    totalSignContractSavings,
    syncContractStatus,
    getTotalPendingSignContractSavings: total.refetch,
    fetchingTotalPendingSignContractSavings: total.loading,
    loading: total.loading || isReadingContract,
  };
};

/** Opens what keeps savings from being active. */
export const openContractStep = (step: SavingContractStep, fromScreen?: RouteName) => {
  if (step === SavingContractStep.NEED_KYC) startKyc(fromScreen);
  if (step === SavingContractStep.NEED_CONTRACT) {
    navigate('ContractScreen', { preventGoBack: false, backToScreen: 'HomeScreen' });
  }
};
