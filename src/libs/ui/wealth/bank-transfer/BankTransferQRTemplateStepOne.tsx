import { DownloadSimpleIcon } from 'phosphor-react-native/src/icons/DownloadSimple';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import type { PaymentBankInfo } from '../../constants/receivingAccounts';
import { qrTransferContent } from './receivingAccounts';
import { SaveQrDialog } from './SaveQrDialog';
import { TransferQrCard } from './TransferQrCard';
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
  const { view, save, isSaving, isRefused, closeRefusal } = useSaveQrCode(paymentContent, {
    onSaved: onCallbackCaptureQR,
    onCaptureFailed: onCallbackCaptureQR,
  });
  if (!bank) return null;
  return (
    <Box gap={16} paddingBottom={16}>
      <TransferQrCard
        bank={bank}
        logo={type === 'mavelo' ? undefined : bank.bankUrl || undefined}
        content={qrTransferContent(paymentContent, noContentPrefix)}
        qrData={qrData}
        view={view}
      />
      <Button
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
