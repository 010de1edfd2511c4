import { push, useRouteParams } from '@/core/navigation';
import { formatStockPrice, formatStockQuantity, roundLogoOf, withShareUnit } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { inDong } from '@/core/utils';
import { STConfirmOrderTemplate, STInfoItem, STInfoTable } from '@/libs/ui';

/** A limit order as the broker will get it, before the code. */
export const STWSConfirmOrder = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const order = useRouteParams('STWSConfirmOrder');
  const { stockCode, price, quantity, estimateAmount, fromScreen, logo, account_id } = order;
  const isBuy = order.orderType === 'Buy';
  const confirm = () => {
    logEvent(isBuy ? 'stock_order_ws_buy_next_confirm' : 'stock_order_ws_sell_next_confirm', {
      stock_code: stockCode,
      order_type: 'LO',
      stock_quantity: quantity,
      stock_amount: estimateAmount,
      ...(!isBuy && { from_screen: fromScreen }),
    });
    push('STWSOrderInputOTP', {
      bidask_type: isBuy ? 'B' : 'S',
      stock_code: stockCode,
      price,
      quantity,
      buying_power: order.buyingPower,
      fromScreen,
      logo,
      account_id,
    });
  };
  return (
    <STConfirmOrderTemplate
      confirmLabel="stock.ws_confirm.confirm_label"
      logo={logo || roundLogoOf(stockCode)}
      title={t(isBuy ? 'stock.ws_confirm.buy_order_value_place' : 'stock.ws_confirm.sell_order_value_place')}
      value={inDong(estimateAmount)}
      onConfirm={confirm}
    >
      <STInfoTable>
        <STInfoItem label={t('stock.ws_confirm.stock_code')} value={stockCode} />
        <STInfoItem
          label={t('stock.ws_confirm.amount_label')}
          value={withShareUnit(formatStockQuantity(quantity, false))}
        />
        <STInfoItem label={t('stock.ws_confirm.matching_price')} value={formatStockPrice(price)} />
      </STInfoTable>
    </STConfirmOrderTemplate>
  );
};
