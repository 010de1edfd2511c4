import { useMemo } from 'react';
import { ActivityIndicator } from 'react-native';
import { useWQuery } from '@/core/graphql';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showApiError } from '@/core/toast';
import { Box, Center, getWidth, NavigationBar, SCREEN_PADDING_HORIZONTAL, ScrollView, Text } from '@/libs/ui';
import { GET_FS_PORTFOLIO } from '../../api/packages';
import { hasBalance, sortGroups } from '../../logic/distribution';
import { inDong } from '../../logic/formatting';
import { AccountItem } from './AccountItem';
import { Donut } from './Donut';
import { getColorForInterestRate } from './rateColors';

const ID = 'fs_distribution_screen';
const RING = 36;

const useDistribution = () => {
  const { data, loading } = useWQuery(GET_FS_PORTFOLIO, { onError: showApiError });
  const portfolio = data?.portfolio_savings;
  const groups = useMemo(() => sortGroups(portfolio?.groups ?? [], hasBalance), [portfolio]);
  return {
    isLoading: loading,
    isLoaded: !!data,
    total: portfolio?.total_balance ?? 0,
    groups,
    count: groups.reduce((sum, { pkgs }) => sum + (pkgs?.length ?? 0), 0),
  };
};

/** How the flexible balance is spread over packages of different rates. */
export const FSDistributionScreen = () => {
  const { t } = useTranslation();
  const { isLoading, isLoaded, total, groups, count } = useDistribution();
  const slices = groups.map(({ percent, interest_rate }) => ({
    value: percent ?? 0,
    color: getColorForInterestRate(interest_rate),
  }));
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('fs_distribution.title')} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        <Center marginBottom={12}>
          <Donut slices={slices} diameter={getWidth(100) - 104} ring={RING}>
            {isLoading ? <ActivityIndicator size="large" color={themeColors.primary100} /> : null}
            {isLoaded ? (
              <>
                <Text bold size={20} lineHeight={28} testID={`${ID}.total.text`}>
                  {inDong(total)}
                </Text>
                <Text color={themeColors.text60}>{t('fs_distribution.accounts', { count })}</Text>
              </>
            ) : null}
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
      </ScrollView>
    </Box>
  );
};
