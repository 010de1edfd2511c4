import type { Icon } from 'phosphor-react-native';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { useStartChat } from '@/core/support-chat';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { openInItsApp } from '@/core/utils';
import { Box, SCREEN_PADDING_HORIZONTAL, Text, TouchArea } from '@/libs/ui';
import { useLogViewArticleSupport } from '../../logic/events';
import { supportTiles, type ConfiguredTile, type SupportTile } from './guides';

const GAP = 12;

interface ItemProps {
  index: number;
  icon?: Icon;
  text: string;
  onPress: () => void;
  isPremium?: boolean;
}

export const Item = ({ index, icon: Glyph, text, onPress, isPremium }: ItemProps) => (
  <TouchArea
    testID="tap-support"
    flex={1}
    height={76}
    marginLeft={index % 2 ? GAP : 0}
    paddingHorizontal={12}
    flexDirection="row"
    alignItems="center"
    borderRadius={16}
    backgroundColor={themeColors.supportItemBackgroundColor}
    onPress={onPress}
  >
    {Glyph ? (
      <Glyph size={24} weight={isPremium ? 'regular' : 'fill'} color={themeColors.primary100} />
    ) : null}
    <Text semiBold flex={1} marginLeft={Glyph ? 8 : 0} numberOfLines={3}>
      {text}
    </Text>
  </TouchArea>
);

const useTiles = () => {
  const { data } = useQueryDocument<{ home_user_guides: ConfiguredTile[] }>(DocumentPath.configs_user_guides);
  const startChat = useStartChat();
  const logViewArticleSupport = useLogViewArticleSupport();
  const handleItemPress = async ({ url, deeplink }: SupportTile) => {
    logViewArticleSupport();
    if (!url) return startChat();
    if (deeplink && (await openInItsApp(deeplink))) return undefined;
    return navigate('WebViewScreen', { url });
  };
  return { tiles: supportTiles(data.home_user_guides), handleItemPress };
};

const inPairs = (tiles: SupportTile[]) =>
  tiles.flatMap((tile, index) => (index % 2 ? [] : [[tile, tiles[index + 1]]]));

/** Where the customer finds help. */
export const SupportAndGuide = ({ isPremium = false }: { isPremium?: boolean }) => {
  const { t, tx } = useTranslation();
  const { tiles, handleItemPress } = useTiles();
  return (
    <Box marginHorizontal={SCREEN_PADDING_HORIZONTAL}>
      <Text role="heading" bold size={isPremium ? 18 : 16} lineHeight={isPremium ? 26 : 24}>
        {t(isPremium ? 'home.support_and_guide_section' : 'home.support_and_guide_title')}
      </Text>
      {inPairs(tiles).map((pair, row) => (
        <Box key={row} flexDirection="row" marginTop={GAP}>
          {pair.map((tile, column) =>
            tile ? (
              <Item
                key={tile.text}
                index={column}
                icon={tile.icon}
                text={tx(tile.text)}
                isPremium={isPremium}
                onPress={() => void handleItemPress(tile)}
              />
            ) : (
              <Box key="empty" flex={1} marginLeft={GAP} />
            ),
          )}
        </Box>
      ))}
    </Box>
  );
};
