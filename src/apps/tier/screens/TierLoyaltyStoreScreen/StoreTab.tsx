import { useState } from 'react';
import { useDisclosure, usePaginatedList } from '@/core/hooks';
import { useWQuery } from '@/core/graphql';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Box, FlashList, SCREEN_PADDING_HORIZONTAL, Text, TouchArea, Dialog, usePagedList } from '@/libs/ui';
import { GET_UB_CATEGORIES, GET_UB_GIFTS, type StoreGift } from '../../api/gifts';
import { GiftPicture } from '../../components/GiftPicture';
import { Points } from '../../components/Points';
import { getAvailableRanks, isItemMatchedRank } from '../../logic/ranks';
import { FilterButton, type FilterOption } from './FilterButton';
import { GiftListSkeleton } from './GiftListSkeleton';

const ID = 'tier_store_tab';

const GiftListItem = ({ data, onPress }: { data: StoreGift; onPress: () => void }) => {
  const isInactive = data.status === 'inactive';
  return (
    <TouchArea
      accessibilityLabel="open-loyalty-gift"
      disabled={isInactive}
      borderRadius={16}
      overflow="hidden"
      backgroundColor={themeColors.surfacePrimary}
      style={{ opacity: isInactive ? 0.4 : 1 }}
      testID={`${ID}.gift_${data.pid}.touch_area`}
      onPress={onPress}
    >
      <GiftPicture url={data.image} aspectRatio={undefined} height={140} />
      <Box padding={16} paddingTop={12}>
        <Text size={12} lineHeight={18} color={themeColors.text70}>
          {data.brand}
        </Text>
        <Text bold marginBottom={4}>
          {data.title}
        </Text>
        <Points points={data.point} />
      </Box>
    </TouchArea>
  );
};

/** Opens a gift, or tells for whom it is. */
const useOpenGift = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const warning = useDisclosure();
  const [ranks, setRanks] = useState('');
  const { tier, tiers } = useAppSelector(({ userTier }) => userTier);
  const open = ({ pid, brand, giftId, point, title, appliedFromTierId }: StoreGift) => {
    const rank = tiers.find(({ id }) => id === appliedFromTierId)?.name;
    // While the customer's rank is not known, the exchange is left to decide.
    const enabled = !tier || isItemMatchedRank(tier.name, rank);
    logEvent('ct_tap_loyalty_gift_card', {
      enabled,
      loyalty_gift_id: giftId,
      loyalty_gift_price: point,
      loyalty_gift_title: title,
    });
    if (enabled) {
      navigate('TierGiftDetailScreen', { giftId: pid ?? '', source: brand ?? '' });
      return;
    }
    setRanks(
      getAvailableRanks(rank)
        .map(({ label }) => t(label))
        .join(', '),
    );
    warning.onShow();
  };
  return { open, warning, ranks };
};

interface GiftListProps {
  tierId?: string;
  categoryId?: string;
  onOpen: (gift: StoreGift) => void;
}

const GiftList = ({ tierId, categoryId, onOpen }: GiftListProps) => {
  const { t } = useTranslation();
  const filter = {
    ...(tierId && { appliedFromTierId: tierId }),
    ...(categoryId && { parentCategoryId: categoryId }),
    fromQuantity: 1,
    status: 'active',
  };
  const pages = usePaginatedList(GET_UB_GIFTS, {
    parseVariables: (page, limit) => ({ input: { page, limit, filter } }),
    parseData: ({ vo_ub_gifts }) => vo_ub_gifts,
  });
  const list = usePagedList({
    pages,
    what: t('tier_loyalty_store.gifts'),
    emptyMessage: t('tier_loyalty_store.gift_empty'),
    placeholder: <GiftListSkeleton />,
    testIDScreen: ID,
  });
  return (
    <FlashList
      {...list}
      data={pages.data?.docs}
      keyExtractor={({ id }, index) => `${id}_${index}`}
      renderItem={({ item }) => <GiftListItem data={item} onPress={() => onOpen(item)} />}
    />
  );
};

/** The gifts on offer. */
export const StoreTab = () => {
  const { t, tx } = useTranslation();
  const tiers = useAppSelector(({ userTier }) => userTier.tiers);
  const { data, loading } = useWQuery(GET_UB_CATEGORIES);
  const [rank, setRank] = useState<FilterOption>();
  const [category, setCategory] = useState<FilterOption>();
  const { open, warning, ranks } = useOpenGift();
  // The server may number its ranks.
  const rankOptions = tiers
    .map(({ id, name }) => ({ id: id ?? '', label: tx(`tier.shorthand_${name}`) }))
    .toSorted((one, other) => String(one.id).localeCompare(String(other.id), 'en', { numeric: true }));
  const categoryOptions = (data?.vo_ub_categories ?? []).map(({ categoryId, categoryTitle }) => ({
    id: categoryId ?? '',
    label: categoryTitle ?? '',
  }));
  return (
    <Box flex={1}>
      <Box flexDirection="row" gap={12} marginHorizontal={SCREEN_PADDING_HORIZONTAL} marginVertical={12}>
        <FilterButton
          name="choose-member-rank"
          label={t('tier_loyalty_store.member_rank')}
          title={t('tier_loyalty_store.choose_member_rank')}
          options={rankOptions}
          selected={rank}
          onChoose={setRank}
          testIDScreen={ID}
        />
        <FilterButton
          name="choose-gift-type"
          label={t('tier_loyalty_store.gift_type')}
          title={t('tier_loyalty_store.choose_gift_type')}
          options={categoryOptions}
          selected={category}
          onChoose={setCategory}
          disabled={loading}
          testIDScreen={ID}
        />
      </Box>
      {/* Another filter is another list: nothing of the former one stands under it. */}
      <GiftList
        key={`${rank?.id}_${category?.id}`}
        tierId={rank?.id}
        categoryId={category?.id}
        onOpen={open}
      />
      <Dialog
        isVisible={warning.isVisible}
        align="left"
        title={t('tier_loyalty_store.condition_failed')}
        content={t('tier_loyalty_store.condition_failed_description', { ranks })}
        onClose={warning.onHide}
        closesBeside
        main={{
          label: t('tier_loyalty_store.understood'),
          accessibilityLabel: 'understood',
          onPress: warning.onHide,
        }}
      />
    </Box>
  );
};
