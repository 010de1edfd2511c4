import { Burst } from '@/assets/animations/Burst';
import { useBackHandler } from '@/core/hooks';
import { popTo, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { withShareUnit } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fullNameOf } from '@/core/utils';
import {
  Box,
  Center,
  CloseButton,
  MessageText,
  ScrollView,
  STButton,
  STSafeAreaView,
  STText,
  verticalScale,
} from '@/libs/ui';
import { StockCircle } from '../../components/StockCircle';
import { useOpenPortfolio } from '../../logic/useOpenPortfolio';
import { ShareCard } from './ShareCard';
import { useShareMoment } from './useShareMoment';

const BURST = verticalScale(520);
const MIDDLE = { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 } as const;

const close = () => popTo('STListOfAllStockGift');

const useDisplayName = () => {
  const { t } = useTranslation();
  const name = useAppSelector(({ user }) => fullNameOf(user));
  return name || t('stock.stock_gift.you');
};

/** The shares that a gift has become. */
export const STFreeStockGiftCelebration = () => {
  const { t } = useTranslation();
  const { stockInfo, giftQuantity } = useRouteParams('STFreeStockGiftCelebration');
  const accountName = useDisplayName();
  const { card, shareMoment } = useShareMoment();
  const openPortfolio = useOpenPortfolio('STFreeStockGiftCelebration');
  useBackHandler(close);
  return (
    <STSafeAreaView>
      {/* The picture under it is no larger, so nothing of it shows. */}
      <Box flex={1}>
        <ShareCard ref={card} stock={stockInfo} quantity={giftQuantity} accountName={accountName} />
        <Box flex={1} padding={24} overflow="hidden" backgroundColor={themeColors.background700}>
          <Center position="absolute" top={0} right={0} bottom={0} left={0} pointerEvents="none">
            <Burst size={BURST} loop />
          </Center>
          <Box alignItems="flex-end">
            <CloseButton size={24} onPress={close} />
          </Box>
          <ScrollView contentContainerStyle={MIDDLE}>
            <StockCircle logo={stockInfo.logo} />
            <STText bold size={20} lineHeight={28}>
              {t('stock.stock_gift.wonderful')}
            </STText>
            <MessageText size={16} lineHeight={24} textAlign="center" color={themeColors.text100}>
              {t('stock.stock_gift.celebration_content', { accountName })}
            </MessageText>
            <Box
              width="90%"
              alignItems="center"
              padding={20}
              borderRadius={16}
              backgroundColor={themeColors.rodizoBG}
            >
              <STText bold size={32} lineHeight={40} color={themeColors.white}>
                {withShareUnit(giftQuantity)}
              </STText>
              <STText bold color={themeColors.white}>
                {stockInfo.short_name}
              </STText>
            </Box>
          </ScrollView>
          <Box gap={12}>
            <STButton
              title={t('stock.stock_gift.create_moment_sharing')}
              accessibilityLabel="share-free-stock-gift"
              onPress={shareMoment}
            />
            <STButton
              title={t('stock.stock_gift.see_portfolio')}
              accessibilityLabel="see-portfolio"
              variation="secondary-white"
              onPress={openPortfolio}
            />
          </Box>
        </Box>
      </Box>
    </STSafeAreaView>
  );
};
