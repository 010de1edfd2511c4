import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { openSettings } from '@/core/toast/openSettings';
import { Center, Loading, Dialog, WSubmitButton, MessageText, useIsLow } from '@/libs/ui';
import { Camera } from '@/platform/camera';
import { permissions } from '@/platform/permissions';
import type { SelfieState } from '../logic/selfie';
import type { useSelfie } from '../logic/useSelfie';
import { CaptureImageProgressBar } from './CaptureImageProgressBar';
import { KYCPage } from './KYCPage';
import { PoseSteps } from './PoseSteps';

const WIDTH = 300;
/** Leaves room for the steps below it. */
const LOW_WIDTH = 190;
/** Of the camera's picture, which is a little wider than the ring. */
const CAMERA = 320 / 300;
const circleOf = (width: number) =>
  ({ width, height: width, borderRadius: width / 2, borderWidth: 6, overflow: 'hidden' }) as const;
const FRAMES = { idle: 0, failed: 1, seen: 2 };

/** The ring around the face: its colour says whether the last look went well. */
const useRing = (frame: SelfieState['frame']) => {
  const look = useSharedValue(0);
  useEffect(() => {
    look.value = withTiming(FRAMES[frame]);
  }, [frame, look]);
  const { primary30, destructive, positive100 } = themeColors;
  const colours = [primary30, destructive, positive100];
  return useAnimatedStyle(() => ({ borderColor: interpolateColor(look.value, [0, 1, 2], colours) }));
};

interface SelfieCameraProps {
  selfie: ReturnType<typeof useSelfie>;
  useAsTemplate?: boolean;
  testIDScreen: string;
}

/** The customer's face in a ring, what to do next, and how far the selfie is. */
export const SelfieCamera = ({ selfie, useAsTemplate, testIDScreen }: SelfieCameraProps) => {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const ring = useRing(selfie.frame);
  const isLow = useIsLow();
  const width = isLow ? LOW_WIDTH : WIDTH;
  const isTaking = !!selfie.expected && selfie.isFallback;
  // Under the result it would ask for another selfie aloud.
  const text = isFocused ? (selfie.error ?? selfie.guidance) : undefined;
  const allow = async () => {
    selfie.closeNotice();
    if ((await permissions.request('camera')) !== 'granted') await openSettings();
  };
  return (
    <KYCPage
      useAsTemplate={useAsTemplate}
      testIDScreen={testIDScreen}
      footer={
        <WSubmitButton
          label={t(isTaking ? 'kyc.kyc_face_id.take' : 'kyc.kyc_face_id.start')}
          accessibilityLabel={isTaking ? 'take_pose' : 'start'}
          testIDScreen={testIDScreen}
          loading={selfie.isBusy && !selfie.isSending}
          disabled={selfie.isBusy || (!!selfie.expected && !selfie.isFallback)}
          onPress={isTaking ? selfie.take : selfie.start}
        />
      }
    >
      <Center gap={isLow ? 12 : 24}>
        <Center height={52}>
          <MessageText
            bold
            size={16}
            lineHeight={24}
            textAlign="center"
            color={selfie.error ? themeColors.destructiveText : themeColors.text100}
            testID={`${testIDScreen}.guidance.text`}
          >
            {text ? t(text) : ''}
          </MessageText>
        </Center>
        <Animated.View style={[circleOf(width), ring]}>
          <Center flex={1} backgroundColor={themeColors.mono10}>
            {isFocused && selfie.isAllowed ? (
              <Camera
                ref={selfie.camera}
                facing="front"
                subject="face"
                onReady={selfie.onReady}
                onError={selfie.onReady}
                style={{ width: width * CAMERA, height: (width * CAMERA * 4) / 3 }}
              />
            ) : null}
          </Center>
        </Animated.View>
        <PoseSteps images={selfie.images} expected={selfie.expected} />
        <CaptureImageProgressBar width={width} percent={selfie.progress} />
      </Center>
      <Dialog
        isVisible={selfie.isCameraRefused}
        title={t('kyc.request_permision.request_permision_label')}
        content={t('kyc.request_permision.request_permision_description')}
        main={{
          label: t('kyc.request_permision.allow_label'),
          accessibilityLabel: 'allow_camera',
          onPress: allow,
        }}
        hasCross
        closesBeside
        onClose={selfie.closeNotice}
        testIDScreen={testIDScreen}
      />
      <Loading loading={selfie.isSending} testIDScreen={testIDScreen} />
    </KYCPage>
  );
};
