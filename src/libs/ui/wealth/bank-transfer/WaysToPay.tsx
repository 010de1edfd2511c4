import { useState } from 'react';
import { useTranslation } from '@/core/texts';
import { Box } from '../../atoms/Box';
import type { WBankTransferLayoutProps } from './layoutProps';
import { spareAccountsFor } from './receivingAccounts';
import { TransferTabBar } from './TransferTabBar';
import type { useReceivingAccounts } from './useReceivingAccounts';
import { WBankTransferManualTab } from './WBankTransferManualTab';
import { WBankTransferQRTab } from './WBankTransferQRTab';

export interface WaysToPayProps extends WBankTransferLayoutProps {
  receiving: ReturnType<typeof useReceivingAccounts>;
  confirm: () => void;
  isConfirming: boolean;
  /** Called when the last step opens, which stands below the others. */
  onLastStep: () => void;
}

/** Both ways to make the transfer. What was done in one is still there after a look at the other. */
export const WaysToPay = ({ receiving, noQRPrefix, onLastStep, ...payment }: WaysToPayProps) => {
  const { t } = useTranslation();
  const [tab, setTab] = useState<'qr' | 'manual'>('qr');
  const { accounts, isLoading } = receiving;
  const byHand =
    accounts.length > 0 || isLoading ? accounts : spareAccountsFor(payment.productType, payment.usingBanks);
  return (
    <Box>
      <TransferTabBar
        tabs={[
          { id: 'qr', title: t('bank_transfer.qr_tab') },
          { id: 'manual', title: t('bank_transfer.manual_tab') },
        ]}
        active={tab}
        onSelect={setTab}
      />
      {payment.renderHeader}
      <Box display={tab === 'qr' ? 'flex' : 'none'}>
        <WBankTransferQRTab {...payment} accounts={accounts} noPrefix={noQRPrefix} onLastStep={onLastStep} />
      </Box>
      <Box display={tab === 'manual' ? 'flex' : 'none'}>
        <WBankTransferManualTab {...payment} accounts={byHand} />
      </Box>
    </Box>
  );
};
