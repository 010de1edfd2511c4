/*
 * Asks for a code from a text message, submits it once it is complete and shows a refusal either
 * under the boxes or in a popup. Digits come from a hidden field or, on Android, from a keypad on
 * the page; both end up in the state of `useOneTimeCode`. An effect watches that state and starts
 * the submission, which runs through `usePlacing`. Refusals are turned into the customer's words
 * by `readOTPError`, and a new digit takes the old error away.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { WRONG_CODE } from '@/core/graphql';
import { usePlacing } from '@/core/hooks';
import { goBack } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import i18n, { tx, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { BackButton } from '../../atoms/BackButton';
import { Box } from '../../atoms/Box';
import { MessageText } from '../../atoms/MessageText';
import { ScrollView } from '../../atoms/ScrollView';
import { TypingPage } from '../../templates/TypingPage';
import { Keyboard } from '../../templates/Keyboard';
import { CodeBoxes } from '../../wealth/code/CodeBoxes';
import { useOneTimeCode } from '../../wealth/code/useOneTimeCode';
import { WLink } from '../../wealth/controls/WLink';
import { STErrorAlert } from '../dialogs/STErrorAlert';
import { STSafeAreaView } from '../frame/STSafeAreaView';
import { STLoading } from '../STLoading';
import { STText } from '../STText';
import type { STSubmitResult } from './STPinInputTemplate';

/**
 * The code hook, the submitting effect and the boxes share this number; if they differed, the code
 * could be full without being sent.
 */
const LENGTH = 4;

/** "01" stands under the code, the others have a popup. */
export interface STOTPError {
  /**
   * '01' is a wrong code, '03' the lunch break, and '02' everything else, unknown failures
   * included.
   */
  code: '01' | '02' | '03';
  message: string;
  /** What the server has said. */
  responseErrorMessage?: string;
}

export interface STOTPTemplateProps<Result extends STSubmitResult = STSubmitResult> {
  /** Sends a code to the customer's phone; rejects when it can't. */
  onRequestOTP: () => Promise<unknown>;
  /**
   * A rejection counts as a refusal, just like a result with `error`. An answer of undefined
   * counts as success.
   */
  onSubmit: (code: string) => Promise<Result | undefined>;
  onSuccess?: (result: Result | undefined) => void;
  /** The popup was closed. */
  onError?: (error: STOTPError) => void;
  errorAlertTitle: string;
}

/**
 * These must equal the server's message exactly, whereas the keys below are also found inside a
 * longer message.
 */
const KNOWN = [
  'too_many_guesses',
  'account_is_blocked',
  'too_many_transactions',
  'frs_stock_account_not_exists',
  'buying_power_not_matched',
  'invalid_amount_placed',
  'total_amount_lower_than_min',
  'instrument_not_frs_tradable',
  'buying_power_not_enough',
  'quantity_out_of_range',
  'selling_stock_not_available',
  'invalid_sell_quantity',
  'invalid_bidask_type',
  'stock_is_inactive',
  'not_available_lo_time',
  'place_order_being_maintenance',
  'price_out_of_range',
  'invalid_lo_price',
  'order_not_found',
  'only_cancel_queued_order',
  'can_not_cancel_order',
];
const LUNCH = 'cannot_place_order_on_lunch_break';
/**
 * Both are answered with the text of the first, so its place in the list matters.
 */
const NEWCOMER = ['user_must_have_at_least_one_deposit', 'user_must_have_at_least_one_buying_transaction'];

/** What the broker answers to a code, in the customer's words. */
const readOTPError = (message = ''): STOTPError => {
  const words = (key: string) => tx(`stock.order_error.${key}`);
  const known = { responseErrorMessage: message };
  // Goes first, and leaves out the server's message, since this error is shown in place and
  // doesn't reach `onError`.
  if (message.includes(WRONG_CODE)) return { code: '01', message: words('invalid_otp_message') };
  if (message.includes(LUNCH)) return { code: '03', message: words(LUNCH), ...known };
  if (NEWCOMER.some((key) => message.includes(key)))
    return { code: '02', message: words(NEWCOMER[0]!), ...known };
  // A known key also needs a text in the current translations. If either is missing, as for an
  // empty message after a lost connection, the default words are used.
  const key = KNOWN.includes(message) && i18n.exists(`stock.order_error.${message}`) ? message : undefined;
  return { code: '02', message: words(key ?? 'ws_default_error_message'), ...known };
};

