import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import {
  Box,
  qrTransferContent,
  SaveQrDialog,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  transferCode,
  TransferQrCard,
  useSaveQrCode,
} from '@/libs/ui';
import { BackAndOn } from './BackAndOn';
import { RoadScreen } from './RoadScreen';
import type { RoadScreenProps } from './roads';
import { isPayable, TransferGate } from './TransferGate';
import { useTransfer } from './useTransfer';

/** The purchase as a QR code; saving it is the way on. */
export const OnboardingSAQRCodeScreen = ({
  navigation,
  route: { params },
}: RoadScreenProps<'OnboardingSAQRCodeScreen'>) => {
  const { t } = useTranslation();
  const transfer = useTransfer(params.type);
  const { order, accounts } = transfer;
  const [account] = accounts;
  const content = qrTransferContent(order?.content ?? '');
  const qrData = isPayable(transfer) ? transferCode({ account, amount: order?.due ?? 0, content }) : '';
  const { view, save, isSaving, isRefused, closeRefusal } = useSaveQrCode(order?.content ?? '', {
    onSaved: () =>
      navigation.navigate('OnBoardingSAQRPickBankScreen', { ...params, orderId: order?.paymentId ?? '' }),
  });
  return (
    <RoadScreen
      step={1}
      title={t('onboarding_sa_payment_detail.qr.save_qr_code')}
      footer={
        <BackAndOn
          backLabel={t('onboarding_sa_payment_detail.qr.back')}
          onBack={navigation.goBack}
          label={t('onboarding_sa_payment_detail.qr.save_qr')}
          accessibilityLabel="save-qr"
          tapId="save-qr"
          disabled={!qrData}
          loading={isSaving}
          onPress={save}
        />
      }
    >
      <TransferGate transfer={transfer}>
        <Box
          marginHorizontal={SCREEN_PADDING_HORIZONTAL}
          padding={20}
          borderRadius={16}
          backgroundColor={themeColors.surfacePrimary}
        >
          <Text bold size={20} lineHeight={28} textAlign="center" marginBottom={12}>
            {formatNumber(order?.due, { showCurrency: true })}
          </Text>
          <TransferQrCard bank={account} content={content} qrData={qrData} view={view} />
        </Box>
      </TransferGate>
      <SaveQrDialog isVisible={isRefused} onClose={closeRefusal} />
    </RoadScreen>
  );
};
