import { useTranslation } from '@/core/texts';
import { fromCDN } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Image } from '../../atoms/Image';
import { Text } from '../../atoms/Text';

export interface BankTransferQRTemplateStepThreeProps {
  /** The path of the picture that shows a completed transfer. */
  image?: string;
  onPressConfirmPayment?: () => void;
  disableConfirmPayment?: boolean;
}

/** The customer comes back from the banking app and says that the money was sent. */
export const BankTransferQRTemplateStepThree = ({
  image = '',
  onPressConfirmPayment,
  disableConfirmPayment,
}: BankTransferQRTemplateStepThreeProps) => {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" gap={16} paddingBottom={16}>
      <Text textAlign="center">{t('bank_transfer.after_success_deposit')}</Text>
      {image ? (
        <Image
          source={{ uri: fromCDN(image) }}
          width="80%"
          aspectRatio={3 / 4}
          resizeMode="contain"
          useFastImage
        />
      ) : null}
      <Button
        alignSelf="stretch"
        label={t('bank_transfer.banked')}
        accessibilityLabel="confirm-payment-qr"
        disabled={disableConfirmPayment}
        onPress={onPressConfirmPayment}
      />
    </Box>
  );
};
