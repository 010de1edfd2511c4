import { StackActions } from '@react-navigation/native';
import { navigationRef, type RouteName } from '@/core/navigation';

/** Opens a screen above those that are open, also when one of its name is among them. */
export const pushScreen = (name: RouteName, params: object) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
};

/** The way to a stock's page from a screen. */
export const openStock = (fromScreen: RouteName) => (code: string) =>
  pushScreen('STStockDetailScreen', { code, fromScreen });

/** The same to a piece of news. */
export const openNews = ({ id }: { id: string }) => pushScreen('STBlogDetailScreen', { newsId: id });
