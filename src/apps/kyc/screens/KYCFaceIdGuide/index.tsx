import { useEffect } from 'react';
import { EyeglassesIcon } from 'phosphor-react-native/src/icons/Eyeglasses';
import { FaceMaskIcon } from 'phosphor-react-native/src/icons/FaceMask';
import { SmileyIcon } from 'phosphor-react-native/src/icons/Smiley';
import { SunIcon } from 'phosphor-react-native/src/icons/Sun';
import { UsersThreeIcon } from 'phosphor-react-native/src/icons/UsersThree';
import { KYCFaceMatchingIcon } from '@/assets/icons/KYCFaceMatchingIcon';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, Text, WSubmitButton } from '@/libs/ui';
import { faceProcessor } from '@/platform/face-processor';
import { KYCPage } from '../../components/KYCPage';
import { SCREENS_TO_UPDATE_FACE_ID } from '../../logic/leaveKYC';
import { GuidingItem } from './GuidingItem';

const ID = 'kyc_face_id_guide_screen';

/** How the selfie succeeds. */
export const KYCFaceIdGuide = () => {
  const { t } = useTranslation();
  const { from = '', useAsTemplate } = useRouteParams('KYCFaceIdGuide');
  // Whoever only takes the selfie again has not been at the start of the check.
  useEffect(() => void faceProcessor.initialProcessor(), []);
  const camera = SCREENS_TO_UPDATE_FACE_ID.includes(from) ? 'KYCUpdateFaceIdCamera' : 'KYCFaceIdCamera';
  return (
    <KYCPage
      useAsTemplate={useAsTemplate}
      testIDScreen={ID}
      footer={
        <WSubmitButton
          label={t('kyc.continue_label')}
          accessibilityLabel="kyc_continue"
          testIDScreen={ID}
          onPress={() => navigate(camera, { useAsTemplate })}
        />
      }
    >
      <Center marginBottom={24}>
        <KYCFaceMatchingIcon width={160} height={160} />
        <Text bold size={18} lineHeight={26} textAlign="center" marginTop={16}>
          {t('kyc.face_id_guide.heading')}
        </Text>
      </Center>
      <Box gap={16} padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
        <GuidingItem type="allow" Icon={SunIcon} text={t('kyc.face_id_guide.des_1')} />
        <GuidingItem type="allow" Icon={SmileyIcon} text={t('kyc.face_id_guide.des_2')} />
        <Box height={1} backgroundColor={themeColors.breakLine} />
        <GuidingItem type="ban" Icon={EyeglassesIcon} text={t('kyc.face_id_guide.des_3')} />
        <GuidingItem type="ban" Icon={FaceMaskIcon} text={t('kyc.face_id_guide.des_4')} />
        <GuidingItem type="ban" Icon={UsersThreeIcon} text={t('kyc.face_id_guide.des_5')} />
      </Box>
    </KYCPage>
  );
};
