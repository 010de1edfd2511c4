import { ProhibitIcon } from 'phosphor-react-native/src/icons/Prohibit';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Alert, type AlertProps } from '../../molecules/Alert';
import { HStack } from '../../molecules/HStack';
import { STButton } from '../STButton';
import { STText } from '../STText';

export interface STErrorAlertProps extends Omit<AlertProps, 'children'> {
  title: string;
  message?: string;
  ctaTitle?: string;
  onBack?: () => void;
}

/** What went wrong, with one way back. */
export const STErrorAlert = ({ title, message, ctaTitle, onBack, ...alert }: STErrorAlertProps) => {
  const { t } = useTranslation();
  const leave = () => {
    alert.onRequestClose?.();
    onBack?.();
  };
  return (
    <Alert {...alert}>
      <HStack justifyContent="flex-start" gap={8}>
        <ProhibitIcon size={16} weight="bold" color={themeColors.destructive} />
        <STText bold flex={1} size={18} lineHeight={26}>
          {title}
        </STText>
      </HStack>
      <STText marginTop={8} marginBottom={24} color={themeColors.text80}>
        {message}
      </STText>
      <STButton title={ctaTitle || t('stock.st_back_title')} accessibilityLabel="back" onPress={leave} />
    </Alert>
  );
};