const useCode = <Result extends STSubmitResult>(props: STOTPTemplateProps<Result>) => {
  const { onRequestOTP, onSubmit, onSuccess, onError } = props;
  const [error, setError] = useState<STOTPError>();

  // Success is returned as a function instead of being called here, which leaves it to
  // `usePlacing` when `onSuccess` runs.
  const [send, isRunning] = usePlacing(async (typed: string) => {
    // A rejection becomes a refusal without a message, so it ends in the popup with the default
    // words instead of escaping from here.
    const result = await onSubmit(typed).catch((): STSubmitResult => ({ error: true }));
    // Null becomes undefined so that the default of `readOTPError` applies; it would fail on null.
    if (result?.error) return setError(readOTPError(result.message ?? undefined));
    return () => onSuccess?.(result as Result | undefined);
  });
  const entry = useOneTimeCode({
    type: 'phone',
    otpLength: LENGTH,
    onSubmit: send,
    onSendOTP: onRequestOTP,
    readsMessage: true,
    alternateEmailAPI: false,
    enableAutoSendOTP: true,
  });

  const { code } = entry;
  // Gives the effect the latest `submit` without making it a dependency. As a dependency, a new
  // function on a later render could send the same full code again.
  const submit = useEffectEvent(entry.submit);
  // Runs when the code changes: "123" waits, "1234" is submitted. The same four digits go out
  // again only after the code has been something else in between.
  useEffect(() => {
    if (code.length === LENGTH) submit();
  }, [code]);

  // An empty text leaves the error standing, so emptying the field doesn't wipe the message before
  // the customer has read it.
  const take = (typed: string) => {
    if (typed) setError(undefined);
    entry.take(typed);
  };
  // The keypad's counterpart of `take`: deleting keeps the message, a new digit removes it.
  const press = (key: string) => {
    if (key !== 'del') setError(undefined);
    entry.press(key);
  };
  // Wired to the popup alone. The caller is told before the error is cleared.
  const closeError = () => {
    if (error) onError?.(error);
    setError(undefined);
  };
  // `take` and `press` have to come after the spread, because they replace the entry's own
  // versions that don't clear the error.
  return { ...entry, take, press, error, isRunning, closeError };
};

const Delivery = ({ entry }: { entry: ReturnType<typeof useCode> }) => {
  const { t } = useTranslation();
  // While `seconds` runs, the link is disabled and counts along, such as "30s" after its label; at
  // 0 the bare label returns. It is also disabled while a code is on its way, but not after a
  // failed sending once the seconds are over.
  const { delivery, seconds, sendOTP } = entry;
  const label = t('stock.cancel_ws_order.resend_otp_label');
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap={8} marginTop={24}>
      <STText color={delivery === 'not sent' ? themeColors.destructiveText : themeColors.text70}>
        {delivery === 'not sent'
          ? t('stock.order_error.otp_not_sent')
          : t('stock.cancel_ws_order.did_not_receive_the_code_label')}
      </STText>
      <WLink
        label={seconds ? `${label} ${seconds}s` : label}
        accessibilityLabel="resend-otp"
        disabled={seconds > 0 || delivery === 'on its way'}
        onPress={sendOTP}
      />
    </Box>
  );
};

/** The four digits of an SMS that release something at the broker. They are sent as soon as they are there. */
export const STOTPTemplate = <Result extends STSubmitResult>(props: STOTPTemplateProps<Result>) => {
  const { t } = useTranslation();
  const phone = useAppSelector(({ user }) => user?.phone ?? '');
  const entry = useCode(props);
  const { code, error, isRunning, hiddenField, focus, take, press, closeError } = entry;
  // Decides between the two places for an error, so that one message is never shown in both.
  const isInline = error?.code === '01';
  // With the keypad the boxes get no field, so digits arrive through `press`; on other platforms
  // they arrive through `take`.
  const hasKeypad = Platform.OS === 'android';
  return (
    <STSafeAreaView>
      <Box paddingHorizontal={24} paddingTop={12} alignItems="flex-start">
        <BackButton accessibilityLabel="go-back-from-otp" onPress={goBack} />
      </Box>
      <TypingPage>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 24, paddingBottom: 96 }}
        >
          <STText bold size={18} lineHeight={26} textAlign="center">
            {t('stock.cancel_ws_order.title')}
          </STText>
          <STText textAlign="center" marginTop={8} color={themeColors.text70}>
            {t('stock.cancel_ws_order.send_from', { phone })}
          </STText>
          <CodeBoxes
            code={code}
            length={LENGTH}
            onPress={() => focus(0)}
            field={hasKeypad ? undefined : { ref: hiddenField, autoFocus: true, onChangeText: take }}
            testIDScreen="st_otp"
          />
          <MessageText textAlign="center" marginTop={16}>
            {isInline ? error.message : ''}
          </MessageText>
          {hasKeypad && <Keyboard integerOnly onKeyPress={press} />}
          <Delivery entry={entry} />
        </ScrollView>
      </TypingPage>
      <STErrorAlert
        visible={!!error && !isInline}
        title={props.errorAlertTitle}
        message={error?.message}
        onRequestClose={closeError}
      />
      {isRunning && <STLoading />}
    </STSafeAreaView>
  );
};
