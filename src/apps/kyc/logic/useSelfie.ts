import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { DocumentPath, useLazyQueryDocument } from '@/core/cloud';
import { useSending } from '@/core/hooks';
import { answerInTime, useLatest } from '@/core/utils';
import type { CameraRef } from '@/platform/camera';
import { faceProcessor } from '@/platform/face-processor';
import { permissions } from '@/platform/permissions';
import type { KycConfig } from './config';
import { afterReport, IDLE, isComplete, STARTED, type PoseImage, type SelfieState } from './selfie';

const makeSignal = () => {
  let tell = () => {};
  const wait = new Promise<void>((resolve) => (tell = resolve));
  return { tell, wait };
};

/**
 * The camera is drawn once it is allowed: an iPhone's takes no pictures when it was drawn before. `draw` resolves when
 * it is ready, or doesn't get ready soon: Android's never answers whoever wants a picture earlier.
 */
const useAllowedCamera = () => {
  const [isAllowed, setIsAllowed] = useState(false);
  const ready = useRef(makeSignal());
  useEffect(() => {
    permissions.check('camera').then(
      (status) => status === 'granted' && setIsAllowed(true),
      () => undefined,
    );
  }, []);
  // Under another screen there is no camera: the next one gets ready anew.
  useFocusEffect(useCallback(() => () => void (ready.current = makeSignal()), []));
  const draw = () => {
    setIsAllowed(true);
    return answerInTime(() => ready.current.wait);
  };
  return { isAllowed, draw, onReady: () => ready.current.tell() };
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
  const { isAllowed, draw, onReady } = useAllowedCamera();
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
    onReady,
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
