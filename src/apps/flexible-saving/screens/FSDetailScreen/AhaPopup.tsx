import { XIcon } from 'phosphor-react-native/src/icons/X';
import { MoneyRaised } from '@/assets/images/MoneyRaised';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Alert, Center, CircleButton, Text } from '@/libs/ui';

interface AhaPopupProps {
  /** In dong. */
  difference: number;
  isVisible: boolean;
  onClosed: () => void;
}

/** Announces the profit that has come since the customer last looked. */
export const AhaPopup = ({ difference, isVisible, onClosed }: AhaPopupProps) => {
  const { t } = useTranslation();
  return (
    <Alert visible={isVisible} onRequestClose={onClosed}>
      <CircleButton
        size={36}
        alignSelf="flex-end"
        label="close"
        spokenLabel={t('common.close')}
        testID="close-aha-popup"
        onPress={onClosed}
      >
        <XIcon size={18} color={themeColors.text100} />
      </CircleButton>
      <Center paddingBottom={16}>
        <MoneyRaised />
        <Text bold size={18} lineHeight={26} marginTop={12} textAlign="center">
          {t('fs_detail.aha_popup.title')}
        </Text>
        <Text bold size={28} lineHeight={38} marginTop={8} color={themeColors.green100}>
          {formatNumber(difference, { showCurrency: true, showSign: 'always' })}
        </Text>
        <Text marginTop={8} textAlign="center" color={themeColors.text80}>
          {t('fs_detail.aha_popup.description')}
        </Text>
      </Center>
    </Alert>
  );
};
