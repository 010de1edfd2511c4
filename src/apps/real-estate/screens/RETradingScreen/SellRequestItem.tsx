import { memo } from 'react';
import { navigate } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { saveTradingBuyInfo } from '@/core/state/slices/re';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, inDong } from '@/core/utils';
import { Box, HStack, RichText, Text, WFriendAvatar } from '@/libs/ui';
import type { OpenSellRequest } from '../../api/market';
import { Line, PressableCard } from '../../components/Card';
import { Columns } from '../../components/Columns';
import { signColor } from '../../components/PackageCard';
import { PropertyHead } from '../../components/PropertyHead';
import { originalPrice } from '../../logic/prices';

/** Shares for sale: what their holder has paid, and what they cost. */
export const SellRequestItem = memo(({ item }: { item: OpenSellRequest }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { id, user, shares_left, num_of_shares, price, diff_price } = item;
  const offer = item.investment_package?.offer;
  const original = originalPrice(offer);
  const paid = item.paid_amount_per_share ?? 0;
  const paidPart = original ? ` (${formatNumber((paid * 100) / original)}%)` : '';
  const open = () => {
    dispatch(saveTradingBuyInfo(null));
    dispatch(saveTradingBuyInfo(item));
    navigate('RETradingPropertyDetailScreen');
  };
  return (
    <PressableCard accessibilityLabel={`sell-request-${id}`} onPress={open}>
      <PropertyHead property={offer?.property}>
        <HStack gap={8}>
          <RichText
            text="re_trading.remaining_share"
            values={{ shares_left: shares_left ?? '--', num_of_shares: num_of_shares ?? '--' }}
            flexShrink={1}
          />
          <Box flexDirection="row" alignItems="center" gap={4} maxWidth="50%">
            <WFriendAvatar avatar={user?.avatar} size={18} />
            <Text bold flexShrink={1} numberOfLines={1}>
              {user?.first_name}
            </Text>
          </Box>
        </HStack>
      </PropertyHead>
      <Line />
      <Columns
        columns={[
          { label: t('re_trading.paid_per_share'), value: inDong(paid) + paidPart },
          { label: t('re_trading.original_price_per_share'), value: inDong(original) },
        ]}
      />
      <Columns
        columns={[
          { label: t('re_trading.sell_price'), value: inDong(price ?? 0), color: themeColors.primary100 },
          {
            label: t('re_trading.diff_price'),
            value: inDong(diff_price ?? 0, 'always'),
            color: signColor(diff_price),
          },
        ]}
      />
    </PressableCard>
  );
});
