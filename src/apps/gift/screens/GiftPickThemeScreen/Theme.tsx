import { MagnifyingGlassPlusIcon } from 'phosphor-react-native/src/icons/MagnifyingGlassPlus';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, CircleButton, getWidth, Image, SCREEN_PADDING_HORIZONTAL, TouchArea } from '@/libs/ui';
import type { Card } from './useTheme';

export const CARD_WIDTH = getWidth(100) / 3 - SCREEN_PADDING_HORIZONTAL;
export const CARD_HEIGHT = (CARD_WIDTH * 3) / 2;

interface ThemeProps {
  theme: Card;
  /** Its place among the cards, for whoever can't see it. */
  number: number;
  selectedId?: string | null;
  onPress: (theme: Card) => void;
  onPressViewTheme: (themeUrl: string) => void;
}

/** A gift card to choose, and to look at closely. */
export const Theme = ({ theme, number, selectedId, onPress, onPressViewTheme }: ThemeProps) => {
  const { t } = useTranslation();
  const { id, themeUrl } = theme;
  return (
    <Box width={CARD_WIDTH} height={CARD_HEIGHT}>
      <TouchArea
        isChosen={id === selectedId}
        testID={`gift_pick_theme_screen.theme_${id}.touch_area`}
        label={id ?? ''}
        spokenLabel={t('gift_pick_theme.card', { number })}
        borderRadius={14}
        borderWidth={3}
        borderColor={id === selectedId ? themeColors.primary100 : themeColors.transparent}
        padding={2}
        onPress={() => onPress(theme)}
      >
        <Image
          source={{ uri: themeUrl ?? undefined }}
          width={CARD_WIDTH - 10}
          height={CARD_HEIGHT - 10}
          borderRadius={10}
        />
      </TouchArea>
      <Box position="absolute" right={10} bottom={10}>
        <CircleButton
          size={28}
          label="view_theme"
          spokenLabel={t('gift_pick_theme.enlarge')}
          backgroundColor="#1A1A1A99"
          testID={`gift_pick_theme_screen.view_${id}.touch_area`}
          onPress={() => onPressViewTheme(themeUrl ?? '')}
        >
          <MagnifyingGlassPlusIcon size={16} color={themeColors.white} />
        </CircleButton>
      </Box>
    </Box>
  );
};
