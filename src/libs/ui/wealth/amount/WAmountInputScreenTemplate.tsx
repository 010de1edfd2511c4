import { useMemo, useState, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { ScrollView } from '../../atoms/ScrollView';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { NavigationBar } from '../../molecules/NavigationBar';
import { Collapsible } from '../../templates/Collapsible';
import { Keyboard } from '../../templates/Keyboard';
import { AmountField } from './AmountField';
import { SuggestionRow } from './SuggestionRow';
import { suggestAmounts, type SuggestionRules } from './suggestions';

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
  onSuggestionPress?: (amount: number) => void;
  /** Told of every key at once: "0" to "9", "000" or ".", "del". */
  onKeyPress?: (key: string) => void;
  onUsingMaxAmount?: () => void;
  showInputMax?: boolean;
  aboveInput?: ReactNode;
  belowInput?: ReactNode;
  integerOnly?: boolean;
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
  const {
    title,
    amount,
    inputLabel,
    error,
    aboveInput,
    belowInput,
    integerOnly = true,
    testIDScreen = '',
  } = props;
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [isKeypadOpen, setIsKeypadOpen] = useState(true);
  const suggestions = useSuggestions(props);

  const handleInputPress = () => setIsKeypadOpen(true);
  const handleOutsideKeyboardPress = () => setIsKeypadOpen(false);

  return (
    <Box
      flex={1}
      backgroundColor={themeColors.background700}
      testID={`${testIDScreen}.screen_wrapper.safe_area_view`}
    >
      <NavigationBar title={title} testIDScreen={testIDScreen} />
      <ScrollView
        testID={`${testIDScreen}.container.scroll_view`}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <TouchArea
          isWithoutFeedback
          accessibilityRole="none"
          enableTracking={false}
          flexGrow={1}
          padding={SCREEN_PADDING_HORIZONTAL}
          onPress={handleOutsideKeyboardPress}
        >
          {aboveInput}
          {inputLabel ? (
            <Text marginBottom={8} testID={`${testIDScreen}.input_label.text`}>
              {inputLabel}
            </Text>
          ) : null}
          <AmountField
            amount={amount}
            inputPlaceholder={props.inputPlaceholder}
            error={error}
            showInputMax={props.showInputMax}
            onUsingMaxAmount={props.onUsingMaxAmount}
            isKeypadOpen={isKeypadOpen}
            handleInputPress={handleInputPress}
            testIDScreen={testIDScreen}
          />
          {error ? (
            <Text marginTop={8} color={themeColors.destructive} testID={`${testIDScreen}.input_error.text`}>
              {error}
            </Text>
          ) : null}
          {belowInput}
        </TouchArea>
      </ScrollView>
      <Box
        testID={`${testIDScreen}.keyboard_wrapper.box`}
        borderTopWidth={1}
        borderTopColor={themeColors.breakLine}
        backgroundColor={isKeypadOpen ? themeColors.background600 : themeColors.background700}
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        paddingTop={12}
        paddingBottom={bottom + 12}
      >
        <Button
          label={props.submitButtonLabel ?? t('common.continue')}
          accessibilityLabel="continue"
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
              <SuggestionRow
                suggestions={suggestions}
                onSuggestionPress={props.onSuggestionPress}
                testIDScreen={testIDScreen}
              />
              <Keyboard
                integerOnly={integerOnly}
                supportThousand={integerOnly}
                onKeyPress={(key) => props.onKeyPress?.(key)}
                testIDScreen={testIDScreen}
              />
            </>
          )}
        />
      </Box>
    </Box>
  );
};
