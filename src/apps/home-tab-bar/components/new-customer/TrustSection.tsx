import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, getWidth, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';
import { SectionTitle } from '../SectionTitle';
import { ABOUT_MAVELO, type AboutTile } from '../support/aboutMavelo';

const GAP = 12;
const TILE_WIDTH = getWidth(50) - SCREEN_PADDING_HORIZONTAL - GAP / 2;
const LOGO = 64;

const Tile = ({ logo: Logo, description, fullWidth }: AboutTile) => {
  const { t } = useTranslation();
  return (
    <Box width={TILE_WIDTH} padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
      <Box alignItems={fullWidth ? 'center' : 'flex-start'}>
        <Logo width={fullWidth ? 2 * LOGO : LOGO} height={LOGO} />
      </Box>
      <Text size={12} lineHeight={18} marginTop={12} color={themeColors.text80}>
        {t(description)}
      </Text>
    </Box>
  );
};

/** Who stands behind the app. */
export const TrustSection = () => {
  const { t } = useTranslation();
  return (
    <Box>
      <SectionTitle title={t('home.things_about_mavelo')} />
      <Box flexDirection="row" flexWrap="wrap" gap={GAP} marginLeft={SCREEN_PADDING_HORIZONTAL}>
        {ABOUT_MAVELO.map((tile) => (
          <Tile key={tile.description} {...tile} />
        ))}
      </Box>
    </Box>
  );
};
