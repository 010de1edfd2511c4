import { useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { captureView } from '@/platform/view-capture';
import { photos } from '@/platform/photos';
import { useTranslation } from '@/core/texts';
import { showError, showSuccessToast } from '@/core/toast';
import { dayjs } from '@/core/utils';

const ALBUM = 'Mavelo';

/** Only what every file system takes; the order's content comes from the server. */
const fileNameOf = (transferContent: string) =>
  `qr_${transferContent.replace(/[^\w-]/g, '')}_${dayjs().format('YYYYMMDD-HHmmss')}`;

export interface SaveQrOptions {
  onSaved?: () => void;
  onCaptureFailed?: () => void;
}

/** Saves the drawn QR code into the photo library, where every banking app finds it. */
export const useSaveQrCode = (transferContent: string, { onSaved, onCaptureFailed }: SaveQrOptions) => {
  const { t } = useTranslation();
  const view = useRef<HostInstance>(null);
  const [isSaving, setIsSaving] = useState(false);
  /** The phone took no picture: the customer has to allow it in the settings. */
  const [isRefused, setIsRefused] = useState(false);

  const capture = (name: string) =>
    captureView(view, { format: 'jpg', quality: 1, name }).catch(() => undefined);

  const store = async () => {
    const name = fileNameOf(transferContent);
    const picture = await capture(name);
    if (!picture) {
      showError(t('bank_transfer.error_save_qr'));
      return onCaptureFailed?.();
    }
    try {
      await photos.save(picture, { album: ALBUM, name });
    } catch {
      return setIsRefused(true);
    }
    showSuccessToast(t('bank_transfer.success_save_qr'));
    onSaved?.();
  };

  const save = async () => {
    if (isSaving || !view.current) return;
    setIsSaving(true);
    await store();
    setIsSaving(false);
  };

  return { view, save, isSaving, isRefused, closeRefusal: () => setIsRefused(false) };
};
