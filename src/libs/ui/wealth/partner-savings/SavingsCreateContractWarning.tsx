import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { KafiTransparentLogo } from '@/assets/images/KafiTransparentLogo';
import { useDisclosure } from '@/core/hooks';
import { navigate, type RouteName } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { Center } from '../../molecules/Center';
import { Caption } from '../info/Caption';
import { WButton } from '../controls/WButton';
import { useIsInMaintenance } from './maintenance';
import { SavingsKafiMaintenanceModal } from './SavingsKafiMaintenanceModal';

interface SavingsCreateContractWarningProps extends BoxProps {
  /** What lies in the account at the partner and is in no contract. */
  amount: number;
  /** Where the customer comes back to from the new contract. */
  fromScreen?: RouteName;
}

/** Leads money that waits at the savings partner into a contract. */
export const SavingsCreateContractWarning = ({
  amount,
  fromScreen,
  ...box
}: SavingsCreateContractWarningProps) => {
  const { t } = useTranslation();
  const isHeld = useIsInMaintenance('CONTRACT_MAINTENANCE');
  const notice = useDisclosure();
  const chooseProduct = () => (isHeld ? notice.onShow() : navigate('SavingsSelectProducts', { fromScreen }));
  return (
    <Box
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.primary5}
      testID="create_contract_warning"
      {...box}
    >
      <Box flexDirection="row" alignItems="center" gap={6}>
        <InfoIcon size={16} color={themeColors.warning100} />
        <Caption color={themeColors.warning100}>{t('sa_kafi_common.create_contract_warning.note')}</Caption>
      </Box>
      <Box flexDirection="row" marginTop={12} gap={12}>
        <Center width={44} height={44} borderRadius={22} backgroundColor={themeColors.white}>
          <KafiTransparentLogo width={36} height={16} />
        </Center>
        <Box flex={1}>
          <Text bold>{t('sa_kafi_common.create_contract_warning.title')}</Text>
          <Text marginTop={2} marginBottom={12} color={themeColors.text70}>
            {t('sa_kafi_common.create_contract_warning.description', { amount: inDong(amount) })}
          </Text>
          <WButton
            alignSelf="flex-start"
            minHeight={36}
            label={t('sa_kafi_common.create_contract_warning.cta')}
            accessibilityLabel="select_product_to_create_contract"
            onPress={chooseProduct}
          />
        </Box>
      </Box>
      <SavingsKafiMaintenanceModal visible={notice.isVisible} onClose={notice.onHide} />
    </Box>
  );
};
