import { DownloadSimpleIcon } from 'phosphor-react-native/src/icons/DownloadSimple';
import { NapasLogo } from '@/assets/icons/NapasLogo';
import { PremiumNapasIcon } from '@/assets/icons/PremiumNapasIcon';
import { PremiumVietQRIcon } from '@/assets/icons/PremiumVietQRIcon';
import { VietQrLogo } from '@/assets/icons/VietQrLogo';
import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Image } from '../../atoms/Image';
import { Text } from '../../atoms/Text';
import type { PaymentBankInfo } from '../../constants/receivingAccounts';
import { receivingBankLogo } from './AccountTiles';
import { qrTransferContent } from './receivingAccounts';
import { SaveQrDialog } from './SaveQrDialog';
import { TransferQrCode } from './TransferQrCode';
import { useSaveQrCode } from './useSaveQrCode';

export interface BankTransferQRTemplateStepOneProps {
  /** The receiving account; without one there is nothing to show. */
  bank?: Pick<PaymentBankInfo, 'accountNumber' | 'bankName' | 'bankUrl'>;
  /** What the QR code says. */
  qrData?: string;
  /** What the transfer must say. */
  paymentContent?: string;
  noContentPrefix?: boolean;
  /** "mavelo" shows the bank's logo, any other value the one that the account brings. */
  type?: string;
  /** Called when the code was saved, and when it could not be captured. */
  onCallbackCaptureQR?: () => void;
}

/** The marks of the networks that read the code. */
export const QrNetworks = ({ isPremium }: { isPremium: boolean }) => (
  <Box flexDirection="row" alignItems="center" gap={16}>
    {isPremium ? <PremiumNapasIcon width={66} height={30} /> : <NapasLogo width={80} height={30} />}
    <Box width={1} height={20} backgroundColor={themeColors.text20} />
    {isPremium ? <PremiumVietQRIcon width={80} height={30} /> : <VietQrLogo width={80} height={30} />}
  </Box>
);

/** The QR code of a transfer, to be saved for the banking app. */
export const BankTransferQRTemplateStepOne = ({
  bank,
  qrData = '',
  paymentContent = '',
  noContentPrefix = false,
  type = 'mavelo',
  onCallbackCaptureQR,
}: BankTransferQRTemplateStepOneProps) => {
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  const { view, save, isSaving, isRefused, closeRefusal } = useSaveQrCode(paymentContent, {
    onSaved: onCallbackCaptureQR,
    onCaptureFailed: onCallbackCaptureQR,
  });
  if (!bank) return null;
  const logo = type !== 'mavelo' && bank.bankUrl ? bank.bankUrl : receivingBankLogo(bank.bankName, isPremium);
  return (
    <Box alignItems="center" gap={12} paddingBottom={16}>
      <Image source={{ uri: logo }} width={100} height={40} resizeMode="contain" useFastImage />
      <Box alignItems="center">
        <Text>{t('bank_transfer.bank_number', { accountNumber: bank.accountNumber })}</Text>
        {paymentContent ? (
          <Text>
            {t('bank_transfer.transfer_content_shorthand', {
              packageId: qrTransferContent(paymentContent, noContentPrefix),
            })}
          </Text>
        ) : null}
      </Box>
      <TransferQrCode content={qrData} view={view} />
      <QrNetworks isPremium={isPremium} />
      <Button
        alignSelf="stretch"
        label={t('bank_transfer.save_qr_code')}
        accessibilityLabel="save-qr"
        leftLabel={<DownloadSimpleIcon size={18} color={themeColors.iconInButton} />}
        disabled={!qrData}
        loading={isSaving}
        onPress={save}
      />
      <SaveQrDialog isVisible={isRefused} onClose={closeRefusal} />
    </Box>
  );
};
