import {
  formatDong,
  type FreeStockGiftAsset,
  type StockRewardAsset,
  type StockUserReward,
} from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { STText } from '@/libs/ui';
import { ComingSoon, GiftRow } from './GiftRow';

const UP_COMMING = 'UP_COMMING';

const Amount = ({ amount }: { amount?: number | null }) => (
  <STText semiBold size={18} lineHeight={26}>
    {formatDong(amount)}
  </STText>
);

interface RewardProps<Item> {
  item: Item;
  onPress: (item: Item) => void;
}

/** A step of this customer, with what it earns. */
export const STGiftItem = ({ item, onPress }: RewardProps<StockUserReward>) => {
  const { t, tx } = useTranslation();
  const { status, reward_asset: asset } = item;
  const isTaken = status === 'CLAIMED';
  const message = {
    CLAIMED: asset?.claimed_message,
    CLAIMABLE: asset?.claimable_message,
    IN_PROGRESS: asset?.in_progress_message,
  }[status as string];
  if (message === undefined)
    return (
      <GiftRow>
        <ComingSoon text={t('stock.stock_gift.coming_soon')} />
      </GiftRow>
    );
  return (
    <GiftRow
      isTaken={isTaken}
      accessibilityLabel={`gift-${asset?.required_action}`}
      onPress={isTaken ? undefined : () => onPress(item)}
    >
      <STText>{tx(message ?? '')}</STText>
      {status === 'IN_PROGRESS' ? (
        <Amount amount={asset?.amount} />
      ) : (
        <STText semiBold color={isTaken ? themeColors.positive100 : themeColors.primary100}>
          {t(isTaken ? 'stock.stock_gift.complete_label' : 'stock.stock_gift.just_get_a_gift')}
        </STText>
      )}
    </GiftRow>
  );
};

/** A step as everybody is offered it, for customers without an own account. */
export const STGiftAssetItem = ({
  item,
  disabled,
  onPress,
}: Partial<RewardProps<StockRewardAsset>> & { item: StockRewardAsset; disabled?: boolean }) => {
  const { t } = useTranslation();
  return (
    <GiftRow
      accessibilityLabel={`gift-${item.required_action}`}
      onPress={disabled || !onPress ? undefined : () => onPress(item)}
    >
      {item.description === UP_COMMING ? (
        <ComingSoon text={t('stock.stock_gift.coming_soon')} />
      ) : (
        <>
          <STText>{item.in_progress_message}</STText>
          <Amount amount={item.amount} />
        </>
      )}
    </GiftRow>
  );
};

export type ReceivedGift = NonNullable<FreeStockGiftAsset['gift_received_list']>[number];

/** The free stocks of a campaign that the customer can still pick. */
export const STGiftFreeStockAssetItem = ({
  item,
  onPress,
}: {
  item: FreeStockGiftAsset;
  onPress: (gifts: ReceivedGift[]) => void;
}) => {
  const { t } = useTranslation();
  const claimable = item.gift_received_list?.filter(({ status }) => status === 'CLAIMABLE') ?? [];
  if (!claimable.length || item.status !== 'ACTIVE') return null;
  return (
    <GiftRow accessibilityLabel="open-free-stock-gift" onPress={() => onPress(claimable)}>
      <STText>{item.description}</STText>
      <STText semiBold color={themeColors.primary100}>
        {`${claimable.length} ${t('stock.stock_gift.free_stock_gift', { count: claimable.length })}`}
      </STText>
    </GiftRow>
  );
};
