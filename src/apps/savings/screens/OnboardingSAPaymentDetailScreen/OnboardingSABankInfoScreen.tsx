import { useState } from 'react';
import { clipboard } from '@/platform/clipboard';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showToast } from '@/core/toast';
import { formatNumber } from '@/core/utils';
import {
  Box,
  ReceivingAccount,
  SCREEN_PADDING_HORIZONTAL,
  WWarningBox,
  WBankInfoCopyLine,
  WButton,
  WSubmitButton,
  type WButtonProps,
} from '@/libs/ui';
import { RoadScreen } from './RoadScreen';
import type { RoadScreenProps } from './roads';
import { isPayable, TransferGate } from './TransferGate';
import { useConfirmTransfer } from './useConfirmTransfer';
import { useTransfer } from './useTransfer';

interface CopyProps extends WButtonProps {
  value: string;
  copied: TextKey;
}

const Copy = ({ value, copied, ...button }: CopyProps) => {
  const { t } = useTranslation();
  const copy = async () => {
    await clipboard.copy(value);
    showToast(t(copied));
  };
  return (
    <WButton
      label={t('onboarding_sa_payment_detail.bank_info.copy')}
      disabled={!value}
      onPress={copy}
      {...button}
    />
  );
};

const Details = ({ transfer }: { transfer: ReturnType<typeof useTransfer> }) => {
  const { t } = useTranslation();
  const { order, accounts } = transfer;
  const [chosen, setChosen] = useState('');
  const account = accounts.find(({ accountNumber }) => accountNumber === chosen) ?? accounts[0];
  return (
    <Box padding={16} gap={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
      <ReceivingAccount
        accounts={accounts}
        selected={account}
        onSelect={({ accountNumber }) => setChosen(accountNumber)}
      />
      <WBankInfoCopyLine
        label="bank_transfer.account_number"
        value={account?.accountNumber ?? ''}
        accessibilityLabel="copy_bank_account"
        copyComponent={
          <Copy
            variation="secondary"
            backgroundColor={themeColors.primary10}
            value={account?.accountNumber ?? ''}
            copied="onboarding_sa_payment_detail.bank_info.bank_account_number_copied"
            spokenLabel={t('bank_transfer.account_number')}
            testID="copy-account-number"
          />
        }
      />
      <WBankInfoCopyLine
        label="bank_transfer.amount"
        value={formatNumber(order?.due ?? 0, { showCurrency: true })}
        accessibilityLabel="copy_amount"
        copyComponent={null}
      />
      <WBankInfoCopyLine
        label="bank_transfer.transfer_required"
        value={order?.content ?? ''}
        accessibilityLabel="copy_package_id"
        copyComponent={
          <Copy
            value={order?.content ?? ''}
            copied="onboarding_sa_payment_detail.bank_info.transfer_content_copied"
            spokenLabel={t('bank_transfer.transfer_required').replace(/<.*?>/g, '')}
            testID="copy-transfer-content"
          />
        }
      />
    </Box>
  );
};

/** The details of the transfer, to be pasted into the banking app; then the customer says that it was made. */
export const OnboardingSABankInfoScreen = ({
  route: { params },
}: RoadScreenProps<'OnboardingSABankInfoScreen'>) => {
  const { t } = useTranslation();
  const transfer = useTransfer(params.type);
  const { confirm, isConfirming } = useConfirmTransfer(params, transfer.order?.paymentId ?? '');
  return (
    <RoadScreen
      step={2}
      title={t('onboarding_sa_payment_detail.bank_info.copy_transfer_content')}
      footer={
        <WSubmitButton
          label={t('onboarding_sa_payment_detail.bank_info.confirm_money_transfer')}
          accessibilityLabel="confirm-money-transfer"
          tapId="confirm-money-transfer"
          disabled={!isPayable(transfer)}
          loading={isConfirming}
          onPress={confirm}
        />
      }
    >
      <TransferGate transfer={transfer}>
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} gap={16}>
          <Details transfer={transfer} />
          <WWarningBox text={t('onboarding_sa_payment_detail.bank_info.copy_transfer_content_desc')} />
        </Box>
      </TransferGate>
    </RoadScreen>
  );
};
