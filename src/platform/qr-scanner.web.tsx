import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { QrScannerProps, ReadQrCode } from './qr-scanner';
import { readFrame, useVideo, VIDEO_STYLE } from './useVideo';

const LOOK_MS = 200;

const findCode = async ({ canvas, context }: NonNullable<ReturnType<typeof readFrame>>) => {
  const { default: readCode } = await import('jsqr');
  const { data, width, height } = context.getImageData(0, 0, canvas.width, canvas.height);
  return readCode(data, width, height)?.data || undefined;
};

export const QrScanner = ({ style, onCode, isActive = true }: QrScannerProps) => {
  const video = useVideo({ facing: 'back' });
  const report = useEffectEvent(onCode);

  useEffect(() => {
    if (!isActive) return undefined;
    const look = async () => {
      const frame = readFrame(video.current);
      const code = frame && (await findCode(frame));
      if (code) report(code);
    };
    const timer = setInterval(() => void look(), LOOK_MS);
    return () => clearInterval(timer);
  }, [isActive, video]);

  return (
    <View style={style}>
      <video ref={video} muted playsInline style={VIDEO_STYLE} />
    </View>
  );
};

export const readQrCode: ReadQrCode = async (uri) => {
  const picture = await createImageBitmap(await (await fetch(uri)).blob());
  const canvas = document.createElement('canvas');
  canvas.width = picture.width;
  canvas.height = picture.height;
  const context = canvas.getContext('2d');
  context?.drawImage(picture, 0, 0);
  return context ? findCode({ canvas, context }) : undefined;
};
