import { useEffect, useEffectEvent, useRef } from 'react';

type VideoSettings = { facing: 'front' | 'back'; onReady?: () => void; onError?: () => void };

/** Shows the camera's picture in the video element that gets the returned reference. */
export const useVideo = ({ facing, onReady, onError }: VideoSettings) => {
  const video = useRef<HTMLVideoElement>(null);
  const reportReady = useEffectEvent(() => onReady?.());
  const reportError = useEffectEvent(() => onError?.());

  useEffect(() => {
    let stream: MediaStream | undefined;
    let isShown = true;
    const stop = () => stream?.getTracks().forEach((track) => track.stop());
    const start = async () => {
      const facingMode = facing === 'front' ? 'user' : 'environment';
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode } });
      if (!isShown || !video.current) return stop();
      video.current.srcObject = stream;
      await video.current.play();
      reportReady();
    };
    start().catch(() => isShown && reportError());
    return () => {
      isShown = false;
      stop();
    };
  }, [facing]);

  return video;
};

/** What the video shows now. */
export const readFrame = (video: HTMLVideoElement | null) => {
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!video?.videoWidth || !context) return undefined;
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  context.drawImage(video, 0, 0);
  return { canvas, context };
};

export const VIDEO_STYLE = { width: '100%', height: '100%', objectFit: 'cover' } as const;
