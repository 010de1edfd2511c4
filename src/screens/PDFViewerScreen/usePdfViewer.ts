import { useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTranslation } from '@/core/texts';
import { showError, showSuccessToast } from '@/core/toast';
import { getPermissionDownload } from '@/core/utils';
import { files } from '@/platform/files';

/** The document's way onto the screen. */
export const usePdfLoading = () => {
  const [stage, setStage] = useState<'loading' | 'shown' | 'failed'>('loading');
  const percentage = useSharedValue(0);
  const barStyle = useAnimatedStyle(() => ({ width: `${percentage.get()}%` }));
  return {
    stage,
    retry: () => {
      percentage.set(0);
      setStage('loading');
    },
    barStyle,
    reports: {
      onLoadProgress: (part: number) => percentage.set(withTiming(part * 100, { duration: 200 })),
      onLoadComplete: () => setStage('shown'),
      onError: () => setStage('failed'),
    },
  };
};

/** Saves the document where the customer finds it. */
export const usePdfDownload = (uri: string, filename: string) => {
  const { t } = useTranslation();
  const [isDownloading, setIsDownloading] = useState(false);
  const download = async () => {
    setIsDownloading(true);
    try {
      if (!(await getPermissionDownload())) throw new Error('The phone lets nothing be saved.');
      await files.saveDownload(uri, `${filename}.pdf`);
      showSuccessToast(t('pdf_viewer.download_success'));
    } catch {
      showError(t('common.error'));
    } finally {
      setIsDownloading(false);
    }
  };
  return { isDownloading, download };
};
