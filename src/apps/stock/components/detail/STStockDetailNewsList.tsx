import type { Icon } from 'phosphor-react-native';
import { EyeIcon } from 'phosphor-react-native/src/icons/Eye';
import { ShareNetworkIcon } from 'phosphor-react-native/src/icons/ShareNetwork';
import { ThumbsUpIcon } from 'phosphor-react-native/src/icons/ThumbsUp';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, Image, STText, TouchArea, Unseen } from '@/libs/ui';
import type { NewsOfStock } from '../../api/newsOfStock';
import { STShareNewsButton } from '../home/STShareNewsButton';

export interface STStockDetailNewsListProps {
  data: readonly NewsOfStock[];
  onPress?: (news: NewsOfStock) => void;
  onPressLike?: (news: NewsOfStock) => void;
  /** Called when the customer has really shared it. */
  onShareSuccess?: (news: NewsOfStock) => void;
}

interface CounterProps {
  icon: Icon;
  count?: number | null;
  isOn?: boolean;
  /** It can be pressed. */
  isPill?: boolean;
}

const Counter = ({ icon: CounterIcon, count, isOn, isPill }: CounterProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="center"
    gap={4}
    {...(isPill && {
      minWidth: 56,
      paddingVertical: 4,
      borderRadius: 100,
      backgroundColor: themeColors.sectionHeaderBackground,
    })}
  >
    <CounterIcon
      size={12}
      weight={isOn ? 'fill' : 'regular'}
      color={isOn ? themeColors.primary100 : themeColors.text100}
    />
    <STText size={10} lineHeight={16}>
      {formatNumber(count ?? 0)}
    </STText>
  </Box>
);

/** News about a stock, which can be liked and shared. It lies in what its page scrolls. */
export const STStockDetailNewsList = (props: STStockDetailNewsListProps) => {
  const { data, onPress, onPressLike, onShareSuccess } = props;
  const { t } = useTranslation();
  return (
    <Box gap={16}>
      {data.map((news) => (
        <TouchArea
          key={news.id}
          ownButton={news.title ?? t('common.detail')}
          accessibilityLabel={`press-stock-detail-news-${news.id}`}
          label={news.title ?? undefined}
          flexDirection="row"
          gap={12}
          borderRadius={16}
          overflow="hidden"
          backgroundColor={themeColors.surfacePrimary}
          onPress={() => onPress?.(news)}
        >
          <Image source={{ uri: news.thumbnail_url ?? undefined }} width={100} minHeight={100} useFastImage />
          <Box flex={1} justifyContent="space-between" paddingVertical={8} paddingRight={8}>
            <Box>
              <STText semiBold numberOfLines={2}>
                {news.title}
              </STText>
              <STText size={10} lineHeight={16} color={themeColors.text40}>
                {news.source}
              </STText>
            </Box>
            <Box flexDirection="row" alignItems="center" gap={8} marginTop={4}>
              <Unseen>
                {t('stock.homepage.news_view', {
                  viewCount: formatNumber(news.view_count ?? 0),
                  count: news.view_count ?? 0,
                })}
              </Unseen>
              <Box aria-hidden>
                <Counter icon={EyeIcon} count={news.view_count} />
              </Box>
              <TouchArea
                accessibilityLabel="press-like-post"
                spokenLabel={t(news.is_liked ? 'stock.homepage.unlike' : 'stock.homepage.like')}
                onPress={() => onPressLike?.(news)}
              >
                <Counter isPill icon={ThumbsUpIcon} count={news.like_count} isOn={!!news.is_liked} />
              </TouchArea>
              <STShareNewsButton
                news={news}
                fromScreen="STStockDetailScreen"
                onShareSuccess={onShareSuccess}
                renderShareButton={() => <Counter isPill icon={ShareNetworkIcon} count={news.share_count} />}
              />
            </Box>
          </Box>
        </TouchArea>
      ))}
    </Box>
  );
};
