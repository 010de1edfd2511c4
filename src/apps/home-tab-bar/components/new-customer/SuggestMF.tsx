import { GET_FAVORITE_MF, GET_MUTUAL_FUND_ASSETS } from '@/core/funds';
import { useLazyWQuery } from '@/core/graphql';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { showApiError } from '@/core/toast';
import { WMFListItem, type MFListItem } from '@/libs/ui';
import { useGuideLoad } from '../../logic/guide/steps';
import { Suggestions } from './Suggestions';

const FIRST_PAGE = { variables: { input: { page: 1, limit: 20 } }, onError: showApiError };
const SHOWN = 3;

const growthOfYear = ({ growth_rates_by_months }: MFListItem) => growth_rates_by_months?.[11]?.value ?? 0;

const useFunds = () => {
  const [readFavorites, favorites] = useLazyWQuery(GET_FAVORITE_MF, { onError: showApiError });
  const [readAll, all] = useLazyWQuery(GET_MUTUAL_FUND_ASSETS, FIRST_PAGE);
  useGuideLoad(() => Promise.all([readFavorites(), readAll()]), favorites.loading || all.loading);
  const chosen = favorites.data?.get_mf_favorite ?? [];
  const offered = all.data?.mutual_fund_assets?.docs ?? [];
  const isChosen = chosen.length > 0;
  const best = () => offered.toSorted((one, other) => growthOfYear(other) - growthOfYear(one));
  return { isChosen, funds: (isChosen ? chosen : best()).slice(0, SHOWN) };
};

/** The funds that the customer follows, or those that have grown most. */
export const SuggestMF = () => {
  const { t } = useTranslation();
  const { isChosen, funds } = useFunds();
  if (!funds.length) return null;
  const fromSection = isChosen ? 'home_favorite' : 'home_suggestion';
  return (
    <Suggestions
      title={t(isChosen ? 'mf_suggest.mf_watch_list' : 'mf_suggest.mf_suggest_package')}
      more={{ label: t('mf_suggest.see_all'), onPress: () => navigate('MFListingScreen') }}
    >
      {funds.map((fund, index) => (
        <WMFListItem
          key={fund.id}
          item={fund}
          growthPeriod={36}
          accessibilityLabel={`mf_favorite_item${index}`}
          testIDScreen="home_screen"
          onPress={() => navigate('MFDetailScreen', { id: fund.id ?? '', fromSection })}
        />
      ))}
    </Suggestions>
  );
};
