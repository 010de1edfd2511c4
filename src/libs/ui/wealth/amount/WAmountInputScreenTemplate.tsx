import { useMemo, useState, type ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { NavigationBar } from '../../molecules/NavigationBar';
import { Collapsible } from '../../templates/Collapsible';
import { Keyboard } from '../../templates/Keyboard';
import { AmountForm } from './AmountForm';
import { SuggestionRow } from './SuggestionRow';
import { suggestAmounts, type SuggestionRules } from './suggestions';
import { WFooter } from '../controls/WFooter';

export interface WAmountInputScreenTemplateProps extends SuggestionRules {
  title?: string;
  /** As it is shown: "1,500,000", or empty while nothing is entered. */
  amount: string;
  inputLabel?: string;
  inputPlaceholder?: string;
  error?: string;
  submitDisabled?: boolean;
  onSubmitPress?: () => void;
  submitButtonLabel?: string;
  /** What the events call the button, and the field. */
  submitId?: string;
  fieldLabel?: string;
  onSuggestionPress?: (amount: number) => void;
  /** Told of every key at once: "0" to "9", "000" or ".", "del". */
  onKeyPress?: (key: string) => void;
  onUsingMaxAmount?: () => void;
  showInputMax?: boolean;
  aboveInput?: ReactNode;
  belowInput?: ReactNode;
  integerOnly?: boolean;
  /** There is nothing to type: the keypad stays away. */
  isFixed?: boolean;
  testIDScreen?: string;
}

const useSuggestions = (props: WAmountInputScreenTemplateProps) => {
  const { amount, showSuggestions, initialSuggestions } = props;
  const { suggestionMin, suggestionMax, suggestionDivisible } = props;
  return useMemo(
    () =>
      suggestAmounts(amount, {
        showSuggestions,
        initialSuggestions,
        suggestionMin,
        suggestionMax,
        suggestionDivisible,
      }),
    [amount, showSuggestions, initialSuggestions, suggestionMin, suggestionMax, suggestionDivisible],
  );
};

/**
 * The body of every screen that asks for an amount. The screen holds the amount and judges it; this shows what it is
 * given and reports keys and presses.
 */
export const WAmountInputScreenTemplate = (props: WAmountInputScreenTemplateProps) => {
  const { title, amount, integerOnly = true, isFixed, testIDScreen = '' } = props;
  const { t } = useTranslation();
  const [isWanted, setIsWanted] = useState(true);
  const isKeypadOpen = isWanted && !isFixed;
  const suggestions = useSuggestions(props);

  return (
    <Box
      flex={1}
      backgroundColor={themeColors.background700}
      testID={`${testIDScreen}.screen_wrapper.safe_area_view`}
    >
      <NavigationBar title={title} testIDScreen={testIDScreen} />
      <AmountForm
        amount={amount}
        inputLabel={props.inputLabel}
        label={props.fieldLabel}
        inputPlaceholder={props.inputPlaceholder}
        error={props.error}
        showInputMax={props.showInputMax}
        onUsingMaxAmount={props.onUsingMaxAmount}
        isKeypadOpen={isKeypadOpen}
        onKeypadChange={isFixed ? undefined : setIsWanted}
        aboveInput={props.aboveInput}
        belowInput={props.belowInput}
        testIDScreen={testIDScreen}
      />
      <WFooter
        testID={`${testIDScreen}.keyboard_wrapper.box`}
        separateLine
        backgroundColor={isKeypadOpen ? themeColors.background600 : themeColors.background700}
      >
        <Button
          label={props.submitButtonLabel ?? t('common.continue')}
          accessibilityLabel={props.submitId ?? 'continue'}
          testIDScreen={testIDScreen}
          disabled={props.submitDisabled}
          onPress={props.onSubmitPress}
        />
        <Collapsible
          open={isKeypadOpen}
          accessibilityLabel="suggestion_amount"
          testIDScreen={testIDScreen}
          content={() => (
            <>
              {/* Round amounts are offered of money only. Their row waits for what is still being loaded. */}
              {integerOnly ? (
                <SuggestionRow
                  suggestions={suggestions}
                  onSuggestionPress={props.onSuggestionPress}
                  testIDScreen={testIDScreen}
                />
              ) : (
                <Box height={12} />
              )}
              <Keyboard
                integerOnly={integerOnly}
                supportThousand={integerOnly}
                onKeyPress={(key) => props.onKeyPress?.(key)}
                testIDScreen={testIDScreen}
              />
            </>
          )}
        />
      </WFooter>
    </Box>
  );
};
