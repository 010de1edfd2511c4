import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { STWSEKYCManualImage } from '@/assets/images/STWSEKYCManualImage';
import { STWSEKYCRejectedImage } from '@/assets/images/STWSEKYCRejectedImage';
import { UpdateSuccessIcon } from '@/assets/icons/UpdateSuccessIcon';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  CloseButton,
  Box,
  Button,
  Center,
  Loading,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  SupportLinks,
  Text,
  MessageText,
} from '@/libs/ui';
import { KYCPage } from '../../components/KYCPage';
import { hasAllPictures } from '../../logic/reviewable';
import { useResult } from './useResult';

const ID = 'kyc_result_screen';
const AROUND = { top: 20, bottom: 20, left: 20, right: 20 };

const OUTCOMES = {
  success: {
    Picture: UpdateSuccessIcon,
    title: 'kyc.kyc_result.succeed_label',
    description: 'kyc.kyc_result.succeed_description_label',
    button: 'kyc.kyc_result.finished_label',
    label: 'completed',
  },
  pending: {
    Picture: STWSEKYCManualImage,
    title: 'kyc.kyc_result.manual_kyc_succeed_label',
    description: 'kyc.kyc_result.manual_kyc_succeed_description_label',
    button: 'kyc.kyc_result.back_to_home',
    label: 'back_to_home',
  },
  failed: {
    Picture: STWSEKYCRejectedImage,
    title: 'kyc.kyc_result.failed_label',
    description: 'kyc.kyc_result.failed_description_label',
    button: 'kyc.kyc_result.try_again_label',
    label: 'try_face_id_again',
  },
} as const;

const BUYING_INSURANCE: readonly unknown[] = ['ISMotorConfirmationScreen', 'ISAutoConfirmationScreen'];

/** How the identity check ended. */
export const KYCResultScreen = () => {
  const { t } = useTranslation();
  const params = useRouteParams('KYCResultScreen');
  const { status, title, message, useAsTemplate, isSelfieOnly } = params;
  const isStillVerified = useAppSelector(
    ({ user }) => status !== 'success' && user?.kyc?.status === 'approved',
  );
  const isInsured = useAppSelector(({ kyc }) => BUYING_INSURANCE.includes(kyc.startFromScreen));
  // A selfie that the connection has lost can only be taken again.
  const isReviewable = useAppSelector(({ kyc }) => status === 'failed' && hasAllPictures(kyc));
  const { bottom } = useSafeAreaInsets();
  const { isSending, isFinishing, goOn, close } = useResult(params);
  const outcome = OUTCOMES[status] ?? OUTCOMES.failed;
  const description =
    status === 'success' && isInsured
      ? t('insurance.information_confirmation.kyc_success_description')
      : message || t(outcome.description);
  const closeMark = <CloseButton testID={`${ID}.close.touch_area`} hitSlop={AROUND} onPress={close} />;
  return (
    <KYCPage
      testIDScreen={ID}
      bar={
        useAsTemplate ? null : (
          <NavigationBar title={t('kyc.title')} left={null} right={closeMark} testIDScreen={ID} />
        )
      }
      footer={
        <Box padding={SCREEN_PADDING_HORIZONTAL} gap={12} marginBottom={bottom}>
          <Button
            label={t(outcome.button)}
            accessibilityLabel={outcome.label}
            testIDScreen={ID}
            onPress={goOn}
            loading={isFinishing}
          />
          {isReviewable && !isSelfieOnly ? (
            <Button
              variation="secondary"
              label={t('kyc.kyc_result.manual_label')}
              accessibilityLabel="kyc_manually"
              testIDScreen={ID}
              onPress={() => navigate('KYCManualScreen')}
            />
          ) : null}
        </Box>
      }
    >
      <Center flex={1}>
        <outcome.Picture width={160} height={160} />
        <MessageText
          bold
          size={20}
          lineHeight={28}
          textAlign="center"
          marginTop={24}
          testID={`${ID}.title.text`}
          color={themeColors.text100}
        >
          {title || t(outcome.title)}
        </MessageText>
        <Text textAlign="center" marginTop={8} color={themeColors.text80} testID={`${ID}.description.text`}>
          {description}
        </Text>
        {status === 'failed' ? <SupportLinks marginTop={16} /> : null}
        {isStillVerified ? (
          <Text textAlign="center" marginTop={8} color={themeColors.text80}>
            {t('kyc.kyc_result.still_verified')}
          </Text>
        ) : null}
      </Center>
      <Loading loading={isSending} testIDScreen={ID} />
    </KYCPage>
  );
};
