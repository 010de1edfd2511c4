import { useCallback, useEffect, useRef, useState } from 'react';
import { DocumentPath, useLazyQueryDocument } from '@/core/cloud';
import { useSending } from '@/core/hooks';
import { useLatest } from '@/core/utils';
import type { CameraRef } from '@/platform/camera';
import { faceProcessor } from '@/platform/face-processor';
import { permissions } from '@/platform/permissions';
import type { KycConfig } from './config';
import { afterReport, IDLE, isComplete, STARTED, type PoseImage, type SelfieState } from './selfie';

/**
 * The camera is drawn once it is allowed: an iPhone's takes no pictures when it was drawn before. `draw` resolves when
 * it is there.
 */
const useAllowedCamera = () => {
  const [isAllowed, setIsAllowed] = useState(false);
  const [drawn] = useState(() => {
    let tell = () => {};
    const wait = new Promise<void>((resolve) => (tell = resolve));
    return { tell, wait };
  });
  useEffect(() => {
    permissions.check('camera').then(
      (status) => status === 'granted' && setIsAllowed(true),
      () => undefined,
    );
  }, []);
  useEffect(() => {
    if (isAllowed) drawn.tell();
  }, [isAllowed, drawn]);
  const draw = () => {
    setIsAllowed(true);
    return drawn.wait;
  };
  return { isAllowed, draw };
};

/** Sends the poses, and answers what comes next. */
type Submit = (images: PoseImage[]) => Promise<(() => void) | undefined>;

/**
 * Takes the three poses; the third one sends them. Whatever the outcome, the screen is idle again afterwards. `prepare`
 * tells the face processor first whose face it is to be.
 */
export const useSelfie = (submit: Submit, prepare?: () => Promise<void>) => {
  const camera = useRef<CameraRef>(null);
  const [state, setState] = useState<SelfieState>(IDLE);
  const latest = useRef(state);
  const [isBusy, setIsBusy] = useState(false);
  const [isFallback, setIsFallback] = useState(false);
  const [isCameraRefused, setIsCameraRefused] = useState(false);
  const { isAllowed, draw } = useAllowedCamera();
  const [readDocument] = useLazyQueryDocument<KycConfig>();

  const change = useCallback((next: SelfieState) => {
    latest.current = next;
    setState(next);
  }, []);

  const reset = useCallback(() => {
    faceProcessor.stopFrameProcessor();
    change(IDLE);
  }, [change]);

  // Whoever opens something else meanwhile finds the result on coming back.
  const [submitPoses] = useSending(async () => {
    setIsBusy(true);
    try {
      return await submit(latest.current.images);
    } finally {
      setIsBusy(false);
      reset();
    }
  });
  const send = useLatest(submitPoses);

  useEffect(() => {
    const forget = faceProcessor.listen((report) => {
      // Another selfie screen may lie below this one, or the selfie has just been given up.
      if (!latest.current.expected) return;
      const wasComplete = isComplete(latest.current);
      change(afterReport(latest.current, report));
      if (!wasComplete && isComplete(latest.current)) void send.current();
    });
    return () => {
      forget();
      faceProcessor.stopFrameProcessor();
    };
  }, [change, send]);

  const start = async () => {
    if ((await permissions.request('camera')) !== 'granted') {
      setIsCameraRefused(true);
      return;
    }
    setIsBusy(true);
    const [{ data }, isReady] = await Promise.all([
      readDocument(DocumentPath.configs_kyc),
      faceProcessor.initialProcessor(),
      prepare?.(),
      draw(),
    ]);
    setIsBusy(false);
    if (!camera.current) return;
    const withoutDetector = !!data.fallback || !isReady;
    setIsFallback(withoutDetector);
    change(STARTED);
    faceProcessor.startFrameProcessor(withoutDetector, camera);
  };

  const take = async () => {
    setIsBusy(true);
    await faceProcessor.takePose();
    if (!isComplete(latest.current)) setIsBusy(false);
  };

  return {
    ...state,
    camera,
    isAllowed,
    isBusy,
    isSending: isBusy && isComplete(state),
    /** The customer takes each pose by a press. */
    isFallback,
    isCameraRefused,
    closeNotice: () => setIsCameraRefused(false),
    start,
    take,
  };
};
