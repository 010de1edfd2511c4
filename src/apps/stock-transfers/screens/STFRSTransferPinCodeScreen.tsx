/*
 * Checks the PIN and starts the conversion of cash or shares with it. `usePinCheck` passes a
 * correct PIN to `convert`, which adds the sub-account and the amount from the store and the stock
 * code from the route. The answer then decides the way on: a result screen, the home screen, a
 * toast on this screen, or `UnclearMove` when it isn't known what became of the request. The
 * earlier steps must have filled the store before this screen opens.
 */
import { useState } from 'react';
import { usePlacing } from '@/core/hooks';
import { goBack, navigate, popTo, replaceSteps, useRouteParams } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { setDisableStockMonoFeature } from '@/core/state/slices/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showError } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  CloseButton,
  Loading,
  NavigationBar,
  textOfOrderError,
  usePinCheck,
  WPinCheck,
} from '@/libs/ui';
import { startConversion } from '../api/conversions';
import { UnclearMove } from '../components/UnclearMove';
import { CONVERSION_STEPS } from '../logic/steps';

const ID = 'verify_pin_screen';

/** Starts the conversion once its PIN is right. */
const useConversion = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  // Without parameters this is a cash move, for which no `code` is needed.
  const { flow = 'buyPower', code = '' } = useRouteParams('STFRSTransferPinCodeScreen');
  const account = useAppSelector(({ stock }) => stock.subAccountToTransfer);
  const cash = useAppSelector(({ stock }) => stock.totalTransferAmount);
  const [isUnclear, setIsUnclear] = useState(false);
  const isStock = flow === 'stock';

  // Ends the whole flow. A customer who isn't on the whitelist gets the conversion switched off in
  // the store, with no error event; any other message is logged with the kind of move. Both cases
  // show the same general text, not the server's message.
  const giveUp = (message?: string | null) => {
    if (message === 'user_is_not_in_whitelist')
      dispatch(setDisableStockMonoFeature({ disableFRSConversion: true }));
    else logEvent('frs_convert_error', { error: message ?? '', type: isStock ? 'stock' : 'cash' });
    popTo('HomeScreen');
    showError(t('common.error'));
  };

  const showResult = (id: string) => {
    if (isStock) {
      if (id) replaceSteps(CONVERSION_STEPS, 'STTransferStockProcessScreen', { id, code });
      return;
    }
    // For cash the id alone decides: with an id the result screen shows success, without one it
    // shows failure.
    const variant = id ? 'success' : 'failure';
    replaceSteps(CONVERSION_STEPS, 'STTransferBuyPowerResultScreen', { transactionId: id, variant });
  };

  // The outcomes are tested from the least certain to the most certain. The last one is returned
  // as a function, which leaves it to `usePlacing` to run the navigation.
  const [convert, isSending] = usePlacing(async (pin_code: string) => {
    const {
      done,
      error,
      message,
      isCallRefused,
      isUnclear: isLost,
    } = await startConversion(
      {
        pin_code,
        partner_sub_account_code: account?.sub_account_no ?? '',
        instrument: isStock ? code : undefined,
      },
      cash,
    );
    // Comes first because the move may have gone through, so neither success nor failure may be
    // claimed.
    if (isLost) return setIsUnclear(true);
    // A refused call leaves the customer on this screen with the reason in a toast.
    if (isCallRefused) return showError(textOfOrderError(message ?? ''));
    return () => (error ? giveUp(message) : showResult(done ?? ''));
  });
  const check = usePinCheck({ onCorrect: convert });
  return { check, isSending, isUnclear };
};

/** The PIN moves cash or shares to the partner. */
export const STFRSTransferPinCodeScreen = () => {
  const { check, isSending, isUnclear } = useConversion();
  // Replaces the PIN entry altogether, so the same move can't be sent again from here.
  if (isUnclear) return <UnclearMove steps={CONVERSION_STEPS} />;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        left={null}
        right={<CloseButton accessibilityLabel="close" onPress={goBack} />}
        shadow={false}
        testIDScreen={ID}
      />
      <WPinCheck
        check={check}
        onForgotten={() => navigate('ForgotPinCodeScreen', { fromScreen: 'STFRSTransferPinCodeScreen' })}
        testIDScreen={ID}
      />
      <Loading loading={isSending} testIDScreen={ID} />
    </Box>
  );
};
