/*
 * Draws the manual way to pay into an account: the bank's details with lines to copy, a warning, a
 * link to instructions and a button to confirm. It reads nothing about the account itself; the
 * details, the content of the transfer and the reaction to the button come from its parent. The
 * one thing it finds out alone is whether notifications are allowed, which decides if the card
 * asking for them shows.
 */
import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { usePushNotificationPermission } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  ReceivingAccount,
  STAllowNotificationPermissionCard,
  STButton,
  STText,
  TouchArea,
  WBankInfoCopyLine,
  WWarningBox,
  type PaymentBankInfo,
} from '@/libs/ui';

interface STFRSDepositManualTabProps {
  account: PaymentBankInfo;
  /** What the transfer has to say. */
  content: string;
  /**
   * Called without arguments on the button's press. Whether the money has arrived isn't checked
   * here, so that is left to the parent.
   */
  onPressConfirm: () => void;
}

/**
 * Goes to the copy lines as the prefix of their test ids, and to the notification card as the
 * screen it is shown on.
 */
const SCREEN = 'STFRSDepositInfo';

/** The details of the transfer, to be copied into the bank's app one by one. */
export const STFRSDepositManualTab = ({ account, content, onPressConfirm }: STFRSDepositManualTabProps) => {
  const { t } = useTranslation();
  const { isAllowedNotification } = usePushNotificationPermission();
  // There is one account, so it is the whole list and the selected entry at once, and selecting
  // does nothing. The branch line is left out when the branch is missing or empty, and has no copy
  // button, as null takes its place. The content is shown just as it came: an empty one would
  // leave an empty line that can still be copied, so the parent should pass it only once it is
  // known.
  return (
    <Box gap={16} paddingTop={16}>
      <STText>{t('bank_transfer.instruction')}</STText>
      <Box gap={16} padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
        <ReceivingAccount accounts={[account]} selected={account} onSelect={() => undefined} />
        {account.bankBranch ? (
          <WBankInfoCopyLine
            label="stock.frs_deposit_info.branch"
            value={account.bankBranch}
            copyComponent={null}
          />
        ) : null}
        <WBankInfoCopyLine
          label="stock.frs_deposit_info.account_number"
          value={account.accountNumber}
          accessibilityLabel="copy_bank_account"
          testIDScreen={SCREEN}
        />
        <WBankInfoCopyLine
          label="stock.frs_deposit_info.payment_content_required"
          value={content}
          accessibilityLabel="copy_content"
          testIDScreen={SCREEN}
        />
      </Box>
      <WWarningBox text={t('stock.frs_deposit_info.warning_message')} />
      <TouchArea
        accessibilityLabel="see-transfer-instruction"
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        paddingVertical={8}
        onPress={() => navigate('BankTransferInstructionScreen', { variant: 'stock' })}
      >
        <STText semiBold color={themeColors.primary100}>
          {t('bank_transfer.see_instruction')}
        </STText>
        <CaretRightIcon size={16} color={themeColors.primary100} />
      </TouchArea>
      {!isAllowedNotification && <STAllowNotificationPermissionCard fromScreen={SCREEN} />}
      <STButton
        title={t('bank_transfer.banked')}
        accessibilityLabel="confirm-payment-manual"
        onPress={onPressConfirm}
      />
    </Box>
  );
};
