import { useEffect, useState } from 'react';
import type { SavingsProduct } from '@/apps/savings-partner/state';
import { navigate, useRouteParams } from '@/core/navigation';
import { useGetKafiAccountBalance } from '@/core/portfolio';
import { store, useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, ScrollView, Text, WSubmitButton } from '@/libs/ui';
import { SavingsProductItem } from '../../components/SavingsProductItem';

/** What lies in the customer's account at the partner and is in no contract yet. */
const useAccountBalance = () => {
  const { getSavingsAccountBalance, balance } = useGetKafiAccountBalance();
  const load = useLatest(getSavingsAccountBalance);
  useEffect(() => {
    const partner_id = store.getState().savingKafiPartner.partner?.id ?? '';
    void load.current({ variables: { partner_id } });
  }, [load]);
  return balance;
};

/** Chooses the partner's product that the money in the partner account goes to. */
export const SavingsSelectProducts = () => {
  const { t } = useTranslation();
  const { fromScreen } = useRouteParams('SavingsSelectProducts');
  const logEvent = useLogEvent();
  const products = useAppSelector((state) => state.savingKafiPartner.kafiProducts);
  const kafiAccountBalance = useAccountBalance();
  const [selected, setSelected] = useState<SavingsProduct>();

  const goOn = () => {
    if (!selected) return;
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
        {products?.map((product) => (
          <SavingsProductItem
            key={product.id}
            product={product}
            isSelected={product.id === selected?.id}
            onPress={setSelected}
          />
        ))}
      </ScrollView>
      <WSubmitButton
        label={t('sa_select_products.cta')}
        accessibilityLabel="select_product_to_open_contract"
        disabled={!selected || kafiAccountBalance === 0}
        onPress={goOn}
      />
    </Box>
  );
};
