import { Burst } from '@/assets/animations/Burst';
import { ROVOVLogo } from '@/assets/icons/ROVOVLogo';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Box, Center, WResultScreen } from '@/libs/ui';
import { startTrading } from '../../logic/openingResult';

/** The account at the fund partner is open. */
export const MFOpenDCAccountSuccess = () => {
  const { t } = useTranslation();
  const accountId = useAppSelector(({ dcAccount }) => dcAccount.user?.partner_account_number) ?? '--';
  return (
    <WResultScreen
      picture={
        <Center>
          <Burst size={168} />
          <Box position="absolute">
            <ROVOVLogo width={84} height={84} />
          </Box>
        </Center>
      }
      title={t('mf_open_dc_success.title')}
      description={t('mf_open_dc_success.description', { accountId })}
      button={{ label: t('mf_open_dc_success.trading'), accessibilityLabel: 'go_on', onPress: startTrading }}
      testIDScreen="mf_open_dc_account_success_screen"
    />
  );
};
