import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { Dialog, DialogContent } from '../molecules/Dialog';

export interface RequirePincodeAlertProps {
  visible: boolean;
  onClose?: () => void;
  /** Draws the card in its owner's layer, where no window may open above. It shows as long as it is placed. */
  isFAB?: boolean;
}

/** Asks a customer without a PIN to create one before an action that needs it. */
export const RequirePincodeAlert = ({ visible, onClose, isFAB }: RequirePincodeAlertProps) => {
  const { t } = useTranslation();
  const createPin = () => {
    onClose?.();
    navigate('CreatePinCodeScreen', { flow: 'stock' });
  };
  const question = {
    align: 'left',
    title: t('stock.require_pincode_alert.title'),
    content: (
      <>
        <Text color={themeColors.text80}>{t('stock.require_pincode_alert.description')}</Text>
        <Text color={themeColors.text80} marginTop={16}>
          {t('stock.require_pincode_alert.subtitle_description')}
        </Text>
      </>
    ),
    onClose: () => onClose?.(),
    hasCross: true,
    closeId: 'close',
    main: {
      label: t('stock.require_pincode_alert.confirm_label'),
      testID: 'create_pin_code',
      onPress: createPin,
    },
  } as const;
  if (!isFAB) return <Dialog isVisible={visible} {...question} />;
  return (
    <Box
      position="absolute"
      left={24}
      right={24}
      bottom={24}
      padding={24}
      borderRadius={16}
      backgroundColor={themeColors.popupBackground}
    >
      <DialogContent {...question} />
    </Box>
  );
};
