import { useIsFocused } from '@react-navigation/native';
import { CaretLeftIcon } from 'phosphor-react-native/src/icons/CaretLeft';
import { useRef, useState } from 'react';
import { CameraIcon } from '@/assets/icons/CameraIcon';
import { goBack, useCloseScreen, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { colorSet } from '@/core/theme';
import { Box, Center, SCREEN_WIDTH, Text, TouchArea } from '@/libs/ui';
import { Camera, type CameraRef } from '@/platform/camera';
import { takePhotoNotifer } from '../../api/pictures';
import { Button } from '../../components';
import { showProblem } from '../../logic/showProblem';

const ID = 'kyc_camera_screen';
const BAND = 200;
const SHUTTER = 56;
const AROUND = { top: 20, bottom: 20, left: 20, right: 20 };
const preview = { width: SCREEN_WIDTH, height: (SCREEN_WIDTH * 3) / 4 };

const NoCamera = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  return (
    <Center {...preview} padding={24}>
      <Text textAlign="center" color={colorSet.white} marginBottom={16}>
        {t('kyc.camera_screen.no_camera')}
      </Text>
      <Button title={t('common.retry')} accessibilityLabel="retry" testIDScreen={ID} onPress={onRetry} />
    </Center>
  );
};

/** Takes one photo for the screen below. */
export const KYCCamera = () => {
  const { t } = useTranslation();
  const { isFont } = useRouteParams('KYCCamera');
  const isFocused = useIsFocused();
  const closeScreen = useCloseScreen();
  const camera = useRef<CameraRef>(null);
  const [state, setState] = useState<'opening' | 'ready' | 'taking' | 'missing'>('opening');

  const take = async () => {
    setState('taking');
    try {
      const { uri } = (await camera.current?.takePicture()) ?? {};
      if (uri) takePhotoNotifer.notify({ isFont, uri });
      closeScreen();
    } catch {
      setState('ready');
      showProblem(t('kyc.kyc_face_id.kyc_error_message_common'));
    }
  };
  return (
    <Box flex={1} backgroundColor={colorSet.black}>
      <Box height={BAND} paddingHorizontal={24} paddingBottom={24} justifyContent="flex-end" gap={24}>
        <TouchArea
          testID={`${ID}.back.touch_area`}
          label="back"
          spokenLabel={t('common.back')}
          hitSlop={AROUND}
          alignSelf="flex-start"
          onPress={goBack}
        >
          <CaretLeftIcon size={24} color={colorSet.white} />
        </TouchArea>
        <Text role="heading" bold size={16} lineHeight={24} textAlign="center" color={colorSet.white}>
          {t('kyc.camera_screen.capture_image_title')}
        </Text>
      </Box>
      {isFocused && state !== 'missing' ? (
        <Camera
          ref={camera}
          facing="back"
          subject={isFont ? 'card-front' : 'card-back'}
          style={preview}
          onReady={() => setState('ready')}
          onError={() => setState('missing')}
        />
      ) : null}
      {state === 'missing' ? <NoCamera onRetry={() => setState('opening')} /> : null}
      <TouchArea
        testID={`${ID}.capture.touch_area`}
        label="capture"
        spokenLabel={t('kyc.camera_screen.capture_image_title')}
        disabled={state !== 'ready'}
        opacity={state === 'ready' ? 1 : 0.4}
        alignSelf="center"
        alignItems="center"
        justifyContent="center"
        marginTop={48}
        width={SHUTTER}
        height={SHUTTER}
        borderRadius={SHUTTER / 2}
        backgroundColor={colorSet.white}
        onPress={take}
      >
        <CameraIcon width={28} height={28} color={colorSet.black} />
      </TouchArea>
    </Box>
  );
};
