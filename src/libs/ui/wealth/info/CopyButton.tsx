import { useState } from 'react';
import { CopySuccessIcon } from '@/assets/icons/CopySuccessIcon';
import { DoubleSquaresIcon } from '@/assets/icons/DoubleSquaresIcon';
import { clipboard } from '@/platform/clipboard';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showSuccessToast } from '@/core/toast';
import { TouchArea } from '../../atoms/TouchArea';

/** Puts a text on the clipboard; without a text it does nothing. */
export const CopyButton = ({ text, testID }: { text?: string; testID: string }) => {
  const { t } = useTranslation();
  const [isCopied, setIsCopied] = useState(false);
  const copy = async () => {
    if (text === undefined) return;
    await clipboard.copy(text);
    setIsCopied(true);
    showSuccessToast(t('w_box.copy_message'));
  };
  return (
    <TouchArea testID={testID} label="copy" spokenLabel={t('common.copy')} marginLeft={8} onPress={copy}>
      {isCopied ? (
        <CopySuccessIcon width={16} height={16} color={themeColors.positive100} />
      ) : (
        <DoubleSquaresIcon width={16} height={16} color={themeColors.primary100} />
      )}
    </TouchArea>
  );
};
