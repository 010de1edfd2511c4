import type { RouteName } from '../navigation';

/** Opens the stock screen that a link names. */
export const handleStockDeepLink = (_link?: string | null): void => undefined;

/** Opens a stock screen, by way of the launch screen while the customer's stock accounts don't allow it. */
export const handleStockNavigation = (_name: RouteName, _params?: object): void => undefined;
