import { OrderInput } from '../components/OrderInput';

/** A price and a number of shares to buy at the broker. */
export const STWSBuyInput = () => <OrderInput side="Buy" />;

/** A price and a number of shares to sell at the broker. */
export const STWSSellInput = () => <OrderInput side="Sell" />;
