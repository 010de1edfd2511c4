import { useState } from 'react';
import { CopySuccessIcon } from '@/assets/icons/CopySuccessIcon';
import { DoubleSquaresIcon } from '@/assets/icons/DoubleSquaresIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showSuccessToast } from '@/core/toast';
import { Text, TouchArea } from '@/libs/ui';
import { clipboard } from '@/platform/clipboard';

/** The code, which a press copies; an expired voucher shows none. */
export const CodeLine = ({ code }: { code?: string }) => {
  const { t } = useTranslation();
  const [isCopied, setIsCopied] = useState(false);
  const copy = async () => {
    if (!code) return;
    await clipboard.copy(code);
    setIsCopied(true);
    showSuccessToast(t('w_box.copy_message'));
  };
  const color = isCopied ? themeColors.positive100 : themeColors.text100;
  const Icon = isCopied ? CopySuccessIcon : DoubleSquaresIcon;
  return (
    <TouchArea
      accessibilityLabel="copy-voucher-code"
      disabled={!code}
      flexDirection="row"
      alignItems="center"
      gap={8}
      testID="voucher_code.touch_area"
      onPress={copy}
    >
      <Text bold size={20} lineHeight={28} color={color}>
        {code ?? '-------'}
      </Text>
      {code ? (
        <Icon width={18} height={18} color={isCopied ? themeColors.positive100 : themeColors.primary100} />
      ) : null}
    </TouchArea>
  );
};
