import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { CameraProps } from './camera';
import { readFrame, useVideo, VIDEO_STYLE } from './useVideo';

/** People know their face from the mirror; the photo is the right way round. */
const MIRRORED = { ...VIDEO_STYLE, transform: 'scaleX(-1)' } as const;

export const Camera = ({ ref, facing, subject, style, onReady, onError }: CameraProps) => {
  const video = useVideo({ facing, subject, onReady, onError });
  useImperativeHandle(ref, () => ({
    takePicture: async () => {
      const frame = readFrame(video.current);
      if (!frame) throw new Error('The camera is not ready.');
      const { canvas } = frame;
      return { uri: canvas.toDataURL('image/jpeg'), width: canvas.width, height: canvas.height };
    },
  }));
  return (
    <View style={style}>
      <video ref={video} muted playsInline style={facing === 'front' ? MIRRORED : VIDEO_STYLE} />
    </View>
  );
};
