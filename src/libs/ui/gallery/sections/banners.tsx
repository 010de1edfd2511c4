import { CollectionPath } from '@/core/cloud';
import { Box } from '../../atoms/Box';
import { PromotionBanners } from '../../molecules/PromotionBanners';
import { AdsBannerList } from '../../templates/AdsBannerList';
import { Sample } from '../Sample';

/** Both read from the back end, which must run. */
export const BannersSection = () => (
  <>
    <Sample name="PromotionBanners">
      <Box marginHorizontal={-16}>
        <PromotionBanners collectionPath={CollectionPath.promotion_banners} testIDScreen="gallery" />
      </Box>
    </Sample>
    <Sample name="AdsBannerList">
      <AdsBannerList />
    </Sample>
  </>
);
