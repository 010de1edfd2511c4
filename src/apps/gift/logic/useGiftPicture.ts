import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import type { GiftProductConfig } from './productSwitch';

/** The picture of a gift: its card, or the one that stands for every gift without a card. */
export const useGiftPicture = (themeUrl?: string | null) => {
  const { data } = useSubscriberDocument<GiftProductConfig>(DocumentPath.config_gift_product);
  const uri = themeUrl || data.product_tracking_cover;
  return uri ? { uri } : undefined;
};
