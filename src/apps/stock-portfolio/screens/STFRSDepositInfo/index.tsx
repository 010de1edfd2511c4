/*
 * Shows where to send money for the own stock account and what the transfer has to say.
 * `useReceivingAccount` supplies the account, the content and the state of reading them, and
 * `STDepositTemplate` lays them out with the manual details drawn here. The template also gets a
 * way to look up deposits and one to leave for the account's assets. Copies are logged from the
 * details, with the key of the copied line's text.
 */
import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { MaveloRoundLogo } from '@/assets/icons/MaveloRoundLogo';
import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { navigate, returnTo, useRouteParams } from '@/core/navigation';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  ReceivingAccount,
  STDepositTemplate,
  STText,
  TouchArea,
  WBankInfoCopyLine,
  WWarningBox,
  type PaymentBankInfo,
} from '@/libs/ui';
import { useReadDeposits, useReceivingAccount } from './useReceivingAccount';

/**
 * Must stay the name of the route: `useRouteParams` reads the params by it, and the test ids use
 * it as well.
 */
const SCREEN = 'STFRSDepositInfo';

/** The details of the transfer, to be copied into the bank's app one by one. */
const Details = ({ account, content }: { account: PaymentBankInfo; content: string }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  // Takes the title first and returns the handler, so that rendering a line logs nothing and only
  // a finished copy does. The title is the key and not the translated text, so it is the same in
  // every language.
  const logCopy = (title: TextKey) => () =>
    logEvent('stock_deposit_copy', { title, stock_account: 'Mavelo' });
  // While the content is empty, the line shows dashes and null removes its copy button, so nobody
  // pastes `------` into a transfer. Once there is content, undefined leaves the line its usual
  // button. The branch line appears only for an account that has one, which the customer's own
  // number never does.
  return (
    <>
      <STText>{t('bank_transfer.instruction')}</STText>
      <Box gap={16} padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
        <ReceivingAccount
          usesOwnLogos
          accounts={[account]}
          selected={account}
          onSelect={() => undefined}
          note={t('stock.frs_deposit_info.screen_node')}
          ownerLabel="stock.frs_deposit_info.account_owner"
        />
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
          copyId="copy-item"
          onCopied={logCopy('stock.frs_deposit_info.account_number')}
          testIDScreen={SCREEN}
        />
        <WBankInfoCopyLine
          label="stock.frs_deposit_info.payment_content_required"
          value={content || '------'}
          copyComponent={content ? undefined : null}
          accessibilityLabel="copy_content"
          copyId="copy-item"
          onCopied={logCopy('stock.frs_deposit_info.payment_content_required')}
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
    </>
  );
};

/**
 * Needs nothing from the component, so it stands outside and is the same function on each render.
 * No `accountId` is given, as that names a sub-account at the partner.
 */
const seeAssets = () =>
  returnTo('STPortfolioDetailScreen', {
    accountType: StockAccount.FRS,
    tabIndex: FRSPortfolioTabIndex.assets,
  });

/** How money gets into the own account: by a transfer of any amount. */
export const STFRSDepositInfo = () => {
  const { t } = useTranslation();
  // Tells which screen led here, if that one said so; it is only passed on to the template.
  const { from_screen } = useRouteParams(SCREEN);
  // The state stays `loading` when the read has ended but no account number is known yet, so an
  // empty number isn't presented as ready. The content is an empty string, never null, until it is
  // known.
  const { account, content, state, retry } = useReceivingAccount();
  // A function and not a value: the template can ask again later and compare. It gives the time of
  // the latest successful deposit among the 20 movements it asks for, 0 if there is none, and
  // undefined if there was no answer.
  const readDeposits = useReadDeposits();
  // `retry` reads the content and the customer's own number anew, both together. The details are
  // handed over as a finished element, so they follow each new account or content by rendering
  // this component again.
  return (
    <STDepositTemplate
      intro={t('stock.frs_deposit_info.any_amount')}
      account={account}
      content={content}
      state={state}
      onRetry={retry}
      manual={<Details account={account} content={content} />}
      logo={<MaveloRoundLogo width={56} height={56} />}
      onSeeAssets={seeAssets}
      readDeposits={readDeposits}
      notificationTexts={{
        invitation: 'stock.frs_deposit_info.allow_notification_content',
        action: 'stock.frs_deposit_info.go_to_settings',
      }}
      stockAccount="Mavelo"
      fromScreen={from_screen}
      testIDScreen={SCREEN}
    />
  );
};
