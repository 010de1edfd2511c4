import { openUrl } from '@/platform/open-url';
import { navigate } from '../navigation';
import { store } from '../state';
import { useLogEvent } from '../tracking';
import type { AdsBanner } from './useAdsBannersInfo';

type BannerEvent = 'impression_banner' | 'click_banner' | 'click_banner_CTA';

/** What happens to the banner of an advertising campaign: it is seen, and it is pressed. */
export const useAdsBannerActions = () => {
  const logEvent = useLogEvent();

  const logBanner = (name: BannerEvent, { campaign_id, campaign_name }: AdsBanner) =>
    logEvent(name, {
      campaign_id,
      campaign_name,
      timestamp: new Date().toISOString(),
      user_id: store.getState().user?.id ?? '',
    });

  const openBanner = (banner: AdsBanner) => {
    logBanner('click_banner', banner);
    if (banner.banner_cta?.url) void openUrl(banner.banner_cta.url);
    else navigate('AdsDetailScreen', { campaign_id: banner.campaign_id });
  };

  return { logBanner, openBanner };
};
