/*
 * Takes a PIN and, at its last digit, checks the market's phase, submits, and then either reports
 * success or shows why it was refused. `usePinEntry` holds the state and the order of these steps,
 * `PinTemplate` draws it, and the two exported templates differ in the service whose error names
 * are used. Refusals pass through `readPinError`, which decides on the wording, on whether the PIN
 * is emptied and on a block that is stored with the user. A lock keeps further input out while an
 * attempt is under way.
 */
import { useRef, useState } from 'react';
import { usePlacing } from '@/core/hooks';
import { useOwnPinLength } from '@/core/session';
import { updateUserInfo, useAppDispatch } from '@/core/state';
import { formatDong, useFRSUserBuyingPower, useOrderPhase, type TradingTime } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { BackButton } from '../../atoms/BackButton';
import { Box } from '../../atoms/Box';
import { WLink } from '../../wealth/controls/WLink';
import { WPinTitle } from '../../wealth/pin/WPinCheck';
import { STErrorAlert } from '../dialogs/STErrorAlert';
import { STMaintenanceAlert } from '../dialogs/STMaintenanceAlert';
import { STSafeAreaView } from '../frame/STSafeAreaView';
import { STInputPinCode } from '../STInputPinCode';
import { STLoading } from '../STLoading';
import { readPinError, type PinService, type Refusal, type STPinError } from './pinErrors';

/** What became of an attempt. The rest is the screen's own. */
export interface STSubmitResult extends Refusal {
  /**
   * Left out or false means success, and so does a result of undefined.
   */
  error?: boolean;
}

export interface STPinInputTemplateProps<Result extends STSubmitResult = STSubmitResult> {
  title?: string;
  /** A text's key, or a text. */
  titleForErrorPopup?: string;
  /** Goes on during a maintenance of orders. */
  byPassMaintenanceMode?: boolean;
  /** The market's phase for which it was confirmed: in another one nothing is sent. */
  tradingTime?: TradingTime;
  /**
   * Takes the place of `onSuccess` when the phase has changed. The entry stays locked then, so the
   * caller has to lead on from here.
   */
  onPhaseChange?: () => void;
  /** An error that the screen has found itself. */
  error?: STPinError;
  onBack: () => void;
  /** Sends what the PIN releases. */
  onSubmit: (pin: string) => Promise<Result | undefined>;
  onSuccess?: (result: Result | undefined) => unknown;
  /** The popup was closed; it has told of this key. */
  onTryAgainPress?: (key?: string) => void;
  handleForgetPin: () => void;
}

interface TemplateProps<Result extends STSubmitResult> extends STPinInputTemplateProps<Result> {
  service: PinService;
}

