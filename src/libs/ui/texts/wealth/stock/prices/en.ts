import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  market_dept: { buy_price: 'Bid', buy_volume: 'Volume', sell_price: 'Offer', sell_volume: 'Volume' },
  rcmd_screen: {
    average_target_price_description:
      'The average target price in the latest reports of the brokers that follow this stock.',
    average_target_price_title: 'Average target price',
    buy_label: 'Buy',
    expected_return_description:
      'What you would gain if you bought now and the stock reached its average target price. This is a forecast, not a promise.',
    expected_return_title: 'Expected return',
    hold_label: 'Hold',
    sell_label: 'Sell',
  },
  stock_detail: {
    price_index: {
      ceiling: 'Ceiling',
      explaination:
        'Within a day a stock is only traded between its floor and its ceiling price. The reference price is the last session’s close.',
      floor: 'Floor',
      price_level: 'Floor, reference and ceiling price',
      reference: 'Reference',
    },
    volume: 'Vol',
  },
} satisfies Translated<typeof vi>;
