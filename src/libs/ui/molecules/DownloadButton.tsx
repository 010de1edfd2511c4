import { DownloadSimpleIcon } from 'phosphor-react-native/src/icons/DownloadSimple';
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showError, showSuccessToast } from '@/core/toast';
import { generateTestProps, getPermissionDownload } from '@/core/utils';
import { files } from '@/platform/files';
import { TouchArea } from '../atoms/TouchArea';

/** Saves a document where the customer finds it. */
const useDownload = (uri: string, filename: string) => {
  const { t } = useTranslation();
  const [isDownloading, setIsDownloading] = useState(false);
  const download = async () => {
    setIsDownloading(true);
    try {
      if (!(await getPermissionDownload())) return;
      // A "/" would lead into a folder that isn't there.
      await files.saveDownload(uri, `${filename.replaceAll('/', '-')}.pdf`);
      showSuccessToast(t('pdf_viewer.download_success'));
    } catch {
      showError(t('common.error'));
    } finally {
      setIsDownloading(false);
    }
  };
  return { isDownloading, download };
};

export interface DownloadButtonProps {
  uri: string;
  /** The saved file's name without its ending. */
  filename: string;
  accessibilityLabel?: string;
  /** The button's name in the events of its taps, where it has one of its own. */
  testID?: string;
  testIDScreen: string;
}

/** Beside a document that the customer may keep. */
export const DownloadButton = (props: DownloadButtonProps) => {
  const { uri, filename, accessibilityLabel = 'download', testIDScreen } = props;
  const { testID = `${testIDScreen}.${accessibilityLabel}.scroll_view` } = props;
  const { t } = useTranslation();
  const { isDownloading, download } = useDownload(uri, filename);
  return isDownloading ? (
    <ActivityIndicator
      {...generateTestProps(`${testIDScreen}.download_loading_indicator.activity_indicator`)}
      size="small"
      color={themeColors.primary100}
    />
  ) : (
    <TouchArea testID={testID} spokenLabel={t('common.download')} onPress={download}>
      <DownloadSimpleIcon size={16} color={themeColors.primary100} />
    </TouchArea>
  );
};
