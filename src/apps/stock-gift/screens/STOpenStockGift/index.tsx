import { CaretDoubleUpIcon } from 'phosphor-react-native/src/icons/CaretDoubleUp';
import { DEFAULT_CREATE_ACCOUNT_AMOUNT, DEFAULT_CREATE_ACCOUNT_DESCRIPTION } from '@/core/constants/stock';
import { useBackHandler, useSending } from '@/core/hooks';
import { navigate, popTo, replaceScreen, useRouteParams } from '@/core/navigation';
import { openFRSAccount, stockCreateFRSAccountFlow } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  CloseButton,
  Loading,
  STFloatingGift,
  STSafeAreaView,
  STText,
  TouchArea,
} from '@/libs/ui';

/** Greets a customer without a stock account: whoever opens the box opens the account, and is rewarded for it. */
export const STOpenStockGift = () => {
  const { t } = useTranslation();
  const { fromScreen } = useRouteParams('STOpenStockGift');

  const [openAccount, isOpening] = useSending(async (email: string) => {
    if (!(await openFRSAccount(email))) return;
    return () =>
      navigate('STStockGiftCelebration', {
        amount: DEFAULT_CREATE_ACCOUNT_AMOUNT,
        description: DEFAULT_CREATE_ACCOUNT_DESCRIPTION,
        fromScreen,
        directToCreatePin: true,
      });
  });
  const openGift = () =>
    stockCreateFRSAccountFlow.start({
      fromScreen: 'STOpenStockGift',
      onAgree: ({ email }) => void openAccount(email),
    });
  const close = () => {
    if (fromScreen) popTo(fromScreen);
    else replaceScreen('StockApp', { screen: 'STPortfolioScreen' });
  };
  useBackHandler(close);

  return (
    <STSafeAreaView>
      <Box alignItems="flex-end" padding={24}>
        <CloseButton size={24} onPress={close} />
      </Box>
      <Center flex={1} gap={4}>
        <STText bold size={20} lineHeight={28}>
          {t('stock.stock_gift.mavelo_has_a_gift')}
        </STText>
        <STText bold size={20} lineHeight={28}>
          {t('stock.stock_gift.for_you')}
        </STText>
        <TouchArea accessibilityLabel="stock-open-gift" onPress={openGift}>
          <Center gap={8} marginTop={48}>
            <STFloatingGift size={300} />
            <CaretDoubleUpIcon size={24} color={themeColors.primary100} />
            <STText color={themeColors.primary100}>
              {t('stock.stock_gift.click_on_gift_box_to_discovery')}
            </STText>
          </Center>
        </TouchArea>
      </Center>
      <Center padding={24}>
        <STText size={12} lineHeight={18} textAlign="center">
          {t('stock.stock_gift.sure_you_read_and_understand')}
        </STText>
        <TouchArea accessibilityLabel="go-to-t&c" onPress={openGift}>
          <STText size={12} lineHeight={18} color={themeColors.primary100}>
            {t('stock.stock_gift.terms_of_use_product')}
          </STText>
        </TouchArea>
      </Center>
      <Loading loading={isOpening} />
    </STSafeAreaView>
  );
};
