import { push, type RouteName } from '@/core/navigation';

/** The way to a stock's page from a screen. */
export const openStock = (fromScreen: RouteName) => (code: string) =>
  push('STStockDetailScreen', { code, fromScreen });

/** The same to a piece of news. */
export const openNews = ({ id }: { id: string }) => push('STBlogDetailScreen', { newsId: id });
