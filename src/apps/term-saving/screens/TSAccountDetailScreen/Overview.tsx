import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { useEffect } from 'react';
import { useDisclosure, useInterestRateString, useTimeProgress } from '@/core/hooks';
import { calculateActualReceiveTermSaving } from '@/core/savings';
import { saveAppSetting, useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { deductedDong, dayjs, formatDayInVietnam, inDong } from '@/core/utils';
import {
  Box,
  HStack,
  Text,
  TouchArea,
  WFacts,
  WInfoBox,
  WInfoBoxItem,
  WProgressBar,
  type Fact,
} from '@/libs/ui';
import type { TSAccount } from '../../api/accounts';
import { TSChangePolicyPopup } from '../../components/TSChangePolicyPopup';
import { signedDong } from '../../logic/formatting';
import { useRemoveManagementFeeDate } from './useRemoveManagementFeeDate';

const ID = 'ts_account_detail_screen';
/** A running term never looks finished. */
const MOST_PROGRESS = 98.5;

interface AccountProps {
  account: TSAccount;
}

/** Explains once, and whenever it is asked for, when a term begins. */
const usePolicy = () => {
  const dispatch = useAppDispatch();
  const isSeen = useAppSelector(({ appSetting }) => appSetting.isSeenTSChangePolicy);
  const { isVisible, onShow, onHide } = useDisclosure();
  useEffect(() => {
    if (!isSeen) onShow();
    // Only the opening of the screen asks.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  const close = () => {
    onHide();
    dispatch(saveAppSetting({ isSeenTSChangePolicy: true }));
  };
  return { isVisible, onShow, close };
};

const StartDate = ({ account }: AccountProps) => {
  const { t } = useTranslation();
  const policy = usePolicy();
  return (
    <>
      <TouchArea
        label={t('ts_account_detail.start_date')}
        flexDirection="row"
        alignItems="center"
        gap={4}
        onPress={policy.onShow}
      >
        <Text size={12} lineHeight={18} color={themeColors.text60}>
          {formatDayInVietnam(account.startDate)}
        </Text>
        <InfoIcon size={14} color={themeColors.text40} />
      </TouchArea>
      <TSChangePolicyPopup visible={policy.isVisible} onRequestClose={policy.close} />
    </>
  );
};

/** The balance, and how much of the term has passed. */
export const Balance = ({ account }: AccountProps) => {
  const { t, tx } = useTranslation();
  const { percentage, daysLeft } = useTimeProgress(account.startDate, account.maturityDate);
  return (
    <Box padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
      <Text color={themeColors.text70}>{tx(account.product?.name ?? '')}</Text>
      <Text
        bold
        size={28}
        lineHeight={40}
        numberOfLines={1}
        adjustsFontSizeToFit
        testID={`${ID}.balance.text`}
      >
        {inDong(account.balance)}
      </Text>
      <Box marginTop={12} marginBottom={6}>
        <WProgressBar percentage={percentage} maxPercentage={MOST_PROGRESS} />
      </Box>
      <HStack>
        <StartDate account={account} />
        {daysLeft > 0 ? (
          <Text semiBold size={12} lineHeight={18} color={themeColors.primary100}>
            {t('ts_account_detail.days_left', { days: daysLeft, count: daysLeft })}
          </Text>
        ) : null}
        <Text size={12} lineHeight={18} color={themeColors.text60}>
          {formatDayInVietnam(account.maturityDate)}
        </Text>
      </HStack>
    </Box>
  );
};

/** What the account has earned so far, and what it will have earned at the end of its term. */
export const Profit = ({ account }: AccountProps) => {
  const { t } = useTranslation();
  const { holdingDays } = useTimeProgress(account.startDate, account.maturityDate);
  const { interestAmount, taxAmount, feeAmount, netInterestAmount } = account.previewSettlement ?? {};
  const { netInterest } = calculateActualReceiveTermSaving({
    amount: account.balance ?? 0,
    feeRate: account.managementFeeRate ?? 0,
    holdingDays,
    interestRate: account.product?.matureInterestRate?.interestRate ?? 0,
  });
  const rows: [name: string, label: string, value: string, color?: string][] = [
    ['earned', t('ts_account_detail.earned_so_far'), signedDong(netInterest), themeColors.interestColor],
    ['interest', t('ts_account_detail.interest_at_maturity'), signedDong(interestAmount)],
    ['tax', t('common.tax'), deductedDong(taxAmount)],
  ];
  if (feeAmount) rows.push(['fee', t('ts_account_detail.management_fee'), deductedDong(feeAmount)]);
  rows.push([
    'net',
    t('ts_account_detail.net_at_maturity'),
    signedDong(netInterestAmount),
    themeColors.interestColor,
  ]);
  return (
    <WInfoBox marginTop={12}>
      {rows.map(([name, label, text, color]) => (
        <WInfoBoxItem
          key={name}
          leftComponent={{ top: { text: label } }}
          rightComponent={{ top: { text, color } }}
          accessibilityLabel={name}
          testIDScreen={ID}
        />
      ))}
    </WInfoBox>
  );
};

/** Accounts from before the fee was given up still tell what they pay. */
const useFeeText = ({ managementFeeRate, startDate }: TSAccount) => {
  const { releaseRemoveManagementFeeDate } = useRemoveManagementFeeDate();
  const rate = useInterestRateString(managementFeeRate);
  const isOld = dayjs(startDate).isBefore(releaseRemoveManagementFeeDate);
  return managementFeeRate || isOld ? rate : undefined;
};

export const Facts = ({ account }: AccountProps) => {
  const { t } = useTranslation();
  const rate = useInterestRateString(account.product?.matureInterestRate?.interestRate ?? 0);
  const fee = useFeeText(account);
  const rows: Fact[] = [
    [t('common.saving_code'), account.code],
    [t('common.interest_rate'), rate],
    [t('ts_account_detail.deposit_amount'), inDong(account.depositAmount)],
  ];
  if (account.withdrawnAmount) {
    rows.push([t('ts_account_detail.withdrawn_amount'), inDong(account.withdrawnAmount)]);
  }
  if (account.availableBalance !== account.balance) {
    rows.push([t('ts_account_detail.available_balance'), inDong(account.availableBalance)]);
  }
  if (fee) rows.push([t('ts_account_detail.management_fee'), fee]);
  return <WFacts marginTop={12} facts={rows} copied={account.code} testIDScreen={ID} />;
};
