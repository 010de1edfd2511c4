import { useEffect, useLayoutEffect, useMemo, useReducer, useRef } from 'react';
import { DIVISIBLE_AMOUNT } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { getSuggestion } from '@/core/utils';
import { useLatest } from '@/core/utils/useLatest';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Collapsible } from '../../templates/Collapsible';
import { Keyboard } from '../../templates/Keyboard';
import { SuggestionRow } from './SuggestionRow';
import { WFooter } from '../controls/WFooter';

export interface TSKeyboardProps {
  /** The whole amount that the screen holds now. */
  value: number;
  /** Nobody has typed the value: the first digit takes its place. */
  isProposed?: boolean;
  onChangeValue: (amount: number) => void;
  onConfirm: () => void;
  confirmButtonLabel?: string;
  disabled?: boolean;
  visibleKeyboard?: boolean;
  /** What the chips offer while nothing is typed; without it there are none. */
  suggestionList?: readonly number[];
  minSuggestion?: number;
  maxSuggestion?: number;
  /** Only whole multiples of it are offered. */
  suggestionStep?: number;
  /** Follows each chip's amount. */
  suggestCurrency?: string;
  onKeyboardShowed?: () => void;
  onKeyboardHidden?: () => void;
  separateLine?: boolean;
  accessibilityLabel?: string;
  testIDScreen?: string;
}

const SLIDE = 200;
const NONE: readonly number[] = [];

const withoutLastDigit = (amount: number) => (Number.isFinite(amount) ? Math.floor(amount / 10) : 0);

/** Keys build on the amount that the screen keeps, and on each other when they come faster than it is drawn. */
const useKeys = ({ value, isProposed = false, onChangeValue }: TSKeyboardProps) => {
  const amount = useRef(value);
  const isReplaced = useRef(isProposed);
  const isClearedByDelete = useRef(true);
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  useLayoutEffect(() => {
    amount.current = value;
    isReplaced.current = isProposed;
  });

  const press = (key: string) => {
    if (key === 'del') {
      amount.current = isClearedByDelete.current ? 0 : withoutLastDigit(amount.current);
      isClearedByDelete.current = false;
    } else {
      // Noughts alone are no amount: they make the proposed one larger.
      amount.current = Number(isReplaced.current && Number(key) ? key : `${amount.current}${key}`);
    }
    isReplaced.current = false;
    onChangeValue(amount.current);
    // A screen that turned the amount down is asked for its own again.
    drawAgain();
  };
  return press;
};

/** Tells the screen when the pad has come or gone. */
const useSlideEvents = (
  isShown: boolean,
  { onKeyboardShowed, onKeyboardHidden }: Partial<TSKeyboardProps>,
) => {
  const events = useLatest({ onKeyboardShowed, onKeyboardHidden });
  useEffect(() => {
    const tell = () => (isShown ? events.current.onKeyboardShowed?.() : events.current.onKeyboardHidden?.());
    const timer = setTimeout(tell, SLIDE);
    return () => clearTimeout(timer);
  }, [isShown, events]);
};

/**
 * The amount pad of money inputs, the last thing on its screen: the button that goes on, suggested amounts, and keys.
 * The screen holds the amount and judges it. Hidden, it leaves the button.
 */
export const TSKeyboard = (props: TSKeyboardProps) => {
  const { value, onChangeValue, onConfirm, confirmButtonLabel, disabled = false } = props;
  const {
    visibleKeyboard = true,
    suggestionList = NONE,
    minSuggestion = 0,
    maxSuggestion = Infinity,
    suggestionStep = DIVISIBLE_AMOUNT,
  } = props;
  const { separateLine = true, accessibilityLabel = '', testIDScreen = '' } = props;
  const { t } = useTranslation();
  const press = useKeys(props);
  useSlideEvents(visibleKeyboard, props);
  const suggestions = useMemo(
    () => getSuggestion(value, suggestionStep, minSuggestion, maxSuggestion, suggestionList),
    [value, suggestionStep, minSuggestion, maxSuggestion, suggestionList],
  );

  return (
    <WFooter
      testID={`${testIDScreen}.keyboard_wrapper.box`}
      separateLine={separateLine}
      backgroundColor={visibleKeyboard ? themeColors.background600 : themeColors.background700}
    >
      <Button
        label={confirmButtonLabel ?? t('common.continue')}
        accessibilityLabel={accessibilityLabel}
        testIDScreen={testIDScreen}
        disabled={disabled}
        onPress={onConfirm}
      />
      <Collapsible
        open={visibleKeyboard}
        duration={SLIDE}
        content={() => (
          <Box paddingTop={suggestionList.length ? 0 : 12}>
            {suggestionList.length ? (
              <SuggestionRow
                suggestions={suggestions}
                onSuggestionPress={onChangeValue}
                currency={props.suggestCurrency}
                height={40}
                label="Số tiền gợi ý"
                testIDScreen={testIDScreen}
              />
            ) : null}
            <Keyboard integerOnly supportThousand onKeyPress={press} testIDScreen={testIDScreen} />
          </Box>
        )}
      />
    </WFooter>
  );
};
