import { CopyIcon } from 'phosphor-react-native/src/icons/Copy';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { clipboard } from '@/platform/clipboard';
import { Trans, useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showSuccessToast } from '@/core/toast';
import { Box } from '../../atoms/Box';
import { useKeptClear } from '../../atoms/keptClear';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';

export interface WBankInfoCopyLineProps {
  /** What it encloses in `<alert>` tags stands out. */
  label: TextKey;
  value: string;
  /** What is copied, the shown value unless given. */
  copyValue?: string;
  /** Stands in place of the copy button and copies itself; null leaves the place empty. */
  copyComponent?: ReactNode;
  disabled?: boolean;
  onCopied?: () => void;
  /** The copy button's name in the events of its taps. */
  copyId?: string;
  accessibilityLabel?: string;
  testIDScreen?: string;
  style?: StyleProp<ViewStyle>;
}

/** A fact of a transfer that the customer takes to the banking app. */
export const WBankInfoCopyLine = ({
  label,
  value,
  copyValue = value,
  copyComponent,
  disabled,
  onCopied,
  copyId,
  accessibilityLabel = '',
  testIDScreen = '',
  style,
}: WBankInfoCopyLineProps) => {
  const { t } = useTranslation();
  const id = `${testIDScreen}.${accessibilityLabel}`;
  const copy = async () => {
    await clipboard.copy(copyValue);
    showSuccessToast(t('bank_transfer.copied'));
    onCopied?.();
  };
  const name = t(label).replace(/<.*?>/g, '');
  const isUseless = disabled || !copyValue;
  return (
    <Box
      ref={useKeptClear()}
      testID={`${id}_container.view`}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap={12}
      opacity={disabled ? 0.5 : 1}
      style={style}
    >
      <Box flex={1}>
        <Text size={12} lineHeight={18} color={themeColors.text60} testID={`${id}_label.text`}>
          <Trans
            i18nKey={label}
            components={{
              alert: <Text size={12} lineHeight={18} color={themeColors.reduceByRewardColor} />,
            }}
          />
        </Text>
        <Text bold size={16} lineHeight={24} testID={`${id}_value.text`}>
          {value}
        </Text>
      </Box>
      {copyComponent === undefined ? (
        <TouchArea
          testID={copyId ?? `${id}_button.touch_area`}
          label={name}
          spokenLabel={`${t('common.copy')}: ${name}`}
          disabled={isUseless}
          width={40}
          height={40}
          borderRadius={20}
          alignItems="center"
          justifyContent="center"
          backgroundColor={themeColors.primary10}
          opacity={isUseless ? 0.4 : 1}
          onPress={copy}
        >
          <CopyIcon size={20} color={themeColors.primary100} />
        </TouchArea>
      ) : (
        copyComponent
      )}
    </Box>
  );
};
