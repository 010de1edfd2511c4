import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { SignContract } from '@/assets/icons/SignContract';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

const REASONS = [
  'onboarding_sa_sign_contract.sign_contract_desc_1',
  'onboarding_sa_sign_contract.sign_contract_desc_2',
  'onboarding_sa_sign_contract.sign_contract_desc_3',
] as const;

export const ContractReason = ({ text }: { text: string }) => (
  <Box flexDirection="row" marginTop={8}>
    <CheckCircleIcon size={20} weight="fill" color={themeColors.positive100} />
    <Text flex={1} marginLeft={8}>
      {text}
    </Text>
  </Box>
);

/** Why savings need the service contract. */
export const WSignContractIntro = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} alignItems="center" justifyContent="center" padding={24}>
      <SignContract />
      <Text bold size={20} lineHeight={28} marginTop={24} marginBottom={8} textAlign="center">
        {t('onboarding_sa_sign_contract.sign_contract')}
      </Text>
      <Box>
        {REASONS.map((reason) => (
          <ContractReason key={reason} text={t(reason)} />
        ))}
      </Box>
    </Box>
  );
};
