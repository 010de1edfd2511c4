import { memo } from 'react';
import { useRefreshing } from '@/core/hooks';
import { COMPARED_MONTHS, useFundsOfClass, type OfferedFund } from '@/core/onboarding/funds';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { RefreshControl } from '../../atoms/RefreshControl';
import { NavigationBar } from '../../molecules/NavigationBar';
import { InfinityLoading } from '../../templates/InfinityLoading';
import { WMFListItem } from '../funds/WMFListItem';
import { WListState } from '../info/WListState';
import { WStepPage, type WStepPageProps } from './WStepPage';

interface RowProps {
  fund: OfferedFund;
  isPicked: boolean;
  onPress: (fund: OfferedFund) => void;
  testIDScreen: string;
}

const Row = memo(({ fund, isPicked, onPress, testIDScreen }: RowProps) => (
  <WMFListItem
    item={fund}
    growthPeriod={COMPARED_MONTHS}
    fromSection="onboarding-mf-selection"
    borderWidth={1}
    borderColor={isPicked ? themeColors.primary100 : themeColors.primary5}
    onPress={() => onPress(fund)}
    accessibilityLabel={fund.code ?? undefined}
    testIDScreen={testIDScreen}
  />
));

interface FundsToStartProps extends Pick<WStepPageProps, 'title' | 'description' | 'footer'> {
  mfClass: string;
  /** Leaves out what the customer can't begin with. */
  isOffered?: (fund: OfferedFund) => boolean;
  picked?: readonly OfferedFund[];
  /** Stays the same function. */
  onPress: (fund: OfferedFund) => void;
  testIDScreen: string;
}

/** The funds of a class, for whoever chooses a first one. */
export const FundsToStart = (props: FundsToStartProps) => {
  const { mfClass, isOffered = () => true, picked = [], onPress, testIDScreen, ...page } = props;
  const { t } = useTranslation();
  const { funds, state, refresh } = useFundsOfClass(mfClass);
  const { refreshing, handleRefreshing } = useRefreshing({ onRefreshing: refresh });
  const offered = funds.filter(isOffered);
  if (state === 'loading')
    return <InfinityLoading content={t('onboarding_mf_selection.loading')} testIDScreen={testIDScreen} />;
  return (
    <WStepPage
      bar={<NavigationBar testIDScreen={testIDScreen} />}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={handleRefreshing} />}
      {...page}
    >
      {offered.map((fund) => (
        <Row
          key={fund.id}
          fund={fund}
          isPicked={picked.some(({ id }) => id === fund.id)}
          onPress={onPress}
          testIDScreen={testIDScreen}
        />
      ))}
      {offered.length ? null : (
        <WListState
          state={state}
          what={t('onboarding_mf_selection.funds')}
          emptyMessage={t('onboarding_mf_selection.none')}
          onRetry={() => void refresh()}
          testIDScreen={testIDScreen}
        />
      )}
    </WStepPage>
  );
};
