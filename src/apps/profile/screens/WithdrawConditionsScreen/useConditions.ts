import { useIsFocused } from '@react-navigation/native';
import { appGraphql, useWQuery } from '@/core/graphql';
import { isBankAcceptable, useUserBankInfo } from '@/core/session';
import { updateUserInfo, useAppDispatch, useAppSelector, type UserBankInfo } from '@/core/state';
import type { ConditionWarning } from './ConditionItem';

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
  });
};

const bankWarning = (bank?: UserBankInfo | null): ConditionWarning | undefined => {
  if (!bank) return undefined;
  if (!bank.bank_support) return 'unsupported-bank';
  return bank.verified ? undefined : 'bank-not-verified';
};

/** What a withdrawal needs, and how far the customer is. */
export const useConditions = (hideSignContract = false) => {
  const status = useAppSelector(({ user }) => user?.kyc?.status);
  const isSigned = useAppSelector(({ user }) => !!user?.confirm_contract);
  const bank = useUserBankInfo();
  const warning = bankWarning(bank);
  const isVerified = status === 'approved';
  const isPending = status === 'pending';
  const hasBank = isBankAcceptable(bank);
  useFollowing(isPending || warning === 'bank-not-verified');

  return {
    kyc: { isDone: isVerified, isHalfDone: isPending, warning: isPending ? 'kyc-pending' : undefined },
    bank: {
      isDone: !!bank && !warning,
      isDisabled: !isVerified,
      isAnother: warning === 'unsupported-bank',
      warning,
    },
    contract: { isDone: isSigned, isDisabled: !isVerified || !hasBank },
    areMet: isVerified && hasBank && (hideSignContract || isSigned),
  } as const;
};
