import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import { XIcon } from 'phosphor-react-native/src/icons/X';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, formatNumber, normalizeDate } from '@/core/utils';
import { Box, Center, Text } from '@/libs/ui';
import type { RewardPeriod } from '../../api/referees';

const Mark = ({ status }: Pick<RewardPeriod, 'status'>) => {
  const circle = { width: 20, height: 20, borderRadius: 10 };
  if (status === 'FULFILLED') {
    return (
      <Center {...circle} backgroundColor={themeColors.primary100}>
        <CheckIcon size={12} weight="bold" color={themeColors.iconInButton} />
      </Center>
    );
  }
  if (status === 'FAILED') {
    return (
      <Center {...circle} backgroundColor={themeColors.destructive}>
        <XIcon size={12} weight="bold" color={themeColors.white} />
      </Center>
    );
  }
  const border = status === 'PENDING' ? themeColors.warning : themeColors.text40;
  return <Box {...circle} borderWidth={2} borderColor={border} />;
};

const dateOf = ({ status, fulfilledAt, failedAt, expectedFulfilledAt }: RewardPeriod) => {
  const dates: Partial<Record<string, string | null>> = {
    FULFILLED: fulfilledAt,
    FAILED: failedAt,
    PENDING: expectedFulfilledAt,
  };
  const date = dates[status ?? ''];
  return date ? formatDate(normalizeDate(date)) : '';
};

const useStatusText = (status?: string | null) => {
  const { tx } = useTranslation();
  const key = `referee_detail.${status}`;
  const text = tx(key);
  return text === key ? '' : text;
};

/** One reward that a friend brings. */
export const CardItem = ({ data, index }: { data: RewardPeriod; index: number }) => {
  const { t } = useTranslation();
  const statusText = useStatusText(data.status);
  const isPaid = data.status === 'FULFILLED';
  return (
    <Box padding={16} borderRadius={12} backgroundColor={themeColors.primary5}>
      <Box flexDirection="row" alignItems="center">
        <Mark status={data.status} />
        <Box flex={1} marginLeft={12}>
          <Text semiBold>{t('referee_detail.receive_time', { time: index })}</Text>
          <Text size={12} lineHeight={18} color={themeColors.text60}>
            {statusText}
          </Text>
        </Box>
        <Box alignItems="flex-end">
          <Text bold color={isPaid ? themeColors.positive100 : themeColors.text80}>
            {isPaid
              ? formatNumber(data.rewardAmount ?? 0, { showCurrency: true, showSign: 'always' })
              : '---'}
          </Text>
          <Text size={12} lineHeight={18} color={themeColors.text60}>
            {dateOf(data)}
          </Text>
        </Box>
      </Box>
      {data.status === 'FAILED' ? (
        <Box marginTop={12} padding={12} borderRadius={8} backgroundColor={themeColors.destructive10}>
          <Text size={12} lineHeight={18} color={themeColors.destructiveText}>
            {data.notes ?? t('referee_detail.failed_note')}
          </Text>
        </Box>
      ) : null}
    </Box>
  );
};
