import { useCheckMFAccessible } from '@/core/funds';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { Box, SCREEN_PADDING_HORIZONTAL, WLink, WListState, WMFListItem } from '@/libs/ui';
import { useHomeFunds } from '../../api/home';
import { SectionTitle } from '../SectionTitle';

/** A few funds, for customers who may see them. */
export const FundSection = () => {
  const { t } = useTranslation();
  const { funds, state, retry } = useHomeFunds();
  if (!useCheckMFAccessible() || funds?.length === 0) return null;
  return (
    <Box>
      <SectionTitle title={t('home.mutual_fund')}>
        <WLink
          testID="home_screen.view_all.touch_area"
          label={t('common.see_all')}
          onPress={() => navigate('MFListingScreen')}
        />
      </SectionTitle>
      <Box gap={12} marginHorizontal={SCREEN_PADDING_HORIZONTAL}>
        {funds?.map((fund) => (
          <WMFListItem key={fund.id} item={fund} fromSection="home-invested" testIDScreen="home_screen" />
        )) ?? <WListState state={state} onRetry={retry} testIDScreen="home_screen.funds" />}
      </Box>
    </Box>
  );
};
