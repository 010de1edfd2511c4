import { KYCDocumentIcon } from '@/assets/icons/KYCDocumentIcon';
import { useSending } from '@/core/hooks';
import { navigate, useCloseScreen, useRouteParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { setMethod } from '@/core/state/slices/kyc';
import { useTranslation } from '@/core/texts';
import { Center, Text, WSubmitButton } from '@/libs/ui';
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
  // Nobody has to wait before the press: there is a guide to read.
  const [goOn, isGoingOn] = useSending(async () => {
    if (state !== 'read') {
      const { isOpen, message } = await start();
      if (message) showProblem(message);
      if (!isOpen) return undefined;
    }
    const isAllowed = (await permissions.check('camera')) === 'granted';
    return () => navigate(isAllowed ? 'KYCCaptureDocument' : 'RequestPermissions', { useAsTemplate });
  });
  return (
    <KYCPage
      useAsTemplate={useAsTemplate}
      testIDScreen={ID}
      footer={
        <WSubmitButton
          label={t('kyc.continue_label')}
          accessibilityLabel="kyc_continue"
          testIDScreen={ID}
          loading={isGoingOn}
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
    </KYCPage>
  );
};
