import { useEffect, useState } from 'react';
import {
  getMFPartnerIntegrationSteps,
  getROVOVAccount,
  hasSignedContract,
  readDCContract,
} from '@/core/funds';
import { outcomeOf, tellStock } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { store } from '@/core/state';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { SIGN_USER_DC_CONTRACT } from '../../api/opening';
import { showDCError } from '../../logic/errors';
import { showOpenAccount } from '../../logic/openingResult';

/** The partner has written a contract by then. */
export const WRITING_TIME = 30_000;

/** The partner's contract: it is asked for once more when it is not there at once. */
const useContractAddress = () => {
  const [address, setAddress] = useState<string>();
  const [isOver, setIsOver] = useState(false);
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    let isWanted = true;
    let isThere = false;
    const read = async () => {
      const found = await readDCContract();
      if (!found || !isWanted || isThere) return;
      isThere = true;
      setAddress(found);
    };
    const first = read();
    const timer = setTimeout(async () => {
      // A late first answer counts, too.
      if (!isThere) await Promise.all([first, read()]);
      if (isWanted && !isThere) setIsOver(true);
    }, WRITING_TIME);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [attempt]);
  const retry = () => {
    setIsOver(false);
    setAddress(undefined);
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
    if (outcome.kind !== 'refused') return showFailure();
    // Whoever has signed already, and never heard of it, is through.
    await Promise.all([getROVOVAccount(), getMFPartnerIntegrationSteps()]);
    if (hasSignedContract(store.getState())) return showOpenAccount;
    showDCError(outcome.code);
  });
  return { ...useContractAddress(), signContract: () => void signContract(), isSigning };
};
