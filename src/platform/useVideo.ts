import { useEffect, useEffectEvent, useRef } from 'react';
import type { CameraSubject } from './camera';
import { playFilm } from './local/film';
import { hasCamera } from './local/has-camera';

type VideoSettings = {
  facing: 'front' | 'back';
  subject?: CameraSubject;
  onReady?: () => void;
  onError?: () => void;
};

const openCamera = async ({ facing, subject }: VideoSettings) => {
  if (subject && !(await hasCamera())) return playFilm(subject);
  const facingMode = facing === 'front' ? 'user' : 'environment';
  return navigator.mediaDevices.getUserMedia({ video: { facingMode } });
};

/** Shows the camera's picture in the video element that gets the returned reference. */
export const useVideo = ({ facing, subject, onReady, onError }: VideoSettings) => {
  const video = useRef<HTMLVideoElement>(null);
  const reportReady = useEffectEvent(() => onReady?.());
  const reportError = useEffectEvent(() => onError?.());

  useEffect(() => {
    let stream: MediaStream | undefined;
    let isShown = true;
    const stop = () => stream?.getTracks().forEach((track) => track.stop());
    const start = async () => {
      stream = await openCamera({ facing, subject });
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
  }, [facing, subject]);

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
