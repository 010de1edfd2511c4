import { urlIncludeStockCode } from '@/core/constants/stock';
import { useSending } from '@/core/hooks';
import { getStockCodeFromPath, openLinkInAppBrowser } from '@/core/stock';
import { showToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { tx } from '@/core/texts';
import { useIsStock, type Article } from '../../api/article';
import { useNewsReactions } from '../../api/news';
import { openStock } from '../../logic/openStock';

const FROM = 'STBlogDetailScreen';
export const openStockPage = openStock(FROM);

/** What a reader does with an article. */
export const useArticleActions = (
  article: Article | undefined,
  turnLike: () => void,
  read: () => Promise<boolean>,
) => {
  const logEvent = useLogEvent();
  const { likeStockNews } = useNewsReactions();
  const isStock = useIsStock();

  const [like] = useSending(async () => {
    if (!article) return;
    const { id, title, is_liked } = article;
    const answer = await likeStockNews(article, read);
    const reaction = answer?.data?.like_stock_news;
    if (!reaction) return;
    if (reaction.error_message) return showToast(tx(reaction.error_message));
    logEvent(is_liked ? 'stock_unlike_news' : 'stock_like_news', { news_id: id, title, from_screen: FROM });
    turnLike();
  });

  /** A link to a stock that the app knows opens its page here. */
  const [openLink] = useSending(async (href: string) => {
    const code = getStockCodeFromPath(href, urlIncludeStockCode);
    const isRelated = article?.relation_stocks?.some((stock) => stock.code === code);
    if (code && (isRelated || (await isStock(code)))) return openStockPage(code);
    return openLinkInAppBrowser(href);
  });
  return { like, openLink };
};
