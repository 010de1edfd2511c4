import { useEffect } from 'react';
import { CameraIcon } from '@/assets/icons/CameraIcon';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { openSettings } from '@/core/toast/openSettings';
import { Center, NavigationBar, Text, WSubmitButton } from '@/libs/ui';
import { permissions } from '@/platform/permissions';
import { KYCPage } from '../../components/KYCPage';

const ID = 'request_permission_screen';

/** Asks for the camera. */
export const RequestPermissions = () => {
  const { t, tx } = useTranslation();
  const { fromScreen, title, useAsTemplate } = useRouteParams('RequestPermissions');
  useEffect(() => {
    permissions.request('camera').catch(() => undefined);
  }, []);
  const allow = async () => {
    // Asks again where the phone still lets the app.
    if ((await permissions.request('camera')) !== 'granted') await openSettings();
    else if (fromScreen === 'GSCampaignListScreen') navigate('GSScanQRCodeScreen');
    else navigate('KYCCaptureDocument', { useAsTemplate });
  };
  return (
    <KYCPage
      testIDScreen={ID}
      bar={<NavigationBar title={title ? tx(title) : t('kyc.title')} testIDScreen={ID} />}
      footer={
        <WSubmitButton
          label={t('kyc.request_permision.allow_label')}
          accessibilityLabel="allow_kyc_camera_permission"
          testIDScreen={ID}
          onPress={allow}
        />
      }
    >
      <Center flex={1}>
        <Center width={120} height={120} borderRadius={60} backgroundColor={themeColors.primary10}>
          <CameraIcon width={56} height={56} color={themeColors.primary100} />
        </Center>
        <Text bold size={18} lineHeight={26} textAlign="center" marginTop={24}>
          {t('kyc.request_permision.request_permision_label')}
        </Text>
        <Text textAlign="center" marginTop={8} color={themeColors.text80}>
          {t('kyc.request_permision.request_permision_description')}
        </Text>
      </Center>
    </KYCPage>
  );
};
