import { useState } from 'react';
import { ScrollView as PlatformScrollView } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { readStateOf } from '@/core/utils';
import {
  Box,
  getWidth,
  Image,
  Modal,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  WListState,
  WPlaceholder,
  WSubmitButton,
} from '@/libs/ui';
import { GiftPages } from '../../components/GiftPages';
import { groupByQuantity } from '../../logic/groupByQuantity';
import { CARD_HEIGHT, CARD_WIDTH, Theme } from './Theme';
import { useTheme } from './useTheme';

const ID = 'gift_pick_theme_screen';
/** Three cards stand between the screen's margins. */
const GAP = (getWidth(100) - 2 * SCREEN_PADDING_HORIZONTAL - 3 * CARD_WIDTH) / 2;
const LARGE = getWidth(80);

type Choice = ReturnType<typeof useTheme>;

const Chips = ({ categories = [], category, setCategoryId }: Choice) => {
  const { tx } = useTranslation();
  return (
    <PlatformScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ gap: 8, paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingVertical: 12 }}
    >
      {categories.map(({ id, name, code }) => {
        const isChosen = id === category?.id;
        return (
          <TouchArea
            isChosen={isChosen}
            key={id}
            testID={`${ID}.category_${code}.touch_area`}
            tapId={code ?? ''}
            paddingHorizontal={16}
            paddingVertical={8}
            borderRadius={20}
            backgroundColor={isChosen ? themeColors.primary100 : themeColors.primary10}
            onPress={() => setCategoryId(id)}
          >
            <Text semiBold color={isChosen ? themeColors.background700 : themeColors.primary100}>
              {tx(name ?? '')}
            </Text>
          </TouchArea>
        );
      })}
    </PlatformScrollView>
  );
};

const Cards = ({ category, cards, theme, setChosen, onView }: Choice & { onView: (url: string) => void }) => {
  const pages = groupByQuantity(cards);
  return (
    <GiftPages
      key={category?.id}
      first={pages.findIndex((page) => page.some(({ id }) => id === theme?.id))}
      height={cards.length > 3 ? 2 * CARD_HEIGHT + GAP : CARD_HEIGHT}
    >
      {pages.map((page, place) => (
        <Box
          key={page[0]?.id}
          flexDirection="row"
          flexWrap="wrap"
          columnGap={GAP}
          rowGap={GAP}
          paddingLeft={SCREEN_PADDING_HORIZONTAL}
        >
          {page.map((card, index) => (
            <Theme
              key={card.id}
              theme={card}
              number={place * 6 + index + 1}
              selectedId={theme?.id}
              onPress={setChosen}
              onPressViewTheme={onView}
            />
          ))}
        </Box>
      ))}
    </GiftPages>
  );
};

const CardPlaceholders = () => (
  <Box gap={16}>
    <Box flexDirection="row" gap={8}>
      {[92, 88, 84].map((width) => (
        <WPlaceholder key={width} width={width} height={38} radius={20} />
      ))}
    </Box>
    <Box flexDirection="row" flexWrap="wrap" columnGap={GAP} rowGap={GAP}>
      {[0, 1, 2, 3, 4, 5].map((place) => (
        <WPlaceholder key={place} width={CARD_WIDTH} height={CARD_HEIGHT} radius={12} />
      ))}
    </Box>
  </Box>
);

/** The first step of a gift: its card. */
export const GiftPickThemeScreen = () => {
  const { t } = useTranslation();
  const choice = useTheme();
  const { categories, loading, refetch, cards } = choice;
  const [enlarged, setEnlarged] = useState('');
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('gift_pick_theme.title')} testIDScreen={ID} />
      <Box flex={1}>
        {categories ? <Chips {...choice} /> : null}
        {cards.length ? (
          <PlatformScrollView>
            <Cards {...choice} onView={setEnlarged} />
          </PlatformScrollView>
        ) : (
          <WListState
            state={readStateOf(categories, loading)}
            what={t('gift_pick_theme.cards')}
            emptyMessage={t('gift_pick_theme.no_cards')}
            onRetry={refetch}
            placeholder={<CardPlaceholders />}
            margin={SCREEN_PADDING_HORIZONTAL}
            testIDScreen={ID}
          />
        )}
      </Box>
      <WSubmitButton
        separateLine
        label={t('common.continue')}
        accessibilityLabel="choose_theme"
        testIDScreen={ID}
        disabled={loading && !categories}
        onPress={choice.confirm}
      />
      <Modal isVisible={!!enlarged} onBackdropPress={() => setEnlarged('')}>
        <TouchArea
          testID={`${ID}.enlarged.touch_area`}
          label="close"
          spokenLabel={t('common.close')}
          alignSelf="center"
          onPress={() => setEnlarged('')}
        >
          <Image source={{ uri: enlarged }} width={LARGE} height={(LARGE * 3) / 2} borderRadius={20} />
        </TouchArea>
      </Modal>
    </Box>
  );
};
