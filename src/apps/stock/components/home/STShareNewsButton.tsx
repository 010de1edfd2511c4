import { ShareNetworkIcon } from 'phosphor-react-native/src/icons/ShareNetwork';
import { useRef, useState, type ReactNode } from 'react';
import type { HostInstance } from 'react-native';
import { useSending } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { share } from '@/platform/share';
import { captureView } from '@/platform/view-capture';
import { STCircleButton, TouchArea } from '@/libs/ui';
import { useNewsReactions } from '../../api/news';
import { STDefaultShareForStockBlog } from './STDefaultShareForStockBlog';

interface SharedNews {
  id: string;
  title?: string | null;
}

export interface STShareNewsButtonProps<News extends SharedNews> {
  news: News;
  /** The screen, for the event. */
  fromScreen: string;
  renderShareButton?: () => ReactNode;
  /** Called when the customer has really shared it. */
  onShareSuccess?: (news: News) => void;
}

const HIT_SLOP = { top: 8, bottom: 8, left: 8, right: 8 };

/** Shares a piece of news as a picture with its title. The picture is drawn, unseen, once it is wanted. */
export const STShareNewsButton = <News extends SharedNews>({
  news,
  fromScreen,
  renderShareButton,
  onShareSuccess,
}: STShareNewsButtonProps<News>) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { shareStockNews } = useNewsReactions();
  const card = useRef<HostInstance>(null);
  const [isSharing, setIsSharing] = useState(false);

  const captureAndShare = async () => {
    const file = await captureView(card);
    return share({ title: '#mavelo #tintuc', file, type: 'image/png' });
  };
  const [send] = useSending(async () => {
    const isShared = await captureAndShare().catch(() => false);
    setIsSharing(false);
    logEvent('stock_share_news', { news_id: news.id, title: news.title, from_screen: fromScreen });
    if (!isShared) return;
    void shareStockNews({ variables: { stock_news_id: news.id } }).catch(() => undefined);
    onShareSuccess?.(news);
  });

  const press = {
    accessibilityLabel: 'share-blog',
    spokenLabel: t('stock.homepage.share'),
    isBusy: isSharing,
    onPress: () => setIsSharing(true),
  };
  return (
    <>
      {renderShareButton ? (
        <TouchArea hitSlop={HIT_SLOP} {...press}>
          {renderShareButton()}
        </TouchArea>
      ) : (
        <STCircleButton {...press}>
          <ShareNetworkIcon size={16} color={themeColors.text100} />
        </STCircleButton>
      )}
      {isSharing ? (
        <STDefaultShareForStockBlog ref={card} newsTitle={news.title ?? ''} onReady={() => void send()} />
      ) : null}
    </>
  );
};
