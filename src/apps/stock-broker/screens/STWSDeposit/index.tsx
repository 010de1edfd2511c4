import { useEffect, useState } from 'react';
import { useWhile } from '@/core/hooks';
import { goBack } from '@/core/navigation';
import { useWSAccountInfo } from '@/core/portfolio';
import { formatAmount } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Box, STText, WListState, WPlaceholder } from '@/libs/ui';
import { useDepositBanks, type DepositBank, type DepositBranch } from '../../api/banks';
import { BrokerFrame } from '../../components/BrokerFrame';
import { BankChoice, BranchChoice } from './choices';
import { TransferDetails } from './TransferDetails';

/** What the broker knows a deposit by, once the account is read. */
const useDeposit = () => {
  const logEvent = useLogEvent();
  const { accountInfo, state: accountState, getWSAccountInfo } = useWSAccountInfo();
  const { banks, state, getBanks } = useDepositBanks();
  useEffect(() => {
    logEvent('stock_visit_deposit', { stock_account: 'ACBS' });
    void getWSAccountInfo();
    void getBanks();
  }, [logEvent, getWSAccountInfo, getBanks]);
  // The broker tells of no deposit: what has arrived is seen in the buying power.
  useWhile(!!accountInfo, getWSAccountInfo);
  const { account_holder_name: holder, trading_account_number: number } = accountInfo ?? {};
  return {
    banks,
    buyingPower: accountInfo?.buying_power,
    content: number && `${holder ?? ''} chuyen tien vao TK GDCK ${number}`.trim(),
    state: state === 'read' ? accountState : state,
    retry: () => {
      void getWSAccountInfo();
      void getBanks();
    },
  } as const;
};

const Choices = () => (
  <Box gap={12}>
    <WPlaceholder height={48} radius={12} />
    <WPlaceholder height={48} radius={12} />
  </Box>
);

/** Money comes into the account at the broker by a transfer to one of the broker's own accounts. */
export const STWSDeposit = () => {
  const { t } = useTranslation();
  const { banks, buyingPower, content, state, retry } = useDeposit();
  const [bank, setBank] = useState<DepositBank>();
  const [branch, setBranch] = useState<DepositBranch>();
  const chooseBank = (chosen: DepositBank) => {
    setBank(chosen);
    setBranch(undefined);
  };
  return (
    <BrokerFrame
      roundBackIcon
      onBackPress={goBack}
      title={t('stock.ws_deposit.deposit_to_acbs_account_label')}
    >
      {banks && content ? (
        <>
          <STText bold>
            {t('stock.ws_buy.buying_power', { buyingPower: formatAmount(buyingPower, true) })}
          </STText>
          <BankChoice banks={banks} chosen={bank} onChoose={chooseBank} />
          <BranchChoice bank={bank} chosen={branch} onChoose={setBranch} />
          {branch ? (
            <TransferDetails branch={branch} content={content} />
          ) : (
            <STText color={themeColors.text60}>{t('stock.ws_deposit.choose_hint')}</STText>
          )}
        </>
      ) : (
        <WListState
          state={state}
          what={t('stock.ws_deposit.banks')}
          placeholder={<Choices />}
          onRetry={retry}
          testIDScreen="STWSDeposit"
        />
      )}
    </BrokerFrame>
  );
};
