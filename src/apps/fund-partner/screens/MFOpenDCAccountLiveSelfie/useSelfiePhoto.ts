import { useEffect, useRef, useState } from 'react';
import { useSending } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { showError } from '@/core/toast';
import { openSettings } from '@/core/toast/openSettings';
import { useLatest } from '@/core/utils';
import type { CameraRef } from '@/platform/camera';
import { permissions } from '@/platform/permissions';

/** One picture of the camera, until another one is taken. */
export const useSelfiePhoto = () => {
  const { t } = useTranslation();
  const camera = useRef<CameraRef>(null);
  const [photo, setPhoto] = useState<string>();
  const [isAllowed, setIsAllowed] = useState<boolean>();
  const [isReady, setIsReady] = useState(false);

  const ask = useLatest(async () => {
    const isGranted = (await permissions.request('camera')) === 'granted';
    setIsAllowed(isGranted);
    return isGranted;
  });
  useEffect(() => void ask.current(), [ask]);

  const [capturePicture, isTaking] = useSending(async () => {
    const picture = await camera.current?.takePicture().catch(() => undefined);
    if (!picture) return showError(t('mf_open_account_live_selfie.not_taken'));
    setPhoto(picture.uri);
    // The next one needs a camera that has opened anew.
    setIsReady(false);
  });

  return {
    camera,
    photo,
    /** Not known at first. */
    isAllowed,
    isReady,
    onReady: () => setIsReady(true),
    isTaking,
    allow: async () => {
      if (!(await ask.current())) await openSettings();
    },
    capturePicture: () => void capturePicture(),
    retakePicture: () => setPhoto(undefined),
  };
};
