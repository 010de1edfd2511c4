import { ChatCircleTextIcon } from 'phosphor-react-native/src/icons/ChatCircleText';
import { useInterestRateString, useTimeProgress } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { formatDayInVietnam, inDong } from '@/core/utils';
import {
  Box,
  Button,
  Caption,
  type Fact,
  HStack,
  Text,
  WFacts,
  WProgressBar,
  WRemindContractCard,
} from '@/libs/ui';
import type { TabProps } from './GroupTab';

const UNKNOWN = '--';

const Term = ({ account }: Pick<TabProps, 'account'>) => {
  const { t } = useTranslation();
  const { percentage } = useTimeProgress(account?.approvedDate, account?.maturityDate);
  return (
    <Box paddingVertical={12}>
      <WProgressBar percentage={percentage} />
      <HStack marginTop={8}>
        <Caption>{t('group_details.start_date')}</Caption>
        <Caption>{t('group_details.end_date')}</Caption>
      </HStack>
      <HStack>
        <Text bold>{formatDayInVietnam(account?.approvedDate) || UNKNOWN}</Text>
        <Text bold>{formatDayInVietnam(account?.maturityDate) || UNKNOWN}</Text>
      </HStack>
    </Box>
  );
};

interface NoticeProps extends Pick<TabProps, 'group' | 'account'> {
  isWaiting: boolean;
}

const Notice = ({ group, account, isWaiting }: NoticeProps) => {
  const earlyRate = group.campaign?.product?.prematureInterestRates?.[0]?.interestRate;
  const interestRateString = useInterestRateString(earlyRate);
  const isEndNear = account?.isNotifyBeforeFreezingTime || account?.isFreezingTime;
  const endDate = formatDayInVietnam(account?.maturityDate) || UNKNOWN;
  const text = isEndNear ? 'group_details.warning_settlement' : 'group_details.withdraw_description';
  return (
    <Box
      flexDirection="row"
      marginTop={16}
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.warning10}
    >
      <ChatCircleTextIcon size={20} color={themeColors.warning100} />
      <Text flex={1} marginLeft={12}>
        <Trans
          i18nKey={isWaiting ? 'group_details.earns_from_contract' : text}
          values={isEndNear ? { endDate } : { interestRateString }}
          components={{ bold: <Text bold />, italic: <Text fontStyle="italic" /> }}
        />
      </Text>
    </Box>
  );
};

const Withdrawal = ({ group, account, isWaiting, testIDScreen }: TabProps & NoticeProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { balance, pid, isFreezingTime } = account ?? {};
  const withdraw = () => {
    if (typeof balance !== 'number' || !pid || !group.pid) return;
    logEvent('start_leave_group', { group_id: group.pid });
    navigate('GSConfirmWithdrawScreen', { groupPid: group.pid, accountPid: pid, withdrawalAmount: balance });
  };
  return (
    <Box marginTop={20} gap={12}>
      {isFreezingTime ? (
        <Text textAlign="center" color={themeColors.text70}>
          {t('group_details.settlement_please_wait')}
        </Text>
      ) : null}
      <Button
        variation="secondary"
        label={t('common.withdraw')}
        accessibilityLabel="withdraw"
        testIDScreen={testIDScreen}
        // Whoever has saved nothing leaves this way, too.
        disabled={!!isFreezingTime || isWaiting || typeof balance !== 'number'}
        onPress={withdraw}
      />
    </Box>
  );
};

/** What the customer has in the group, and the way out. */
export const MemberTab = (props: TabProps) => {
  const { t } = useTranslation();
  const { group, account } = props;
  // What has come in before the contract was signed is the customer's, too; the account has it from then on.
  const held = account && (account.balance || (group.balance ?? account.balance));
  const isWaiting = !!held && account.balance === 0;
  // What it will earn depends on the day of the signature.
  const interest = isWaiting ? undefined : account?.matureInterestAmount;
  const total = typeof held === 'number' && typeof interest === 'number' ? held + interest : undefined;
  const rows: Fact[] = [
    [t('deposit.interest_rate_title'), useInterestRateString(account?.interestRate)],
    [t('group_details.interesting_settlement'), inDong(interest), themeColors.interestColor],
    [t('group_details.totalAmountProfit'), inDong(total)],
    [t('group_details.package_id'), account?.code ?? UNKNOWN],
  ];
  return (
    <>
      <Text textAlign="center" color={themeColors.text70}>
        {t('group_details.user_total_amount')}
      </Text>
      <Text bold size={28} lineHeight={38} textAlign="center">
        {inDong(held)}
      </Text>
      {isWaiting ? (
        <>
          <Text semiBold textAlign="center" color={themeColors.warning100}>
            {t('group_details.waits_for_contract')}
          </Text>
          <WRemindContractCard marginTop={16} marginHorizontal={0} marginBottom={0} />
        </>
      ) : null}
      <WFacts facts={rows} marginTop={16}>
        <Term account={account} />
      </WFacts>
      <Notice {...props} isWaiting={isWaiting} />
      <Withdrawal {...props} isWaiting={isWaiting} />
    </>
  );
};
