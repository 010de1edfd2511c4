import { t } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { shadowSmall } from '../../constants/layout';
import { Center } from '../../molecules/Center';

interface CodeBoxesProps {
  code: string;
  length: number;
  onPress: () => void;
  testIDScreen: string;
}

/** One box a digit; the next one to fill stands out. */
export const CodeBoxes = ({ code, length, onPress, testIDScreen }: CodeBoxesProps) => (
  // The fixed label keeps the digits out of the logged tap.
  <TouchArea
    accessibilityLabel="otp-input"
    label="otp-input"
    spokenLabel={t('otp_layout.input_otp')}
    isWithoutFeedback
    onPress={onPress}
  >
    <Box flexDirection="row" justifyContent="center" marginTop={32} style={{ gap: 8 }}>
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
