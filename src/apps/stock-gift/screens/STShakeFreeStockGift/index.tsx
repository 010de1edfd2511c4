import { goBack, popTo, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Alert, Box, Center, STButton, STHeader, STSafeAreaView, STText } from '@/libs/ui';
import { StockCircle } from '../../components/StockCircle';
import { STShakeGif } from './STShakeGif';
import { useShakeToClaim } from './useShakeToClaim';

/** The gift becomes shares when the customer shakes the phone. */
export const STShakeFreeStockGift = () => {
  const { t } = useTranslation();
  const { stockInfo } = useRouteParams('STShakeFreeStockGift');
  const { refusal, isClaiming, isUnclear } = useShakeToClaim();
  const toGifts = () => popTo('STListOfAllStockGift');
  return (
    <STSafeAreaView>
      <STHeader roundBackIcon onBackPress={goBack} paddingHorizontal={24} />
      <Center flex={1} gap={24} padding={24}>
        <StockCircle logo={stockInfo.logo} />
        <STText bold size={20} lineHeight={28} textAlign="center">
          {`${t('stock.stock_gift.shares')} ${stockInfo.short_name}`}
        </STText>
        <STShakeGif />
        <STText semiBold textAlign="center" color={themeColors.primary100}>
          {t(isClaiming ? 'stock.stock_gift.claiming' : 'stock.stock_gift.shake_to_get_free_stock')}
        </STText>
        {isUnclear ? <STText textAlign="center">{t('stock.stock_gift.unclear')}</STText> : null}
      </Center>
      <Alert visible={!!refusal} onRequestClose={toGifts}>
        <STText bold size={18} lineHeight={26} textAlign="center">
          {t('stock.stock_gift.oops')}
        </STText>
        <Box marginVertical={12}>
          <STText size={12} lineHeight={18} textAlign="center">
            {refusal ? t(refusal) : ''}
          </STText>
        </Box>
        <STButton
          title={t('stock.stock_gift.back_to_homepage')}
          accessibilityLabel="back-to-gifts"
          onPress={toGifts}
        />
      </Alert>
    </STSafeAreaView>
  );
};
