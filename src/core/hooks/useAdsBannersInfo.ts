import { useCallback, useMemo, useState } from 'react';
import { inLanguage, readRealtimeNode } from '../cloud';
import { useTranslation } from '../texts';
import { dayjs, serverNow } from '../utils';

interface Link {
  label?: string;
  url?: string;
}

/** An advertising campaign; any field may be missing. */
export interface AdsBanner {
  campaign_id?: string | number;
  campaign_name?: string;
  start_date?: string;
  end_date?: string;
  order?: number;
  image?: string;
  logo?: string;
  title?: string;
  description?: string;
  detail_url?: string;
  /** The button of the banner's card. */
  banner_cta?: Link;
  /** The button of the campaign's page. */
  cta?: Link;
}

const timeOf = (date?: string) => dayjs(date ?? NaN).valueOf();
const orderOf = ({ order }: AdsBanner) => order ?? Infinity;

/** The campaigns that run at that moment: by their order, and the latest start first among equal ones. */
export const runningBanners = (banners: readonly AdsBanner[], now: number) =>
  banners
    .filter(({ start_date, end_date }) => timeOf(start_date) < now && now < timeOf(end_date))
    .toSorted((one, other) =>
      orderOf(one) === orderOf(other)
        ? timeOf(other.start_date) - timeOf(one.start_date)
        : orderOf(one) - orderOf(other),
    );

const readAds = async () => (await readRealtimeNode('ads')) as { banners?: AdsBanner[] } | null;

/** The campaign of that id, null when it doesn't run. A link names by a text what may be stored as a number. */
export const readRunningBanner = async (id?: string | number) => {
  const running = runningBanners((await readAds())?.banners?.filter(Boolean) ?? [], serverNow());
  return running.find(({ campaign_id }) => String(campaign_id) === String(id)) ?? null;
};

/** The running campaigns, once they have been fetched; a failed fetch leaves them as they were. */
export const useAdsBannersInfo = () => {
  const { language } = useTranslation();
  const [running, setBanners] = useState<AdsBanner[]>([]);
  const banners = useMemo(() => inLanguage(running, language), [running, language]);
  const fetchAdsBannerInfo = useCallback(async () => {
    const node = await readAds().catch(() => null);
    if (Array.isArray(node?.banners)) setBanners(runningBanners(node.banners.filter(Boolean), serverNow()));
  }, []);
  return { banners, fetchAdsBannerInfo };
};
