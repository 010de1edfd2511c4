import { XIcon } from 'phosphor-react-native/src/icons/X';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { AnimatedTextCursor } from '../../atoms/AnimatedTextCursor';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { useAnnouncedEntry } from '../../atoms/useAnnounced';
import { Center } from '../../molecules/Center';

export interface AmountFieldProps {
  amount: string;
  inputPlaceholder?: string;
  error?: string;
  showInputMax?: boolean;
  onUsingMaxAmount?: () => void;
  isKeypadOpen: boolean;
  /** Without it the amount is given, and can't be changed. */
  handleInputPress?: () => void;
  /** What the amount is. */
  name?: string;
  /** Names the field in the tap's event. */
  label?: string;
  testIDScreen: string;
}

const Cursor = () => <AnimatedTextCursor width={2} height={24} />;

const MaxLink = ({ onPress, testIDScreen }: { onPress?: () => void; testIDScreen: string }) => {
  const { t } = useTranslation();
  return (
    <TouchArea testID={`${testIDScreen}.input_wrapper.using_max_touchable`} onPress={onPress}>
      <Text semiBold color={themeColors.primary100}>
        {t('saving_input_screen.input_max_amount')}
      </Text>
    </TouchArea>
  );
};

const ErrorMark = ({ testIDScreen }: { testIDScreen: string }) => (
  <Center
    testID={`${testIDScreen}.input_delete_icon.box`}
    width={20}
    height={20}
    borderRadius={10}
    marginLeft={8}
    backgroundColor={themeColors.destructive}
  >
    <XIcon size={12} weight="bold" color={themeColors.white} />
  </Center>
);

/** Shows the amount that the keypad below types; the phone's own keyboard never opens. */
export const AmountField = ({
  amount,
  inputPlaceholder,
  error,
  showInputMax,
  onUsingMaxAmount,
  isKeypadOpen,
  handleInputPress,
  name: ownName,
  label = 'amount',
  testIDScreen,
}: AmountFieldProps) => {
  const { t } = useTranslation();
  const name = ownName ?? t('common.amount');
  useAnnouncedEntry(isKeypadOpen ? amount : undefined);
  const offersMax = showInputMax && isKeypadOpen && !amount;
  return (
    <TouchArea
      testID={`${testIDScreen}.input_wrapper.box`}
      label={label}
      isWithoutFeedback
      spokenLabel={name}
      ownButton={offersMax ? `${name} ${inputPlaceholder ?? ''}` : undefined}
      isOpen={handleInputPress && isKeypadOpen}
      disabled={!handleInputPress}
      onPress={handleInputPress}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        height={56}
        paddingHorizontal={16}
        borderWidth={1}
        borderRadius={8}
        borderColor={isKeypadOpen ? themeColors.primary100 : themeColors.inputBorder}
        backgroundColor={handleInputPress ? themeColors.inputBackground : themeColors.background600}
      >
        <Box flex={1} flexDirection="row" alignItems="center" gap={2}>
          {isKeypadOpen && !amount ? <Cursor /> : null}
          <Text
            bold={!!amount}
            size={amount ? 20 : 14}
            lineHeight={28}
            numberOfLines={1}
            adjustsFontSizeToFit
            flexShrink={1}
            marginLeft={amount ? 0 : 4}
            color={amount ? themeColors.inputText : themeColors.text40}
            testID={`${testIDScreen}.input_value.text`}
          >
            {amount || inputPlaceholder}
          </Text>
          {isKeypadOpen && amount ? <Cursor /> : null}
        </Box>
        {offersMax ? <MaxLink onPress={onUsingMaxAmount} testIDScreen={testIDScreen} /> : null}
        {error ? <ErrorMark testIDScreen={testIDScreen} /> : null}
      </Box>
    </TouchArea>
  );
};
