import { DoubleSquaresIcon } from '@/assets/icons/DoubleSquaresIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showToast } from '@/core/toast';
import { TouchArea } from '@/libs/ui';
import { clipboard } from '@/platform/clipboard';

export const CopyBtn = ({ content, testID }: { content: string; testID: string }) => {
  const { t } = useTranslation();
  const copy = async () => {
    await clipboard.copy(content);
    showToast(t('referral_screen.info_card.copied'));
  };
  return (
    <TouchArea label="copy" testID={testID} spokenLabel={t('referral_screen.info_card.copy')} onPress={copy}>
      <DoubleSquaresIcon width={18} height={18} color={themeColors.primary100} />
    </TouchArea>
  );
};
