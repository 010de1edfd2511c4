import { useEffect, useState } from 'react';
import { readDCContract } from '@/core/funds';
import { outcomeOf, tellStock } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { SIGN_USER_DC_CONTRACT } from '../../api/opening';
import { showDCError } from '../../logic/errors';

/** The partner has written a contract by then. */
export const WRITING_TIME = 30_000;

/** The partner's contract: it is asked for once more when it is not there at once. */
const useContractAddress = () => {
  const [address, setAddress] = useState<string>();
  const [isOver, setIsOver] = useState(false);
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    let isWanted = true;
    const read = async (isLast: boolean) => {
      const found = await readDCContract();
      if (!isWanted) return;
      if (found) setAddress(found);
      else if (isLast) setIsOver(true);
      else timer = setTimeout(() => void read(true), WRITING_TIME);
    };
    let timer: ReturnType<typeof setTimeout> | undefined;
    void read(false);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [attempt]);
  const retry = () => {
    setIsOver(false);
    setAttempt(attempt + 1);
  };
  return { address, isMissing: isOver && !address, retry };
};

export const useSignDCContract = () => {
  const logEvent = useLogEvent();
  const [signContract, isSigning] = useSending(async () => {
    logEvent('mf_partner_accept_econtract', { partner: 'dc' });
    const outcome = outcomeOf(
      await tellStock(SIGN_USER_DC_CONTRACT, {}),
      (data) => data.mf_dc_esign_partner_contract,
    );
    if (outcome.kind === 'done') return () => navigate('MFOpenDCAccountOTP');
    if (outcome.kind === 'refused') showDCError(outcome.code);
    else showFailure();
  });
  return { ...useContractAddress(), signContract: () => void signContract(), isSigning };
};
