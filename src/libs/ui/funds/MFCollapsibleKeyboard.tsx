import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Button } from '../atoms/Button';
import { Collapsible } from '../templates/Collapsible';
import { Keyboard } from '../templates/Keyboard';
import { SuggestionRow } from '../wealth/amount/SuggestionRow';
import { WFooter } from '../wealth/controls/WFooter';

export interface MFCollapsibleKeyboardProps {
  expanded: boolean;
  keyboardDisabled?: boolean;
  /** Amounts to choose from; without them there is no row of chips. */
  suggestions?: readonly number[];
  integerOnly?: boolean;
  submitButtonLabel?: string;
  submitDisabled?: boolean;
  onSubmitPress: () => void;
  onSuggestionPress?: (amount: number) => void;
  /** Called with "0" to "9", "." or "del". */
  onKeyPress: (key: string) => void;
  testIDScreen?: string;
}

/** The bottom of an order's input: the button that goes on, and the keypad that slides away. */
export const MFCollapsibleKeyboard = ({
  expanded,
  keyboardDisabled,
  suggestions,
  integerOnly,
  submitButtonLabel,
  submitDisabled,
  onSubmitPress,
  onSuggestionPress,
  onKeyPress,
  testIDScreen = '',
}: MFCollapsibleKeyboardProps) => {
  const { t } = useTranslation();
  return (
    <WFooter separateLine backgroundColor={expanded ? themeColors.background600 : themeColors.background700}>
      <Button
        label={submitButtonLabel ?? t('common.continue')}
        accessibilityLabel="continue"
        testIDScreen={testIDScreen}
        disabled={submitDisabled}
        onPress={onSubmitPress}
      />
      <Collapsible
        open={expanded}
        disabled={keyboardDisabled}
        testIDScreen={testIDScreen}
        content={() => (
          <>
            {suggestions ? (
              <SuggestionRow
                suggestions={suggestions}
                onSuggestionPress={onSuggestionPress}
                testIDScreen={testIDScreen}
              />
            ) : (
              <Box height={12} />
            )}
            <Keyboard integerOnly={integerOnly} onKeyPress={onKeyPress} testIDScreen={testIDScreen} />
          </>
        )}
      />
    </WFooter>
  );
};
