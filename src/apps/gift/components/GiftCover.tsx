import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, getHeight, getWidth, Image } from '@/libs/ui';

const PICTURE = fromCDN('static/mavelo-apps-v2/gift/gift_cover.png');

export const COVER_HEIGHT = getHeight(100) / 3.2;
/** A low screen leaves out what stands at the picture's foot, and nothing of its top. */
const PICTURE_HEIGHT = Math.max(COVER_HEIGHT, (getWidth(100) * 264) / 390);

/** Lies behind the top of the gifts' home and guide. */
export const GiftCover = () => (
  <Box
    position="absolute"
    top={0}
    width="100%"
    height={COVER_HEIGHT}
    overflow="hidden"
    backgroundColor={themeColors.primary10}
  >
    <Image source={{ uri: PICTURE }} width="100%" height={PICTURE_HEIGHT} resizeMode="cover" />
  </Box>
);
