import type { ComponentProps } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { t } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { CLEAR, shadowSmall, withoutOutline } from '../../constants/layout';
import { Center } from '../../molecules/Center';
import { TypedDigits } from '../pin/TypedDigits';

interface CodeBoxesProps {
  code: string;
  length: number;
  onPress: () => void;
  /** The field behind the boxes, which the phone's keyboard types into; without it the screen has a keypad. */
  field?: Pick<ComponentProps<typeof TextInput>, 'autoFocus' | 'onChangeText' | 'ref'>;
  testIDScreen: string;
}

/** One box a digit; the next one to fill stands out. */
export const CodeBoxes = (props: CodeBoxesProps) => (
  <Box marginTop={32}>
    {props.field ? (
      <TextInput
        {...props.field}
        {...generateTestProps(`${props.testIDScreen}.otp.text_input`, t('otp_layout.input_otp'))}
        caretHidden
        style={[StyleSheet.absoluteFill, behind, withoutOutline]}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        value={props.code}
      />
    ) : (
      <TypedDigits typed={props.code.length} length={props.length} />
    )}
    <Boxes {...props} />
  </Box>
);

const behind = { padding: 0, borderWidth: 0, opacity: CLEAR };

const Boxes = ({ code, length, onPress, testIDScreen }: CodeBoxesProps) => (
  // The fixed label keeps the digits out of the logged tap.
  <TouchArea
    accessibilityLabel="otp-input"
    label="otp-input"
    accessibilityRole="none"
    isWithoutFeedback
    onPress={onPress}
  >
    <Box aria-hidden flexDirection="row" justifyContent="center" style={{ gap: 8 }}>
      {Array.from({ length }, (_, index) => {
        const isNext = index === code.length;
        return (
          <Center
            key={index}
            testID={`${testIDScreen}.otp_digit.box`}
            width={40}
            height={48}
            borderRadius={8}
            borderWidth={1}
            borderColor={isNext ? themeColors.primary100 : themeColors.mono10}
            backgroundColor={themeColors.inputBackground}
            {...(isNext && shadowSmall)}
          >
            <Text bold size={20} lineHeight={28} color={themeColors.inputText}>
              {code[index]}
            </Text>
          </Center>
        );
      })}
    </Box>
  </TouchArea>
);
