import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRefreshing } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  SectionList,
  Text,
  WButton,
  WListState,
  WMFListItem,
  WPlaceholderCards,
} from '@/libs/ui';
import { useFundChoice } from './useFundChoice';

const ID = 'mutual_fund_selection_screen';

const Gap = () => <Box height={12} />;

type FooterProps = Pick<ReturnType<typeof useFundChoice>, 'state' | 'isExpanded' | 'toggle'> & {
  onRetry: () => void;
};

const Footer = ({ state, isExpanded, toggle, onRetry }: FooterProps) => {
  const { t } = useTranslation();
  if (state !== 'read')
    return (
      <WListState
        state={state}
        what={t('referral.funds')}
        onRetry={onRetry}
        placeholder={<WPlaceholderCards height={76} />}
        marginTop={16}
        testIDScreen={ID}
      />
    );
  return (
    <WButton
      alignSelf="center"
      marginTop={16}
      variation="secondary"
      label={t(isExpanded ? 'referral.collapse' : 'common.see_all')}
      accessibilityLabel="see-all-mutual-fund"
      tapId="see-all-mutual-fund"
      testID={`${ID}.see-all-mutual-fund.touch_area`}
      onPress={toggle}
    />
  );
};

/** The fund that the reward is spent on. */
export const MutualFundSelectionScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { heldFunds, popularFunds, load, ...choice } = useFundChoice();
  const { refreshing, handleRefreshing } = useRefreshing({ onRefreshing: load });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('referral.select_mf')} testIDScreen={ID} />
      <SectionList
        sections={[
          { title: t('referral.active_mf'), data: heldFunds },
          { title: t('referral.popular_mf'), data: popularFunds },
        ]}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <WMFListItem item={item} quickFlow fromSection="" testIDScreen={ID} />}
        renderSectionHeader={({ section }) =>
          section.data.length > 0 ? (
            <Text bold size={16} lineHeight={24} marginTop={16} marginBottom={12}>
              {section.title}
            </Text>
          ) : null
        }
        ItemSeparatorComponent={Gap}
        stickySectionHeadersEnabled={false}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={handleRefreshing} />}
        contentContainerStyle={{
          paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
          paddingBottom: 24 + bottom,
        }}
        ListFooterComponent={<Footer {...choice} onRetry={() => void load()} />}
        testID={`${ID}.list`}
      />
    </Box>
  );
};
