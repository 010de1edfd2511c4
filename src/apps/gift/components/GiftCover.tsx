import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, getHeight, getWidth, Image, NAVBAR_HEIGHT } from '@/libs/ui';

const PICTURE = fromCDN('static/mavelo-apps-v2/gift/gift_cover.png');

/** A low screen, too, shows the whole picture. */
const COVER_HEIGHT = Math.max(getHeight(100) / 3.2, (getWidth(100) * 264) / 390);

/** From the bar down to where the picture's present ends. */
export const roomForCover = (top: number) => COVER_HEIGHT * 0.66 - NAVBAR_HEIGHT - top;

/** On a low screen the sheet over the picture ends its round corners below it: its lower edge goes on there. */
const BEHIND_CORNERS = 24;

const Picture = ({ top }: { top: number }) => (
  <Image
    source={{ uri: PICTURE }}
    position="absolute"
    top={top}
    width="100%"
    height={COVER_HEIGHT}
    resizeMode="cover"
  />
);

/** Lies behind the top of the gifts' home and guide. */
export const GiftCover = () => (
  <Box
    position="absolute"
    top={0}
    width="100%"
    height={COVER_HEIGHT + BEHIND_CORNERS}
    overflow="hidden"
    backgroundColor={themeColors.primary10}
  >
    <Picture top={BEHIND_CORNERS} />
    <Picture top={0} />
  </Box>
);
