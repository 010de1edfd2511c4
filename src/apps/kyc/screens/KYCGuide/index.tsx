import { KYCDocumentIcon } from '@/assets/icons/KYCDocumentIcon';
import { navigate, useCloseScreen, useRouteParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { setMethod } from '@/core/state/slices/kyc';
import { useTranslation } from '@/core/texts';
import { Center, Loading, Text, WSubmitButton } from '@/libs/ui';
import { permissions } from '@/platform/permissions';
import { KYCPage } from '../../components/KYCPage';
import { useStartEKYC } from '../../logic/useStartEKYC';
import { KYCGuideContent } from './KYCGuideContent';
import { showProblem } from '../../logic/showProblem';

const ID = 'kyc_guide_screen';
const CHIP_CARD = 'cccd';

/** Where an identity check begins. */
export const KYCGuide = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const closeScreen = useCloseScreen();
  const { useAsTemplate } = useRouteParams('KYCGuide');
  const { state, start } = useStartEKYC((kinds) => {
    if (kinds.some(({ ma }) => ma === CHIP_CARD)) {
      dispatch(setMethod(CHIP_CARD));
      return;
    }
    showProblem(t('common.error'));
    closeScreen();
  });
  const goOn = async () => {
    if (state !== 'read') {
      const { isOpen, message } = await start();
      if (message) showProblem(message);
      if (!isOpen) return;
    }
    const isAllowed = (await permissions.check('camera')) === 'granted';
    navigate(isAllowed ? 'KYCCaptureDocument' : 'RequestPermissions', { useAsTemplate });
  };
  return (
    <KYCPage
      useAsTemplate={useAsTemplate}
      testIDScreen={ID}
      footer={
        <WSubmitButton
          label={t('kyc.continue_label')}
          accessibilityLabel="kyc_continue"
          testIDScreen={ID}
          onPress={goOn}
        />
      }
    >
      <Center marginBottom={16}>
        <KYCDocumentIcon width={120} height={80} />
        <Text bold size={18} lineHeight={26} textAlign="center" marginTop={8}>
          {t('kyc.kyc_guide.title')}
        </Text>
      </Center>
      <KYCGuideContent testIDScreen={ID} />
      <Loading loading={state === 'loading'} testIDScreen={ID} />
    </KYCPage>
  );
};
