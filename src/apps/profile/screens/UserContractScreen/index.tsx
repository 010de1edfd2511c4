import { MaveloCircle } from '@/assets/icons/MaveloCircle';
import { MaveloPremiumIcon } from '@/assets/icons/MaveloPremiumIcon';
import { ROVOVLogo } from '@/assets/icons/ROVOVLogo';
import { useAppSelector, useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, KYCAlertModal, NavigationBar, SCREEN_PADDING_HORIZONTAL, Text, WMenuItem } from '@/libs/ui';
import { handleKYCFlow } from '../../logic/handleKYCFlow';
import { useContracts } from './useContracts';

const ID = 'user_contract_screen';

/** The contracts that the customer has signed, and the one that is still to sign. */
export const UserContractScreen = () => {
  const { t } = useTranslation();
  const OwnIcon = useIsPremium() ? MaveloPremiumIcon : MaveloCircle;
  const isSigned = useAppSelector(({ user }) => !!user?.confirm_contract);
  const kycStatus = useAppSelector(({ user }) => user?.kyc?.status);
  const { openOwn, openPartners, kycAlert } = useContracts();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('user_contract.title')} testIDScreen={ID} />
      <Box padding={SCREEN_PADDING_HORIZONTAL}>
        <WMenuItem
          icon={<OwnIcon width={32} height={32} />}
          iconSize={32}
          label={
            <>
              <Text semiBold flex={1}>
                {t('user_contract.mavelo')}
              </Text>
              {isSigned ? null : (
                <Text semiBold color={themeColors.primary100}>
                  {t('user_contract.sign_contract')}
                </Text>
              )}
            </>
          }
          accessibilityLabel="to_mavelo_contract"
          onPress={openOwn}
          testIDScreen={ID}
        />
        {openPartners ? (
          <WMenuItem
            icon={<ROVOVLogo width={32} height={32} />}
            iconSize={32}
            label={t('user_contract.rovov')}
            accessibilityLabel="to_dc_contract"
            onPress={openPartners}
            testIDScreen={ID}
          />
        ) : null}
      </Box>
      <KYCAlertModal
        testIDScreen={ID}
        isVisible={kycAlert.isVisible}
        kycStatus={kycStatus}
        onKYCNowPress={() => {
          kycAlert.onHide();
          handleKYCFlow(kycStatus, 'UserContractScreen');
        }}
        onSkipKYCPress={kycAlert.onHide}
      />
    </Box>
  );
};
