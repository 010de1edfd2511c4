import { RodizoRoundLogo } from '@/assets/icons/RodizoRoundLogo';
import { RodizoPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { returnTo, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useStockAccountStatus } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { fullNameOf } from '@/core/utils';
import {
  Box,
  ReceivingAccount,
  STDepositTemplate,
  STText,
  WBankInfoCopyLine,
  type PaymentBankInfo,
} from '@/libs/ui';
import { convertToUnSign } from '../logic/payer';

const SCREEN = 'STRodizoDepositInfo';
const BANK = 'VPBank';
const NOTIFICATION_TEXTS = {
  invitation: 'stock.rodizo_deposit_info.allow_notification_content',
  action: 'stock.rodizo_deposit_info.go_to_settings',
} as const;

/** The sub-account's own number at the bank. Without one there is nothing to transfer to. */
const useReceivingAccount = () => {
  const { t } = useTranslation();
  const { accountType } = useRouteParams(SCREEN);
  const custodyCode = useAppSelector(({ stock }) => stock.rodizoAccount?.custody_code);
  const payer = convertToUnSign(useAppSelector(({ user }) => fullNameOf(user)));
  const account: PaymentBankInfo = {
    bankName: BANK,
    accountName: `${payer}-${t('stock.rodizo_deposit.jb_vietnam')}`,
    accountNumber: custodyCode && accountType ? `${custodyCode}${accountType}` : '',
  };
  return { account, content: `${payer} Nop tien`.trim() };
};

const Details = ({ account }: { account: PaymentBankInfo }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  return (
    <>
      <STText>{t('stock.rodizo_deposit_info.instruction')}</STText>
      <Box gap={16} padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
        <ReceivingAccount
          accounts={[account]}
          selected={account}
          onSelect={() => undefined}
          ownerLabel="stock.rodizo_deposit_info.account_owner"
        />
        <WBankInfoCopyLine
          label="stock.rodizo_deposit_info.account_number"
          value={account.accountNumber}
          accessibilityLabel="copy_bank_account"
          copyId="copy-item"
          onCopied={() =>
            logEvent('stock_deposit_copy', {
              title: 'stock.rodizo_deposit_info.account_number',
              stock_account: 'Rodizo',
            })
          }
          testIDScreen={SCREEN}
        />
      </Box>
    </>
  );
};

/** How money gets into a sub-account at the partner: by a transfer of any amount to its own number. */
export const STRodizoDepositInfo = () => {
  const { t } = useTranslation();
  const { from_screen, accountId } = useRouteParams(SCREEN);
  const { account, content } = useReceivingAccount();
  const { fetchRodizo } = useStockAccountStatus();
  return (
    <STDepositTemplate
      title={t('stock.rodizo_deposit_info.screen_title')}
      intro={t('stock.rodizo_deposit.any_amount')}
      processing={{
        title: t('stock.rodizo_deposit_info.rodizo_processing_your_payment'),
        description: t('stock.rodizo_deposit_info.rodizo_processing_your_payment_description'),
      }}
      account={account}
      content={content}
      isContentFree
      state={account.accountNumber ? 'read' : 'failed'}
      onRetry={() => void fetchRodizo()}
      manual={<Details account={account} />}
      logo={<RodizoRoundLogo width={56} height={56} />}
      onSeeAssets={() =>
        returnTo('STPortfolioDetailScreen', {
          accountType: StockAccount.RODIZO,
          tabIndex: RodizoPortfolioTabIndex.assets,
          accountId,
        })
      }
      notificationTexts={NOTIFICATION_TEXTS}
      stockAccount="Rodizo"
      fromScreen={from_screen}
      testIDScreen={SCREEN}
    />
  );
};
