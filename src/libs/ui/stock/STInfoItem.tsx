import { CopyIcon } from 'phosphor-react-native/src/icons/Copy';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showToast } from '@/core/toast';
import { clipboard } from '@/platform/clipboard';
import { TouchArea } from '../atoms/TouchArea';
import { HStack } from '../molecules/HStack';
import { getWidth, scale } from '../sizing';
import { STText } from './STText';

export interface STInfoItemProps {
  label: string;
  value: string;
  copiable?: boolean;
  onCopied?: (copied: { label: string }) => void;
}

/** One fact of an `STInfoTable`. */
export const STInfoItem = ({ label, value, copiable, onCopied }: STInfoItemProps) => {
  const { t } = useTranslation();
  const copy = async () => {
    await clipboard.copy(value);
    showToast(t('stock.st_copied'));
    onCopied?.({ label });
  };
  const text = (
    <STText bold textAlign="right" flexShrink={copiable ? 1 : 0} style={{ maxWidth: scale(200) }}>
      {value}
    </STText>
  );
  return (
    <HStack paddingVertical={12} gap={12} alignItems="flex-start">
      <STText lineHeight={22} flexShrink={1}>
        {label}
      </STText>
      {copiable ? (
        <TouchArea
          accessibilityLabel="copy-item"
          flexDirection="row"
          justifyContent="flex-end"
          alignItems="center"
          flexShrink={0}
          gap={8}
          maxWidth={getWidth(50)}
          onPress={copy}
        >
          <CopyIcon size={16} color={themeColors.primary100} style={{ flexShrink: 0 }} />
          {text}
        </TouchArea>
      ) : (
        text
      )}
    </HStack>
  );
};