const usePinEntry = <Result extends STSubmitResult>(props: TemplateProps<Result>) => {
  const { service, byPassMaintenanceMode, tradingTime, onPhaseChange, onSubmit, onSuccess, onTryAgainPress } =
    props;
  const dispatch = useAppDispatch();
  const length = useOwnPinLength();
  const { askPhase, maintenanceAlert } = useOrderPhase();
  const { getUserBuyingPower } = useFRSUserBuyingPower();
  const [pin, setPin] = useState('');
  // Starts with the caller's error, so a popup can be open from the first render.
  const [error, setError] = useState(props.error);
  /** From the last digit until it is refused: what was released once is not released again. */
  const isTaken = useRef(false);

  // Remembers the last error from outside, so that a new one is taken over once, during render.
  // They are compared by identity: a parent that builds a new object at each render would reopen a
  // popup just closed. Taking the error back outside doesn't clear the one shown.
  const [given, setGiven] = useState(props.error);
  if (props.error !== given) {
    setGiven(props.error);
    if (props.error) setError(props.error);
  }

  // Handed over as a function, so the balance is fetched only for a refusal that mentions it. A
  // balance of 0 is formatted like any other; "--" stands for one that is missing.
  const askBuyingPower = async () => {
    const { data } = await getUserBuyingPower();
    const money = data?.get_frs_stock_account?.cash_holdings?.buying_power;
    return typeof money === 'number' ? formatDong(money) : '--';
  };

  const refuse = async (refusal: Refusal) => {
    const found = await readPinError(service, refusal, askBuyingPower);
    if (found.blockedUntil) dispatch(updateUserInfo({ pin_unblock_at: found.blockedUntil }));
    // Without `clearsPin` the digits stay behind the popup until `closeError` empties them.
    if (found.clearsPin) setPin('');
    setError(found);
  };

  const [start, isRunning] = usePlacing(async (typed: string) => {
    // A ref takes effect at once, whereas state would wait for the next render and let a second
    // change through.
    isTaken.current = true;
    try {
      // Bypassing skips the question altogether, so `tradingTime` isn't compared either.
      const now = byPassMaintenanceMode ? undefined : await askPhase();
      // During a hold nothing is submitted: the PIN is emptied and the lock released below for
      // another try.
      if (now?.isHeld) {
        setPin('');
      } else {
        // Stops only when both phases are known and differ; if the present one isn't known, the
        // attempt goes on.
        if (tradingTime && now?.isKnown && now.tradingTime !== tradingTime) return onPhaseChange;
        const result = await onSubmit(typed);
        // Returning here leaves the lock closed, so digits typed after a success can't submit
        // again.
        if (!result?.error) return () => onSuccess?.(result);
        await refuse(result);
      }
      isTaken.current = false;
    } catch {
      isTaken.current = false;
      // An empty refusal gives the general words in a popup. It never asks for the balance, so a
      // failed balance request that led here isn't repeated.
      await refuse({});
    }
  });

  // Input during an attempt is dropped, not queued. An empty text doesn't remove the error, so the
  // message about a wrong PIN outlasts the emptying of the field.
  const change = (typed: string) => {
    if (isTaken.current) return;
    if (typed) setError(undefined);
    setPin(typed);
    // Starts at exactly the own length: with 6 digits, the fifth does nothing and the sixth
    // submits. Nothing waits for it, as `start` handles its failures itself.
    if (typed.length === length) void start(typed);
  };

  const closeError = () => {
    // Must come before the error is cleared. The key is undefined for a blocked PIN, which carries
    // no `originalMessage`.
    onTryAgainPress?.(error?.originalMessage);
    setError(undefined);
    setPin('');
  };
  return { pin, error, isRunning, change, closeError, maintenanceAlert };
};

/** The pad keeps clear of the phone's lower edge itself. */
const EDGES = ['top', 'left', 'right'] as const;

const PinTemplate = <Result extends STSubmitResult>(props: TemplateProps<Result>) => {
  const { title, titleForErrorPopup = 'stock.st_order_not_matched_label', onBack, handleForgetPin } = props;
  const { t, tx } = useTranslation();
  const { pin, error, isRunning, change, closeError, maintenanceAlert } = usePinEntry(props);
  // CODE_1 goes under the PIN and must not open the popup as well.
  const isInline = error?.code === 'CODE_1';
  return (
    <STSafeAreaView edges={EDGES}>
      <Box paddingHorizontal={24} paddingTop={12} alignItems="flex-start">
        <BackButton accessibilityLabel="go-back-from-pin" onPress={onBack} />
      </Box>
      <STInputPinCode
        value={pin}
        errorMessage={isInline ? error.message : undefined}
        onChangeCode={change}
        header={<WPinTitle>{title ?? t('stock.st_input_pin_label')}</WPinTitle>}
        footer={
          <Box height={48} alignItems="center">
            <WLink
              label={t('stock.st_forgot_pin_label')}
              accessibilityLabel="forget-pin"
              onPress={handleForgetPin}
            />
          </Box>
        }
      />
      <STErrorAlert
        visible={!!error && !isInline}
        title={tx(titleForErrorPopup)}
        message={error?.message}
        onRequestClose={closeError}
      />
      <STMaintenanceAlert {...maintenanceAlert} />
      {isRunning && <STLoading />}
    </STSafeAreaView>
  );
};

/** The PIN that releases something at the older service of the own account. */
export const STPinInputTemplate = <Result extends STSubmitResult>(props: STPinInputTemplateProps<Result>) => (
  <PinTemplate {...props} service="transactions" />
);

/** The PIN that releases something at the order service. */
export const STPinInputTemplateForOrderMS = <Result extends STSubmitResult>(
  props: Omit<STPinInputTemplateProps<Result>, 'error'>,
) => <PinTemplate {...props} service="orders" />;
