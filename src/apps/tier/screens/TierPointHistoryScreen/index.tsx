import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { usePaginatedList } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam, formatNumber } from '@/core/utils';
import { Box, FlashList, HStack, NavigationBar, Text, TouchArea, usePagedList } from '@/libs/ui';
import { GET_POINT_TRANSACTIONS, type PointTransaction } from '../../api/points';

const ID = 'tier_point_history_screen';

/** The server calls points that were spent "income". */
const PointHistoryItem = ({ data }: { data: PointTransaction }) => {
  const { t, tx } = useTranslation();
  const isSpent = data.type === 'income';
  const points = (data.pointsAmount ?? 0) * (isSpent ? -1 : 1);
  const color = isSpent ? themeColors.destructiveText : themeColors.positive100;
  return (
    <TouchArea
      accessibilityLabel={`point-history-item-${data.pid}`}
      disabled={isSpent}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap={12}
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
      testID={`point-history-item-${data.pid}`}
      onPress={() => navigate('TierPointHistoryDetailScreen', { id: data.pid ?? '' })}
    >
      <Box flex={1}>
        <Text bold>{tx(`tier_point_history.${data.description}`)}</Text>
        <Text size={12} lineHeight={18} color={themeColors.text60}>
          {formatDayInVietnam(data.createdAt)}
        </Text>
      </Box>
      <HStack justifyContent="flex-start" alignItems="center" gap={4}>
        <Text bold color={color}>
          {t('tier_point_history.point', {
            point: formatNumber(points, { showSign: 'always' }),
            count: Math.abs(points),
          })}
        </Text>
        {data.type === 'outcome' ? <CaretRightIcon size={14} weight="bold" color={color} /> : null}
      </HStack>
    </TouchArea>
  );
};

/** Every point that came or went. */
export const TierPointHistoryScreen = () => {
  const { t } = useTranslation();
  const pages = usePaginatedList(GET_POINT_TRANSACTIONS, {
    parseVariables: (page, limit) => ({ input: { page, limit } }),
    parseData: ({ vo_point_transactions }) => vo_point_transactions,
  });
  const list = usePagedList({
    pages,
    what: t('tier_point_history.movements'),
    emptyMessage: t('tier_point_history.empty'),
    testIDScreen: ID,
  });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('tier_point_history.title')} testIDScreen={ID} />
      <FlashList
        {...list}
        data={pages.data?.docs}
        keyExtractor={({ pid }, index) => `${pid}_${index}`}
        renderItem={({ item }) => <PointHistoryItem data={item} />}
      />
    </Box>
  );
};
