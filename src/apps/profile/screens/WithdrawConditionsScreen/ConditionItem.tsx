import { BankIcon } from 'phosphor-react-native/src/icons/Bank';
import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { IdentificationCardIcon } from 'phosphor-react-native/src/icons/IdentificationCard';
import { NotePencilIcon } from 'phosphor-react-native/src/icons/NotePencil';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { Box, Button, Center, Text, Unseen, WLink } from '@/libs/ui';

type ConditionWarning = 'kyc-pending' | 'unsupported-bank' | 'bank-not-verified';

export interface ConditionItemProps {
  onPress: () => void;
  variation: 'kyc' | 'bank' | 'contract';
  isDisabled?: boolean;
  isDone?: boolean;
  isHalfDone?: boolean;
  /** A change of what is there, in place of an update. */
  alternateBtn?: boolean;
  warningVariation?: ConditionWarning;
  accessibilityLabel?: string;
  testIDScreen?: string;
}

const LOOKS = {
  kyc: { Icon: IdentificationCardIcon, label: 'withdraw_conditions.kyc' },
  bank: { Icon: BankIcon, label: 'withdraw_conditions.bank_account' },
  contract: { Icon: NotePencilIcon, label: 'withdraw_conditions.sign_contract' },
} as const;

const WARNINGS = {
  'bank-not-verified': { text: 'withdraw_conditions.warning_bank_not_verified', tint: 'destructive10' },
  'unsupported-bank': { text: 'withdraw_conditions.warning_unsupported', tint: 'warning10' },
  'kyc-pending': { text: 'withdraw_conditions.warning_kyc_pending', tint: 'warning10' },
} as const;

/** What the customer can do about the condition, or how it stands. */
const Control = ({
  onPress,
  isDisabled,
  isDone,
  isHalfDone,
  alternateBtn,
  testIDScreen,
}: ConditionItemProps) => {
  const { t } = useTranslation();
  if (isDisabled) return null;
  if (isHalfDone) return <CheckCircleIcon size={24} weight="fill" color={colorSet.warning80} />;
  if (isDone)
    return (
      <Box>
        <Unseen>{t('common.done')}</Unseen>
        <CheckCircleIcon size={24} weight="fill" color={themeColors.primary100} />
      </Box>
    );
  if (alternateBtn) {
    return (
      <WLink label={t('withdraw_conditions.change')} accessibilityLabel="update-info" onPress={onPress} />
    );
  }
  return (
    <Button
      label={t('withdraw_conditions.update')}
      accessibilityLabel="update"
      minHeight={36}
      paddingHorizontal={28}
      onPress={onPress}
      testIDScreen={testIDScreen}
    />
  );
};

/** One of the things that a withdrawal needs. */
export const ConditionItem = (props: ConditionItemProps) => {
  const {
    variation,
    isDisabled = false,
    warningVariation,
    accessibilityLabel = '',
    testIDScreen = '',
  } = props;
  const { t } = useTranslation();
  const { Icon, label } = LOOKS[variation];
  const warning = warningVariation && WARNINGS[warningVariation];
  const id = `${testIDScreen}.${accessibilityLabel}`;
  return (
    <Box
      testID={`${id}.box`}
      padding={16}
      borderRadius={16}
      borderWidth={1}
      borderColor={themeColors.inputBorder}
      backgroundColor={themeColors.inputBackground}
      opacity={isDisabled ? 0.5 : 1}
    >
      <Box flexDirection="row" alignItems="center" gap={12} minHeight={40}>
        <Center width={40} height={40} borderRadius={20} backgroundColor={themeColors.primary10}>
          <Icon size={20} color={themeColors.primary100} />
        </Center>
        <Text semiBold flex={1}>
          {t(label)}
        </Text>
        <Control {...props} testIDScreen={id} />
      </Box>
      {warning ? (
        <Box marginTop={12} padding={12} borderRadius={8} backgroundColor={colorSet[warning.tint]}>
          <Text size={12} lineHeight={18}>
            {t(warning.text)}
          </Text>
        </Box>
      ) : null}
    </Box>
  );
};
