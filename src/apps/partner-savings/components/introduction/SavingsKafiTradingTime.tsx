import { MinusCircleIcon } from 'phosphor-react-native/src/icons/MinusCircle';
import { PlusCircleIcon } from 'phosphor-react-native/src/icons/PlusCircle';
import type { ReactNode } from 'react';
import { KafiTransparentLogo } from '@/assets/images/KafiTransparentLogo';
import { useFocusedRead } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { dayjs } from '@/core/utils';
import { Box, Caption, Text } from '@/libs/ui';
import { getKafiWorkingTime } from '../../api/hours';

const WIDTHS = [1.2, 1.1, 1];

const Row = ({ cells, isHead }: { cells: ReactNode[]; isHead?: boolean }) => (
  <Box
    flexDirection="row"
    borderTopWidth={isHead ? 0 : 1}
    borderColor={themeColors.breakLine}
    backgroundColor={isHead ? themeColors.primary5 : undefined}
  >
    {cells.map((cell, column) => (
      <Box
        key={column}
        flex={WIDTHS[column]}
        flexDirection="row"
        alignItems="center"
        gap={6}
        padding={12}
        borderLeftWidth={column ? 1 : 0}
        borderColor={themeColors.breakLine}
      >
        {typeof cell === 'string' ? (
          <Text flex={1} bold={column === 0}>
            {cell}
          </Text>
        ) : (
          cell
        )}
      </Box>
    ))}
  </Box>
);

const hourOf = (time?: string) => (time ? dayjs(time).format('HH:mm') : '--');

/** When money that comes or goes is handled, by the phone's clock. */
export const SavingsKafiTradingTime = () => {
  const { t } = useTranslation();
  const { data } = useFocusedRead(getKafiWorkingTime);
  const from = hourOf(data?.from);
  const to = hourOf(data?.to);
  return (
    <Box gap={12}>
      <Text bold size={16} lineHeight={24}>
        {t('sa_kafi_intro.trading_time')}
      </Text>
      <Box borderWidth={1} borderRadius={12} borderColor={themeColors.breakLine} overflow="hidden">
        <Row
          isHead
          cells={[
            <Box key="time" gap={4}>
              <Box marginLeft={-4}>
                <KafiTransparentLogo width={45} height={20} />
              </Box>
              <Text semiBold>{t('sa_kafi_intro.time_label')}</Text>
            </Box>,
            <>
              <PlusCircleIcon size={16} color={themeColors.primary100} />
              <Text semiBold>{t('sa_kafi_intro.deposit')}</Text>
            </>,
            <>
              <MinusCircleIcon size={16} color={themeColors.primary100} />
              <Text semiBold>{t('sa_kafi_intro.withdraw')}</Text>
            </>,
          ]}
        />
        <Row
          cells={[
            t('sa_kafi_intro.in_trading_time', { from, to }),
            t('sa_kafi_intro.deposit_in_trading_time'),
            t('sa_kafi_intro.withdraw_in_trading_time'),
          ]}
        />
        <Row
          cells={[
            t('sa_kafi_intro.out_of_trading_time'),
            t('sa_kafi_intro.deposit_out_of_trading_time'),
            t('sa_kafi_intro.withdraw_out_of_trading_time'),
          ]}
        />
      </Box>
      <Caption fontStyle="italic">{t('sa_kafi_intro.note_trading')}</Caption>
    </Box>
  );
};
