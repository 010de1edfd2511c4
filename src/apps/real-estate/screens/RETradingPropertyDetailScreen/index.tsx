import { navigate, popTo } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { getLinkTrading } from '@/core/utils';
import { Box, NavigationBar, WSubmitButton } from '@/libs/ui';
import { WebPage } from '@/screens/WebViewScreen/WebPage';

const ID = 're_trading_property_detail_screen';

/** The property behind an offer, and the way to buy a part of it. */
export const RETradingPropertyDetailScreen = () => {
  const { t } = useTranslation();
  const offer = useAppSelector(({ re }) => re.tradingBuyInfo);
  const customerId = useAppSelector(({ user }) => user?.id);
  const isOwn = !!offer?.user?.id && offer.user.id === customerId;
  const toRequests = () => popTo('RETradingManagementScreen');
  const invest = {
    label: 'trading_property_detail.invest_now',
    open: () => navigate('RETradingBuyInputScreen'),
  } as const;
  const ownOffer = { label: 'trading_property_detail.view_sell_request', open: toRequests } as const;
  const ownOrder = { label: 'trading_property_detail.view_buy_request', open: toRequests } as const;
  const { label, open } = offer?.my_buy_request ? ownOrder : isOwn ? ownOffer : invest;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('trading_property_detail.title')} testIDScreen={ID} />
      <WebPage url={getLinkTrading(offer?.id ?? '')} testIDScreen={`${ID}.web_view_container`} />
      <WSubmitButton
        separateLine
        label={t(label)}
        accessibilityLabel="invest_now"
        testIDScreen={ID}
        onPress={open}
      />
    </Box>
  );
};
