import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, generateTestProps } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import type { PaymentBankInfo } from '../../constants/receivingAccounts';
import { ReceivingAccount } from './ReceivingAccount';
import { WBankInfoCopyLine } from './WBankInfoCopyLine';

export interface WBankInfoProps {
  banks: readonly PaymentBankInfo[];
  /** The account that the customer transfers to. */
  paymentBankInfo?: PaymentBankInfo;
  onChangeBank: (bank: PaymentBankInfo) => void;
  /** In dong. */
  amount: number;
  /** What the transfer must say. */
  packageId?: string;
  productType?: string;
  testIDScreen?: string;
}

/** Everything that a transfer by hand needs, ready to be copied. */
export const WBankInfo = ({
  banks,
  paymentBankInfo,
  onChangeBank,
  amount,
  packageId = '',
  productType,
  testIDScreen = '',
}: WBankInfoProps) => {
  const { t } = useTranslation();
  return (
    <Box
      {...generateTestProps(`${testIDScreen}.bank_information_container.view`)}
      padding={16}
      gap={16}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
    >
      <ReceivingAccount
        accounts={banks}
        selected={paymentBankInfo}
        onSelect={onChangeBank}
        usesOwnLogos={productType === 'zlp'}
      />
      {productType === 're' && (
        <Text
          size={12}
          lineHeight={18}
          fontStyle="italic"
          testID={`${testIDScreen}.bank_information_re_notice.text`}
        >
          {t('bank_transfer.re_notice')}
        </Text>
      )}
      <WBankInfoCopyLine
        label="bank_transfer.account_number"
        value={paymentBankInfo?.accountNumber ?? ''}
        accessibilityLabel="copy_bank_account"
        testIDScreen={testIDScreen}
      />
      <WBankInfoCopyLine
        label="bank_transfer.amount"
        value={formatNumber(amount, { showCurrency: true })}
        copyValue={String(amount)}
        accessibilityLabel="copy_amount"
        testIDScreen={testIDScreen}
      />
      <WBankInfoCopyLine
        label="bank_transfer.transfer_required"
        value={packageId}
        accessibilityLabel="copy_package_id"
        testIDScreen={testIDScreen}
      />
    </Box>
  );
};
