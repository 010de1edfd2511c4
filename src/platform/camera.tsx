import type { CameraView as NativeCamera } from 'expo-camera';
import { lazy, Suspense, useImperativeHandle, useRef, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type CameraPicture = { uri: string; width: number; height: number };

export type CameraRef = {
  /** A still of what the camera sees. Rejects when it can't be taken. */
  takePicture: () => Promise<CameraPicture>;
};

/** What the customer is asked to show. A browser without a camera is shown just that. */
export type CameraSubject = 'face' | 'card-front' | 'card-back';

export type CameraProps = {
  ref?: Ref<CameraRef>;
  facing: 'front' | 'back';
  subject: CameraSubject;
  style?: StyleProp<ViewStyle>;
  onReady?: () => void;
  onError?: () => void;
};

const CameraView = lazy(async () => ({ default: (await import('expo-camera')).CameraView }));

/** The camera's picture inside the screen. */
export const Camera = ({ ref, facing, subject, style, onReady, onError }: CameraProps) => {
  const camera = useRef<NativeCamera>(null);
  useImperativeHandle(ref, () => ({
    takePicture: async () => {
      const picture = await camera.current?.takePictureAsync({ quality: 1, shutterSound: false });
      if (!picture) throw new Error('The camera is not ready.');
      return { uri: picture.uri, width: picture.width, height: picture.height };
    },
  }));
  return (
    <Suspense>
      <CameraView
        ref={camera}
        facing={facing}
        // A face is looked at many times.
        animateShutter={subject !== 'face'}
        style={style}
        onCameraReady={onReady}
        onMountError={onError}
      />
    </Suspense>
  );
};
