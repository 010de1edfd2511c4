import { ShareNetworkIcon } from 'phosphor-react-native/src/icons/ShareNetwork';
import { ThumbsUpIcon } from 'phosphor-react-native/src/icons/ThumbsUp';
import { memo, type ReactNode } from 'react';
import { MaveloRoundLogo } from '@/assets/icons/MaveloRoundLogo';
import { VerifiedIcon } from '@/assets/icons/VerifiedIcon';
import type { RouteName } from '@/core/navigation';
import { fromNowFormat } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { formatNumber } from '@/core/utils';
import { Box, HStack, Image, ScrollView, SCREEN_PADDING_HORIZONTAL, STText, TouchArea } from '@/libs/ui';
import type { StockNews } from '../../api/news';
import { STNewsLabel } from './STNewsLabel';
import { STShareNewsButton } from './STShareNewsButton';

/** Our own editors. */
const OURS = 'mavelo';

export interface STNewsPostProps<News extends StockNews = StockNews> {
  newsItem: News;
  fromScreen: RouteName;
  onPress?: (news: News) => void;
  onPressLike?: (news: News) => void;
  onShareSuccess?: (news: News) => void;
  /** Called with a stock's code. */
  onPressStockLabel?: (code: string) => void;
}

const Author = ({ publishedAt }: { publishedAt?: string | null }) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" gap={12} marginBottom={12}>
      <MaveloRoundLogo width={40} height={40} />
      <Box>
        <Box flexDirection="row" alignItems="center" gap={4}>
          <STText semiBold>{t('stock.homepage.mavelo')}</STText>
          <VerifiedIcon width={12} height={12} />
        </Box>
        <STText size={12} lineHeight={16} color={themeColors.text60}>
          {publishedAt ? fromNowFormat(publishedAt) : ''}
        </STText>
      </Box>
    </Box>
  );
};

const Chip = ({ icon, count }: { icon: ReactNode; count?: number | null }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap={6}
    minWidth={56}
    paddingHorizontal={10}
    paddingVertical={5}
    borderRadius={6}
    backgroundColor={themeColors.sectionHeaderBackground}
  >
    {icon}
    <STText size={12} lineHeight={16}>
      {formatNumber(count ?? 0)}
    </STText>
  </Box>
);

const Post = <News extends StockNews>(props: STNewsPostProps<News>) => {
  const { newsItem, fromScreen, onPress, onPressLike, onShareSuccess, onPressStockLabel } = props;
  const { id, title, thumbnail_url, source, publish_time, is_liked, relation_stocks } = newsItem;
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const open = () => {
    logEvent('stock_visit_marketnews_details', { news_id: id, title, from_screen: fromScreen });
    onPress?.(newsItem);
  };
  return (
    <Box padding={SCREEN_PADDING_HORIZONTAL} backgroundColor={themeColors.background700}>
      {source === OURS ? <Author publishedAt={publish_time} /> : null}
      <TouchArea accessibilityLabel="press-post" label={title ?? ''} activeOpacity={0.5} onPress={open}>
        <Image
          useFastImage
          source={{ uri: thumbnail_url ?? undefined }}
          width="100%"
          aspectRatio={2}
          borderRadius={10}
          backgroundColor={themeColors.sectionHeaderBackground}
          resizeMode="cover"
        />
        <STText semiBold size={16} lineHeight={24} marginTop={12}>
          {title}
        </STText>
        {source && source !== OURS ? (
          <STText size={12} lineHeight={16} marginTop={4} color={themeColors.text60}>
            {source}
          </STText>
        ) : null}
      </TouchArea>
      {relation_stocks?.length ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={{ marginHorizontal: -SCREEN_PADDING_HORIZONTAL, marginTop: 12 }}
          contentContainerStyle={{ gap: 8, paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
        >
          {relation_stocks.map((stock) => (
            <STNewsLabel
              key={stock.id}
              code={stock.code ?? ''}
              price_data={stock.trading_info}
              onPress={onPressStockLabel}
              disabled={!onPressStockLabel}
            />
          ))}
        </ScrollView>
      ) : null}
      <HStack marginTop={12}>
        <Box flexDirection="row" gap={12}>
          <TouchArea
            accessibilityLabel="press-like-post"
            spokenLabel={t(is_liked ? 'stock.homepage.unlike' : 'stock.homepage.like')}
            onPress={() => onPressLike?.(newsItem)}
          >
            <Chip
              count={newsItem.like_count}
              icon={
                <ThumbsUpIcon
                  size={13}
                  weight={is_liked ? 'fill' : 'regular'}
                  color={is_liked ? themeColors.primary100 : themeColors.text100}
                />
              }
            />
          </TouchArea>
          <STShareNewsButton
            news={newsItem}
            fromScreen={fromScreen}
            onShareSuccess={onShareSuccess}
            renderShareButton={() => (
              <Chip
                count={newsItem.share_count}
                icon={<ShareNetworkIcon size={13} color={themeColors.text100} />}
              />
            )}
          />
        </Box>
        <STText size={12} lineHeight={16} color={themeColors.text60}>
          {t('stock.homepage.news_view', {
            viewCount: formatNumber(newsItem.view_count ?? 0),
            count: newsItem.view_count ?? 0,
          })}
        </STText>
      </HStack>
    </Box>
  );
};

/** A piece of news in a list. Its list keeps the likes and shares. */
export const STNewsPost = memo(Post) as typeof Post;
