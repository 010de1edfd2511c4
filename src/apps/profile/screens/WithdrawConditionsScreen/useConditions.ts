import { useIsFocused } from '@react-navigation/native';
import { appGraphql, useWQuery } from '@/core/graphql';
import { useVisits } from '@/core/hooks';
import { getKYCState, isBankAcceptable, useUserBankInfo } from '@/core/session';
import { updateUserInfo, useAppDispatch, useAppSelector, type UserBankInfo } from '@/core/state';

const GET_CONDITIONS = appGraphql(`
  query {
    me {
      confirm_contract
      kyc {
        status
      }
      bank_info {
        bank_support
        verified
      }
    }
  }
`);

/** How often the server is asked about what others still check, in ms. */
const INTERVAL = 3_000;

/** Follows what a clerk or the bank decides while the customer waits here. */
const useFollowing = (isWaiting: boolean) => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useWQuery(GET_CONDITIONS, {
    skip: !isWaiting || !isFocused,
    pollInterval: INTERVAL,
    onCompleted: ({ me }) => dispatch(updateUserInfo(me)),
    onError: () => undefined,
  });
};

const bankWarning = (bank: UserBankInfo | null | undefined, isPaidByPartner: boolean) => {
  if (!bank) return undefined;
  if (!bank.bank_support) return isPaidByPartner ? undefined : 'unsupported-bank';
  return bank.verified ? undefined : 'bank-not-verified';
};

/**
 * What a withdrawal needs, and how far the customer is. A partner asks for no contract with us, and also pays to banks
 * that we can't pay to.
 */
export const useConditions = (isPaidByPartner = false) => {
  // Much may have been done on another device.
  useVisits(getKYCState);
  const status = useAppSelector(({ user }) => user?.kyc?.status);
  const isSigned = useAppSelector(({ user }) => !!user?.confirm_contract);
  const bank = useUserBankInfo();
  const warning = bankWarning(bank, isPaidByPartner);
  const hasBank = !!bank && !warning;
  const isVerified = status === 'approved';
  const isPending = status === 'pending';
  useFollowing(isPending || warning === 'bank-not-verified');

  return {
    kyc: { isDone: isVerified, isHalfDone: isPending, warning: isPending ? 'kyc-pending' : undefined },
    bank: {
      isDone: hasBank,
      isDisabled: !isVerified,
      isAnother: warning === 'unsupported-bank',
      warning,
    },
    contract: { isDone: isSigned, isDisabled: !isSigned && (!isVerified || !isBankAcceptable(bank)) },
    areMet: isVerified && hasBank && (isPaidByPartner || isSigned),
  } as const;
};
