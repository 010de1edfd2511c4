import { StarIcon } from 'phosphor-react-native/src/icons/Star';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam, formatNumber, inDong, readStateOf } from '@/core/utils';
import {
  Box,
  Center,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WFacts,
  WLink,
  WListState,
  WPlaceholderDetail,
} from '@/libs/ui';
import { usePointTransaction, type PointTransaction } from '../../api/points';

const ID = 'tier_point_history_detail_screen';

const Movement = ({ movement }: { movement: PointTransaction }) => {
  const { t } = useTranslation();
  const { pointsAmount, monthlyAvgAum, highestMonthlyAvgAum, createdAt } = movement;
  const point = formatNumber(pointsAmount ?? 0, { showSign: 'always' });
  const date = formatDayInVietnam(createdAt, { format: 'MM/YYYY' });
  return (
    <>
      <Center marginVertical={24}>
        <StarIcon size={56} weight="fill" color={themeColors.warning100} />
        <Text marginTop={12} color={themeColors.text70}>
          {t('tier_point_history_detail.added_point')}
        </Text>
        <Text bold size={24} lineHeight={34} color={themeColors.positive100}>
          {pointsAmount ? t('tier_point_history.point', { point, count: pointsAmount }) : '-----'}
        </Text>
      </Center>
      <WFacts
        facts={[
          [
            t('tier_point_history_detail.average_month', { date }),
            monthlyAvgAum ? inDong(monthlyAvgAum) : '-----',
          ],
          [
            t('tier_point_history_detail.highest_month'),
            highestMonthlyAvgAum ? inDong(highestMonthlyAvgAum) : '-----',
          ],
          [
            t('tier_point_history_detail.balance_to_add_point'),
            inDong((monthlyAvgAum ?? 0) - (highestMonthlyAvgAum ?? 0)),
          ],
        ]}
        testIDScreen={ID}
      />
    </>
  );
};

/** What earned points. */
export const TierPointHistoryDetailScreen = () => {
  const { t } = useTranslation();
  const { id = '' } = useRouteParams('TierPointHistoryDetailScreen');
  const { movement, loading, refetch } = usePointTransaction(id);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('tier_point_history_detail.title')} testIDScreen={ID} />
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        {movement ? (
          <Movement movement={movement} />
        ) : (
          <WListState
            state={readStateOf(movement, loading)}
            what={t('tier_point_history_detail.movement')}
            placeholder={<WPlaceholderDetail isCentered />}
            onRetry={() => void refetch()}
            testIDScreen={ID}
          />
        )}
        <Center marginTop={16}>
          <WLink
            label={t('tier_point_history_detail.find_out_mechanism')}
            accessibilityLabel="find-out-point-mechanism"
            testID="find-out-point-mechanism"
            onPress={() => navigate('TierPolicyScreen')}
          />
        </Center>
      </Box>
    </Box>
  );
};
