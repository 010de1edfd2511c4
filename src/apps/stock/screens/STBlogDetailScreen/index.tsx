import { ThumbsUpIcon } from 'phosphor-react-native/src/icons/ThumbsUp';
import { STEmptyListIcon } from '@/assets/icons/STEmptyListIcon';
import { useRefreshing } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STCircleButton,
  STHeader,
  STSafeAreaView,
  STText,
  WListState,
  WPlaceholder,
} from '@/libs/ui';
import { useArticle, type Article } from '../../api/article';
import { STShareNewsButton } from '../../components/home/STShareNewsButton';
import { ArticleBody } from '../../components/news/ArticleBody';
import { STStockPriceBar } from '../../components/news/STStockPriceBar';
import { Part } from '../../components/Part';
import { openStockPage, useArticleActions } from './useArticleActions';

const Placeholder = () => (
  <Box gap={16}>
    <WPlaceholder height={32} />
    <WPlaceholder width="60%" height={32} />
    <WPlaceholder height={180} radius={8} />
    <WPlaceholder height={120} />
  </Box>
);

const Missing = () => {
  const { t } = useTranslation();
  return (
    <Center flex={1} gap={16}>
      <STEmptyListIcon />
      <STText>{t('stock.stock_news.not_found')}</STText>
    </Center>
  );
};

const Reactions = ({ article, onLike }: { article: Article; onLike: () => void }) => {
  const { t } = useTranslation();
  const { is_liked } = article;
  return (
    <Box flexDirection="row" gap={10}>
      <STCircleButton
        accessibilityLabel="like-blog-news"
        spokenLabel={t(is_liked ? 'stock.homepage.unlike' : 'stock.homepage.like')}
        onPress={onLike}
      >
        <ThumbsUpIcon
          size={16}
          weight={is_liked ? 'fill' : 'regular'}
          color={is_liked ? themeColors.primary100 : themeColors.text100}
        />
      </STCircleButton>
      <STShareNewsButton news={article} fromScreen="STBlogDetailScreen" />
    </Box>
  );
};

/** One article: what it says, the stocks that it is about, and where its links lead. */
export const STBlogDetailScreen = () => {
  const { t } = useTranslation();
  const { newsId } = useRouteParams('STBlogDetailScreen');
  const { article, state, read, retry, turnLike } = useArticle(newsId);
  const { like, openLink } = useArticleActions(article, turnLike, read);
  const { refreshing, handleRefreshing } = useRefreshing({ onRefreshing: read });
  const [stock, another] = article?.relation_stocks ?? [];
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <STHeader backId="back" paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingBottom={12}>
        {article ? <Reactions article={article} onLike={() => void like()} /> : null}
      </STHeader>
      {article ? (
        <ScrollView
          refreshControl={<RefreshControl refreshing={refreshing} onRefresh={handleRefreshing} />}
          contentContainerStyle={{ paddingBottom: 120, gap: 16 }}
        >
          <STText bold size={24} lineHeight={32} style={{ marginHorizontal: SCREEN_PADDING_HORIZONTAL }}>
            {article.title}
          </STText>
          <STStockPriceBar stockPrices={article.relation_stocks ?? []} onPress={openStockPage} />
          <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
            <ArticleBody html={article.content ?? ''} onLinkPress={(href) => void openLink(href)} />
          </Box>
        </ScrollView>
      ) : state === 'missing' ? (
        <Missing />
      ) : (
        <WListState
          state={state}
          what={t('stock.stock_news.article')}
          onRetry={retry}
          placeholder={<Placeholder />}
          padding={SCREEN_PADDING_HORIZONTAL}
          testIDScreen="stock_article"
        />
      )}
      {stock?.code && !another ? (
        <Part
          name="STGroupOrderButton"
          icon=""
          code={stock.code}
          fromScreen="STBlogDetailScreen"
          titleWithCode
        />
      ) : null}
    </STSafeAreaView>
  );
};
