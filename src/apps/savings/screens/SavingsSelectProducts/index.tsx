import { useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { getListKafiProducts, getSavingsAccountBalance } from '@/core/partner-savings';
import { useAppSelector } from '@/core/state';
import type { SavingsProduct } from '@/core/state/slices/savingKafiPartner';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  NavigationBar,
  SavingsProductItem,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WListState,
  WPlaceholderCards,
  WSubmitButton,
  WUnread,
} from '@/libs/ui';

/** Chooses the partner's product that the money in the partner account goes to. */
export const SavingsSelectProducts = () => {
  const { t } = useTranslation();
  const { fromScreen } = useRouteParams('SavingsSelectProducts');
  const logEvent = useLogEvent();
  const products = useAppSelector((state) => state.savingKafiPartner.kafiProducts);
  const balance = useFocusedRead(getSavingsAccountBalance);
  const kafiAccountBalance = balance.data;
  const list = useFocusedRead(getListKafiProducts);
  const [selected, setSelected] = useState<SavingsProduct>();

  const goOn = () => {
    if (!selected || !kafiAccountBalance) return;
    const { id: productId, name } = selected;
    logEvent('select_item', { product_id: productId, product_name: name, product_type: 'kafi_wealth' });
    navigate('SavingsKafiInputScreen', { productId, kafiAccountBalance, fromScreen });
  };

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('sa_select_products.screen_title')} />
      <ScrollView contentContainerStyle={{ gap: 12, padding: SCREEN_PADDING_HORIZONTAL }}>
        <Text bold size={16} lineHeight={24}>
          {t('sa_select_products.select_title')}
        </Text>
        {products ? null : (
          <WListState
            state={list.state}
            placeholder={<WPlaceholderCards height={100} count={2} />}
            onRetry={list.retry}
            testIDScreen="sa_select_products"
          />
        )}
        {products?.map((product) => (
          <SavingsProductItem
            key={product.id}
            product={product}
            isSelected={product.id === selected?.id}
            onPress={setSelected}
          />
        ))}
      </ScrollView>
      {balance.state === 'failed' ? (
        <WUnread
          what={t('sa_select_products.balance')}
          onRetry={balance.retry}
          padding={SCREEN_PADDING_HORIZONTAL}
          testIDScreen="sa_select_products_balance"
        />
      ) : null}
      <WSubmitButton
        label={t('sa_select_products.cta')}
        accessibilityLabel="select_product_to_open_contract"
        disabled={!selected || !kafiAccountBalance}
        onPress={goOn}
      />
    </Box>
  );
};
