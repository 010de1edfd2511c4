import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { FundHolding } from '@/core/funds';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import {
  Box,
  FlashList,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WButton,
  WListState,
} from '@/libs/ui';
import { PartnerOffer } from '../../components/PartnerOffer';
import { AccountItem } from './AccountItem';
import { useHoldings, type HoldingType } from './useHoldings';

const ID = 'mf_account_listing_screen';

const TEXTS = {
  active: {
    title: 'mf_account_listing.holding_section_title',
    empty: 'mf_account_listing.active_empty_message',
  },
  sold: { title: 'mf_account_listing.sold_section_title', empty: 'mf_account_listing.sold_empty_message' },
} as const;

const renderActive = ({ item }: { item: FundHolding }) => <AccountItem type="active" account={item} />;
const renderSold = ({ item }: { item: FundHolding }) => <AccountItem type="sold" account={item} />;
const Gap = () => <Box height={16} />;

/** What the customer holds, or has sold. */
export const AccountList = ({ type }: { type: HoldingType }) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { holdings, read, partner } = useHoldings(type);
  return (
    <FlashList
      testID={`${ID}.${type}.list`}
      data={holdings}
      keyExtractor={({ id }) => id ?? ''}
      renderItem={type === 'active' ? renderActive : renderSold}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={
        <>
          <PartnerOffer fromScreen="MFAccountListingScreen" hasOffer={type === 'active'} testIDScreen={ID} />
          {holdings?.length ? (
            <Text bold size={16} lineHeight={24} marginBottom={12}>
              {t(TEXTS[type].title)}
            </Text>
          ) : null}
        </>
      }
      ListEmptyComponent={
        <Box>
          <WListState
            state={read.state}
            what={t('mf_account_listing.holdings')}
            emptyMessage={t(TEXTS[type].empty)}
            onRetry={read.retry}
            testIDScreen={ID}
          />
          {read.state === 'read' && type === 'active' ? (
            <WButton
              alignSelf="center"
              minHeight={40}
              label={t('mf_account_listing.see_funds')}
              accessibilityLabel="see_funds"
              onPress={() => navigate('MFListingScreen')}
            />
          ) : null}
        </Box>
      }
      ListFooterComponent={
        holdings?.length && partner.state === 'failed' ? (
          <WListState
            marginTop={24}
            state="failed"
            what={t('mf_account_listing.partner_holdings')}
            onRetry={partner.retry}
            testIDScreen={`${ID}.partner`}
          />
        ) : null
      }
      contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingBottom: 24 + bottom }}
      refreshControl={<RefreshControl refreshing={read.refreshing} onRefresh={read.refresh} />}
    />
  );
};
