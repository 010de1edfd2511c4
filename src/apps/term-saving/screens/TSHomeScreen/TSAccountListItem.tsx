import { useInterestRateString, useTimeProgress } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { calculateActualReceiveTermSaving } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam, inDong } from '@/core/utils';
import {
  Box,
  HStack,
  MaveloCircleIcon,
  Text,
  TSTextColumn,
  WButton,
  WProgressBar,
  type BoxProps,
} from '@/libs/ui';
import type { TSAccountRow } from '../../api/accounts';
import { signedDong } from '../../logic/formatting';

interface TSAccountListItemProps extends BoxProps {
  item: TSAccountRow;
  index: number;
  onPressWithdraw: (pid?: string | null) => void;
  /** The account whose withdrawal is being checked; one at a time. */
  checkedPid?: string;
  testIDScreen?: string;
}

/** A running term never looks finished. */
const MOST_PROGRESS = 98.5;

/** The interest of the whole term, before fee and tax. */
const interestOf = ({ balance, managementFeeRate, product }: TSAccountRow) => {
  const { interestRate, duration } = product?.matureInterestRate ?? {};
  if (typeof interestRate !== 'number') return '';
  const { interest } = calculateActualReceiveTermSaving({
    amount: balance ?? 0,
    feeRate: managementFeeRate ?? 0,
    holdingDays: duration ?? 0,
    interestRate,
  });
  return signedDong(interest);
};

const Term = ({ item: { startDate, maturityDate } }: Pick<TSAccountListItemProps, 'item'>) => {
  const { t } = useTranslation();
  const { percentage, daysLeft } = useTimeProgress(startDate, maturityDate);
  const date = formatDayInVietnam(maturityDate) || '---';
  return (
    <Box marginTop={16}>
      <WProgressBar percentage={percentage} maxPercentage={MOST_PROGRESS} />
      <Text marginTop={6} size={12} lineHeight={18} color={themeColors.text60}>
        {daysLeft > 0
          ? t('ts_overview_tab.settlement_date', { date })
          : t('ts_overview_tab.settlement_on', { date })}
      </Text>
    </Box>
  );
};

/** One term account, with the ways to its detail and to its money. */
export const TSAccountListItem = ({
  item,
  index,
  onPressWithdraw,
  checkedPid,
  testIDScreen = '',
  ...frame
}: TSAccountListItemProps) => {
  const { t, tx } = useTranslation();
  const rate = useInterestRateString(item.product?.matureInterestRate?.interestRate ?? 0);
  const id = `${testIDScreen}.account_${index}`;
  return (
    <Box
      testID={`${id}.box`}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
      {...frame}
    >
      <HStack flexWrap="wrap" gap={12}>
        <MaveloCircleIcon width={44} height={44} />
        <TSTextColumn
          flexGrow={1}
          label={tx(item.product?.name ?? '')}
          value={inDong(item.balance)}
          accessibilityLabel={`account_${index}_balance`}
          testIDScreen={testIDScreen}
        />
        <TSTextColumn
          marginLeft="auto"
          alignItems="flex-end"
          label={rate}
          value={interestOf(item)}
          valueColor={themeColors.interestColor}
          accessibilityLabel={`account_${index}_interest`}
          testIDScreen={testIDScreen}
        />
      </HStack>
      <Term item={item} />
      {item.hasPendingWithdraw ? (
        <Text
          marginTop={6}
          size={12}
          lineHeight={18}
          color={themeColors.warning100}
          testID={`${id}_pending.text`}
        >
          {t('ts_account_detail.warning_title')}
        </Text>
      ) : null}
      <Box flexDirection="row" gap={12} marginTop={12}>
        <WButton
          flex={1}
          minHeight={40}
          variation="secondary"
          label={t('ts_overview_tab.withdraw')}
          loading={checkedPid === item.pid}
          disabled={!!checkedPid && checkedPid !== item.pid}
          testID={`${id}_withdraw.touch_area`}
          onPress={() => onPressWithdraw(item.pid)}
        />
        <WButton
          flex={1}
          minHeight={40}
          label={t('ts_overview_tab.see_details')}
          testID={`${id}_details.touch_area`}
          onPress={() => navigate('TSAccountDetailScreen', { id: item.pid ?? '' })}
        />
      </Box>
    </Box>
  );
};
