import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { convertTextToNumber, formatAmount, generateAutoSuggestion } from '@/core/stock/numbers';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { MessageText } from '../atoms/MessageText';
import { useAnnouncedEntry } from '../atoms/useAnnounced';
import { verticalScale } from '../sizing';
import { convertText2Number, textAfterKey } from './numberText';
import { STKeyboard } from './STKeyboard';
import { STSuggestionInput } from './STSuggestionInput';
import { STText } from './STText';

const NOTHING = '0';
const STILL_NOTHING = [NOTHING, '0.', '0.0'];

export interface STInputNumberWithKeyboardProps {
  /** Offered each new text; true takes it. The screen says by `error` why it doesn't. */
  onChangeText: (text: string, isFromSuggestion: boolean) => boolean;
  /** The chips while nothing is typed, or always without both limits. */
  suggestionData?: readonly number[];
  formatSuggestionData?: (value: number, index: number) => string | undefined;
  /** A function where it follows what is typed. */
  unit?: string | ((typed: string) => string);
  error?: string;
  onlyInteger?: boolean;
  maxDecimalDigit?: number;
  /** The limits of what the chips offer. */
  minValue?: number;
  maxValue?: number;
  /** Each time it ends, the entry begins anew. */
  focused?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const NONE: readonly number[] = [];

/** The text that shows, and what offers the screen another. Keys that come faster than it is drawn build on each other. */
const useEntry = ({ onChangeText }: STInputNumberWithKeyboardProps) => {
  const [shown, setShown] = useState(NOTHING);
  const text = useRef(NOTHING);
  const isTurnedDown = useRef(false);

  const begin = useEffectEvent(() => onChangeText(NOTHING, false));
  useEffect(() => void begin(), []);

  const offer = (next: string, isFromSuggestion: boolean) => {
    if (next === text.current && !isTurnedDown.current) return;
    isTurnedDown.current = !onChangeText(next, isFromSuggestion);
    if (isTurnedDown.current) return;
    text.current = next;
    setShown(next);
  };
  return { shown, text, offer };
};

const Entry = (props: STInputNumberWithKeyboardProps) => {
  const { suggestionData = NONE, formatSuggestionData, unit: unitOf = 'đ', error } = props;
  const { onlyInteger, maxDecimalDigit = 2, minValue, maxValue, containerStyle } = props;
  const { shown, text, offer } = useEntry(props);
  const unit = typeof unitOf === 'string' ? unitOf : unitOf(shown);
  const value = onlyInteger ? convertTextToNumber(shown) : convertText2Number(shown);
  const suggestions =
    STILL_NOTHING.includes(shown) || !minValue || !maxValue
      ? suggestionData
      : generateAutoSuggestion(value, minValue, maxValue);

  useAnnouncedEntry(shown === NOTHING ? '' : `${shown} ${unit}`);
  return (
    <Box flex={1} justifyContent="center" style={containerStyle}>
      <Box flex={1} justifyContent="center">
        <STText
          semiBold
          size={verticalScale(40)}
          lineHeight={verticalScale(56)}
          textAlign="center"
          numberOfLines={1}
          adjustsFontSizeToFit
          color={shown === NOTHING ? themeColors.text100 : themeColors.primary100}
        >
          {`${shown} ${unit}`}
        </STText>
        {/* Room for a line, so that nothing moves when a message comes. */}
        <Box minHeight={verticalScale(20)}>
          <MessageText size={verticalScale(12)} lineHeight={verticalScale(18)} textAlign="center">
            {error}
          </MessageText>
        </Box>
      </Box>
      <STSuggestionInput
        data={suggestions}
        formatData={formatSuggestionData}
        onPress={(suggestion) => offer(formatAmount(suggestion), true)}
      />
      <STKeyboard
        hideSpecialKey
        onKeyPressed={(key) => offer(textAfterKey(key, text.current, onlyInteger, maxDecimalDigit), false)}
      />
    </Box>
  );
};

/** A large amount with its keypad and chips. */
export const STInputNumberWithKeyboard = (props: STInputNumberWithKeyboardProps) => {
  const { focused } = props;
  const [entry, setEntry] = useState({ number: 0, focused });
  if (entry.focused !== focused) setEntry({ number: entry.number + (focused ? 0 : 1), focused });
  return <Entry key={entry.number} {...props} />;
};
