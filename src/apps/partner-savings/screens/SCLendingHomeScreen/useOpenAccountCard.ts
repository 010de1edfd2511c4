import { useState } from 'react';
import { useDisclosure, useFocusedRead, useMissing } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { getSavingsKafiAccountInfo, SavingsKafiAccountStatus, useKafiTotals } from '@/core/partner-savings';
import { saveAppSetting, useAppDispatch, useAppSelector } from '@/core/state';
import { useStartChat } from '@/core/support-chat';
import type { TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inTime } from '@/core/utils';
import { useIsInMaintenance, type WButtonProps } from '@/libs/ui';
import { getSavingsContracts } from '../../api/contracts';
import { getSavingOpenAccountSteps } from '../../api/opening';
import { isCodeOutdated, isStepDone } from '../../logic/openingFlow';

export interface OpeningState {
  tag?: { text: TextKey; color: string };
  content: TextKey;
  button?: {
    text: TextKey;
    accessibilityLabel: string;
    variation?: WButtonProps['variation'];
    onPress: () => void;
  };
  onPress?: () => void;
}

/** Asks how far the opening is; `opening` gives nothing when one part of it can't be read. */
const askOpening = () => {
  const account = getSavingsKafiAccountInfo({ withPortfolio: true });
  const others = Promise.all([getSavingOpenAccountSteps(), getSavingsContracts({ first: 1 })]);
  const read = async () => {
    const [steps, contracts] = await others;
    const found = await account;
    if (!found || !steps || !contracts) return undefined;
    return { status: found.status, steps, hasContract: !!contracts.nodes?.length };
  };
  return { others, opening: read() };
};

/** A partner that is late is said to be. What it answers at last stands all the same, and meanwhile it is asked again. */
const useOpening = () => {
  const [data, setData] = useState<Opening>();
  const read = async () => {
    const { others, opening } = askOpening();
    void opening.then((found) => found && setData(found));
    // A partner that goes on answering is only slow.
    await inTime(() => others);
    return inTime(() => opening);
  };
  const { state, retry } = useFocusedRead(read);
  useMissing(state === 'failed' && !data, read);
  return { data, state, retry };
};

const { PROCESSING, APPROVED, REJECTED, BLOCKED } = SavingsKafiAccountStatus;

type Opening = NonNullable<Awaited<ReturnType<typeof askOpening>['opening']>>;

const stageOf = ({ status, steps }: Opening) => {
  if (status === APPROVED) return 'success';
  if (status === REJECTED) return 'failed';
  if (status === BLOCKED) return 'blocked';
  const isConfirmed = Object.values(steps).every(isStepDone) && !isCodeOutdated(steps);
  return status === PROCESSING && isConfirmed ? 'pending' : 'continuing';
};

export const useOpenAccountCard = () => {
  const dispatch = useAppDispatch();
  const startChat = useStartChat();
  const notice = useDisclosure();
  const isHeld = useIsInMaintenance('ACCOUNT_OPENING_MAINTENANCE');
  const isDismissed = useAppSelector(({ appSetting }) => appSetting.isHiddenOpenKafiAccountCard);
  const { data, state, retry } = useOpening();
  const account = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.kafiAccount);
  const { total = 0 } = useKafiTotals();

  const dismiss = () => void dispatch(saveAppSetting({ isHiddenOpenKafiAccountCard: true }));
  const unlessHeld = (act: () => void) => () => (isHeld ? notice.onShow() : act());
  const goOn = unlessHeld(() =>
    navigate('SavingsOpenKafiAccountScreen', { fromScreen: 'SCLendingHomeScreen' }),
  );
  const start = unlessHeld(() => {
    navigate('SavingsKafiOpenAccountResultScreen', { status: 'success' });
    dismiss();
  });

  const states: Record<ReturnType<typeof stageOf>, OpeningState> = {
    continuing: {
      content: 'sa_home.kafi_open_account_card.content_continuing',
      button: {
        text: 'sa_home.kafi_open_account_card.continue_label',
        accessibilityLabel: 'on-press-continue',
        onPress: goOn,
      },
    },
    pending: {
      tag: { text: 'sa_home.kafi_open_account_card.tag_pending_label', color: themeColors.warning100 },
      content: 'sa_home.kafi_open_account_card.content_pending',
      onPress: () => navigate('SavingsKafiOpenAccountResultScreen', { status: 'pending' }),
    },
    success: {
      tag: { text: 'sa_home.kafi_open_account_card.tag_success_label', color: themeColors.positive100 },
      content: 'sa_home.kafi_open_account_card.content_success',
      button: {
        text: 'sa_home.kafi_open_account_card.start_label',
        accessibilityLabel: 'on-press-start',
        onPress: start,
      },
    },
    failed: {
      tag: { text: 'sa_home.kafi_open_account_card.tag_failed_label', color: themeColors.destructive },
      content: 'sa_home.kafi_open_account_card.content_failed',
      button: {
        text: 'sa_home.kafi_open_account_card.contact_customer_label',
        accessibilityLabel: 'on-press-skip',
        variation: 'tertiary',
        onPress: () => startChat(),
      },
    },
    blocked: {
      tag: { text: 'sa_home.kafi_open_account_card.tag_failed_label', color: themeColors.destructive },
      content: 'sa_home.kafi_open_account_card.content_blocked',
      button: {
        text: 'sa_home.kafi_open_account_card.skip_label',
        accessibilityLabel: 'on-press-skip',
        variation: 'tertiary',
        onPress: dismiss,
      },
    },
  };

  const isOver = data?.status === APPROVED || data?.status === BLOCKED;
  // Customers whose account is open have no steps to wait for, and those who save there no place for them.
  const isOpen = !data && account?.status === APPROVED && (total > 0 || state === 'failed');
  return {
    state,
    retry,
    notice,
    /** Customers who may have an account there aren't told of the steps to one. */
    unread: account ? ('steps_unread' as const) : ('account_unread' as const),
    isHidden: !!data?.hasContract || (isDismissed && isOver) || isOpen,
    opening: data && {
      isOffer: !data.status && !Object.values(data.steps).some(isStepDone),
      start: goOn,
      status: states[stageOf(data)],
    },
  };
};
