import { t } from '@/core/texts';
import { showSuccessToast } from '@/core/toast';
import { clipboard } from '@/platform/clipboard';
import { hasShareSheet, share } from '@/platform/share';

/** Passes a text on to an app that the customer chooses. Where none can be chosen it is on the clipboard, too. */
export const shareText = async (content: { title?: string; message: string }) => {
  if (!hasShareSheet()) {
    const isCopied = await clipboard.copy(content.message).then(
      () => true,
      () => false,
    );
    if (isCopied) showSuccessToast(t('w_box.copy_message'));
  }
  await share(content).catch(() => undefined);
};
