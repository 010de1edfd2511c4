import { memo, useCallback } from 'react';
import { Dimensions } from 'react-native';
import { useDrawnLater } from '@/core/hooks';
import { themeColors } from '@/core/theme';
import { formatNumber, useLatest } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { ScrollView } from '../../atoms/ScrollView';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { useIsLow } from '../../sizing';

const GAP = 4;
const FITTING = 3;
/** So many chips and their gaps fill the width between the screen's paddings. */
const CHIP_WIDTH =
  (Dimensions.get('window').width - 2 * SCREEN_PADDING_HORIZONTAL - (FITTING - 1) * GAP) / FITTING;
/** When there are more, the row slides, and shows a part of the next one. */
const SLIDING_CHIP_WIDTH = CHIP_WIDTH * 0.88;

interface SuggestionRowProps {
  suggestions: readonly number[];
  onSuggestionPress?: (amount: number) => void;
  /** Follows each amount. */
  currency?: string;
  /** Writes an amount in another form. */
  format?: (amount: number, index: number) => string;
  height?: number;
  /** Names the chips in the taps' events. */
  label?: string;
  /** The same, one by one. */
  chipId?: (amount: number) => string;
  testIDScreen?: string;
}

const Chips = memo((props: SuggestionRowProps) => {
  const {
    suggestions,
    onSuggestionPress,
    currency = '',
    format = (amount) => formatNumber(amount) + currency,
    height = 36,
    label,
    chipId,
    testIDScreen = '',
  } = props;
  const isLow = useIsLow();
  const slides = suggestions.length > FITTING;
  const chips = suggestions.map((amount, position) => (
    <TouchArea
      key={position}
      testID={chipId?.(amount) ?? `${testIDScreen}.suggest_amount.touch_area`}
      width={slides ? SLIDING_CHIP_WIDTH : CHIP_WIDTH}
      flexShrink={slides ? 0 : 1}
      height={height}
      paddingHorizontal={4}
      borderRadius={height / 2}
      borderWidth={1}
      borderColor={themeColors.suggestionItemBorderColor}
      backgroundColor={themeColors.primary10}
      alignItems="center"
      justifyContent="center"
      label={label}
      extraLogParams={{ amount: String(amount) }}
      onPress={() => onSuggestionPress?.(amount)}
    >
      <Text
        bold
        numberOfLines={1}
        adjustsFontSizeToFit
        color={themeColors.primary100}
        testID={`${testIDScreen}.suggest_amount.text`}
      >
        {format(amount, position)}
      </Text>
    </TouchArea>
  ));
  return (
    <Box
      testID={`${testIDScreen}.suggest_wrapper.box`}
      flexDirection="row"
      minHeight={height}
      marginVertical={isLow ? 8 : 12}
      style={{ gap: GAP }}
    >
      {slides ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={{ marginHorizontal: -SCREEN_PADDING_HORIZONTAL }}
          contentContainerStyle={{ gap: GAP, paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
        >
          {chips}
        </ScrollView>
      ) : (
        chips
      )}
    </Box>
  );
});

/** The amount that is typed is drawn first; what is suggested for it follows. */
export const SuggestionRow = ({ suggestions, onSuggestionPress, ...others }: SuggestionRowProps) => {
  const latest = useLatest(onSuggestionPress);
  const press = useCallback((amount: number) => latest.current?.(amount), [latest]);
  return <Chips {...others} suggestions={useDrawnLater(suggestions)} onSuggestionPress={press} />;
};
