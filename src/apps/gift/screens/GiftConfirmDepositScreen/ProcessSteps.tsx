import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, Text } from '@/libs/ui';

const FADED = '#FFFFFF66';
const NONE = 'transparent';

const STEPS = [
  { label: 'gift_confirm_deposit.step_create', variant: 'checked', left: NONE, right: 'white' },
  { label: 'gift_confirm_deposit.step_buy', variant: 'normal', left: 'white', right: FADED },
  { label: 'gift_confirm_deposit.step_send', variant: 'disabled', left: FADED, right: NONE },
] as const;

const CIRCLE = 24;

/** Where the sender stands: the gift is created, and now it is bought. */
export const ProcessSteps = () => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row">
      {STEPS.map(({ label, variant, left, right }) => (
        <Box key={label} flex={1} alignItems="center">
          <Box flexDirection="row" alignItems="center" alignSelf="stretch">
            <Box flex={1} height={2} backgroundColor={left} />
            <Center
              width={CIRCLE}
              height={CIRCLE}
              borderRadius={CIRCLE / 2}
              backgroundColor={variant === 'disabled' ? FADED : themeColors.white}
            >
              {variant === 'checked' ? (
                <CheckIcon size={14} weight="bold" color={themeColors.iconInSecondaryWhite} />
              ) : null}
            </Center>
            <Box flex={1} height={2} backgroundColor={right} />
          </Box>
          <Text
            bold
            size={12}
            lineHeight={18}
            marginTop={6}
            color={variant === 'disabled' ? FADED : themeColors.white}
          >
            {t(label)}
          </Text>
        </Box>
      ))}
    </Box>
  );
};
