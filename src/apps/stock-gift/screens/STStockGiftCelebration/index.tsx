import { useBackHandler } from '@/core/hooks';
import { navigate, popTo, replaceScreen, useRouteParams } from '@/core/navigation';
import { store } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, CloseButton, STButton, STSafeAreaView, STText } from '@/libs/ui';
import { AnimationOpenGift } from './AnimationOpenGift';

const UNTIL_CLOSED = 400;

/** A reward that the customer has just been given. */
export const STStockGiftCelebration = () => {
  const { t, tx } = useTranslation();
  const {
    amount = 0,
    description = '',
    fromScreen,
    directToCreatePin,
  } = useRouteParams('STStockGiftCelebration');

  const close = () => {
    if (fromScreen) popTo(fromScreen);
    else replaceScreen('StockApp', { screen: 'STDiscoveryScreen' });
  };
  const goOn = () => {
    close();
    if (!directToCreatePin || store.getState().user?.has_pin_code) return;
    setTimeout(() => navigate('CreatePinCodeScreen', { flow: 'stock' }), UNTIL_CLOSED);
  };
  useBackHandler(close);

  return (
    <STSafeAreaView>
      <Box alignItems="flex-end" padding={24}>
        <CloseButton size={24} onPress={close} />
      </Box>
      <Center flex={1} gap={16} paddingHorizontal={24}>
        <STText bold size={20} lineHeight={28}>
          {t('stock.stock_gift.you_just_received')}
        </STText>
        <AnimationOpenGift amount={amount} />
        <STText textAlign="center" color={themeColors.text60}>
          {description ? tx(description) : ''}
        </STText>
      </Center>
      <Box padding={24}>
        <STButton
          title={t('stock.stock_gift.complete_label')}
          accessibilityLabel="completed"
          onPress={goOn}
        />
      </Box>
    </STSafeAreaView>
  );
};
