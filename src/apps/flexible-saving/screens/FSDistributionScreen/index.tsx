import { useMemo } from 'react';
import { useWQuery } from '@/core/graphql';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong, readStateOf } from '@/core/utils';
import {
  Box,
  Center,
  getWidth,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WListState,
  WPlaceholder,
  WPlaceholderRows,
} from '@/libs/ui';
import { GET_FS_PORTFOLIO } from '../../api/packages';
import { hasBalance, sortGroups } from '../../logic/distribution';
import { AccountItem } from './AccountItem';
import { Donut } from './Donut';
import { getColorForInterestRate } from './rateColors';

const ID = 'fs_distribution_screen';
const RING = 36;

const useDistribution = () => {
  const { data, loading, refetch } = useWQuery(GET_FS_PORTFOLIO);
  const portfolio = data?.portfolio_savings;
  const groups = useMemo(() => sortGroups(portfolio?.groups ?? [], hasBalance), [portfolio]);
  return {
    state: readStateOf(portfolio, loading),
    retry: () => void refetch(),
    total: portfolio?.total_balance,
    groups,
    count: groups.reduce((sum, { pkgs }) => sum + (pkgs?.length ?? 0), 0),
  };
};

const DIAMETER = getWidth(100) - 104;

const Distribution = ({ total, groups, count }: ReturnType<typeof useDistribution>) => {
  const { t } = useTranslation();
  const slices = groups.map(({ percent, interest_rate }) => ({
    value: percent ?? 0,
    color: getColorForInterestRate(interest_rate),
  }));
  return (
    <>
      <Center marginBottom={12}>
        <Donut slices={slices} diameter={DIAMETER} ring={RING}>
          <Text
            bold
            size={20}
            lineHeight={28}
            numberOfLines={1}
            adjustsFontSizeToFit
            testID={`${ID}.total.text`}
            style={{ maxWidth: DIAMETER - 2 * RING - 16 }}
          >
            {inDong(total)}
          </Text>
          <Text color={themeColors.text60}>{t('fs_distribution.accounts', { count })}</Text>
        </Donut>
      </Center>
      {groups.map((group, index) => (
        <AccountItem
          key={group.interest_rate}
          {...group}
          color={getColorForInterestRate(group.interest_rate)}
          accessibilityLabel={`account_item_${index}`}
          testIDScreen={ID}
        />
      ))}
    </>
  );
};

/** How the flexible balance is spread over packages of different rates. */
export const FSDistributionScreen = () => {
  const { t } = useTranslation();
  const distribution = useDistribution();
  const { state, retry } = distribution;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('fs_distribution.title')} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        {state === 'read' ? (
          <Distribution {...distribution} />
        ) : (
          <WListState
            state={state}
            what={t('fs_distribution.packages')}
            placeholder={
              <>
                <Center marginBottom={24}>
                  <WPlaceholder width={DIAMETER} height={DIAMETER} radius={DIAMETER / 2} />
                </Center>
                <WPlaceholderRows count={3} />
              </>
            }
            onRetry={retry}
            testIDScreen={ID}
          />
        )}
      </ScrollView>
    </Box>
  );
};
