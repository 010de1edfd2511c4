import { useState } from 'react';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Box, Text, Dialog, WSubmitButton } from '@/libs/ui';
import { faceProcessor } from '@/platform/face-processor';
import { useTakePhotoListener } from '../../api/pictures';
import { CaptureCard } from '../../components';
import { KYCPage } from '../../components/KYCPage';
import { useReadDocument } from './useReadDocument';

const ID = 'kyc_capture_document_screen';

/** The photos of both sides; a crop that fails leaves the side as it was. */
const usePhotos = () => {
  const [front, setFront] = useState('');
  const [back, setBack] = useState('');
  useTakePhotoListener(({ isFont, uri }) => {
    const keep = isFont ? setFront : setBack;
    faceProcessor.cropImage(uri).then(
      (image) => keep(image ?? ''),
      () => undefined,
    );
  });
  return { front, back };
};

/** Both sides of the card are photographed and read. */
export const KYCCaptureDocument = () => {
  const { t } = useTranslation();
  const { useAsTemplate } = useRouteParams('KYCCaptureDocument');
  const method = useAppSelector(({ kyc }) => kyc.method ?? '');
  const photos = usePhotos();
  const { submit, isBusy, isWrongDocument, closeNotice } = useReadDocument(useAsTemplate);
  return (
    <KYCPage
      useAsTemplate={useAsTemplate}
      testIDScreen={ID}
      footer={
        <WSubmitButton
          label={t('kyc.continue_label')}
          accessibilityLabel="allow_kyc_camera_permission"
          testIDScreen={ID}
          disabled={!photos.front || !photos.back}
          loading={isBusy}
          onPress={() => submit(photos)}
        />
      }
    >
      <Text bold size={18} lineHeight={26} marginBottom={16}>
        {t('kyc.camera_screen.title')}
      </Text>
      <Box gap={16} alignItems="center">
        <CaptureCard
          title={t('kyc.camera_screen.font_of_the_document_label')}
          base64={photos.front}
          accessibilityLabel={`capture-front-${method}`}
          testIDScreen={ID}
          disabled={isBusy}
          onPress={() => navigate('KYCCamera', { isFont: true })}
        />
        <CaptureCard
          title={t('kyc.camera_screen.back_of_the_document_label')}
          base64={photos.back}
          accessibilityLabel={`capture-back-${method}`}
          testIDScreen={ID}
          disabled={isBusy}
          onPress={() => navigate('KYCCamera', { isFont: false, useAsTemplate })}
        />
      </Box>
      <Dialog
        isVisible={isWrongDocument}
        title={t('kyc.invalid_document_type_title')}
        content={t('kyc.invalid_document_type_description_1')}
        main={{ label: t('kyc.again'), accessibilityLabel: 'again', onPress: closeNotice }}
        hasCross
        closesBeside
        onClose={closeNotice}
        testIDScreen={ID}
      />
    </KYCPage>
  );
};
