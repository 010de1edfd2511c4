import { UsersThreeIcon } from 'phosphor-react-native/src/icons/UsersThree';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useAppDispatch } from '@/core/state';
import { updateSelectedTheme } from '@/core/state/slices/gift';
import { t, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { formatNumber } from '@/core/utils';
import { Box, getWidth, Image, SCREEN_PADDING_HORIZONTAL, Text, TouchArea, Unseen } from '@/libs/ui';
import { beginGift } from '../../logic/beginGift';

const WIDTH = getWidth(50) - SCREEN_PADDING_HORIZONTAL - 6;

interface PopularTheme {
  id: string;
  categoryCode: string;
  themeUrl: string;
  usedCount: number;
}

const UsedCount = ({ count }: { count: number }) => (
  <Box
    position="absolute"
    top={8}
    right={8}
    flexDirection="row"
    alignItems="center"
    gap={4}
    paddingHorizontal={8}
    paddingVertical={2}
    borderRadius={12}
    backgroundColor="#1A1A1A99"
  >
    <UsersThreeIcon size={14} weight="fill" color={themeColors.white} />
    <Text semiBold size={12} lineHeight={18} color={themeColors.white}>
      {formatNumber(count)}
    </Text>
    <Unseen>{t('gifting_home.times_used')}</Unseen>
  </Box>
);

/** The cards that most gifts come with. */
export const GiftPopularGiftCard = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const { data } = useSubscriberDocument<{ themes: PopularTheme[] }>(DocumentPath.gifting_popular_themes);
  const themes = data.themes ?? [];
  if (!themes.length) return null;

  const choose = ({ id, categoryCode, themeUrl }: PopularTheme) => {
    logEvent('gift_select_template', {
      theme: categoryCode,
      template: themeUrl,
      location: 'gift_home_popular_theme',
    });
    dispatch(updateSelectedTheme({ selectedTheme: { categoryCode, themeId: id } }));
    beginGift();
  };

  return (
    <Box marginTop={24}>
      <Text bold size={18} lineHeight={26} marginLeft={SCREEN_PADDING_HORIZONTAL} marginBottom={12}>
        {t('gifting_home.popular_gift_card')}
      </Text>
      <Box flexDirection="row" flexWrap="wrap" gap={12} paddingLeft={SCREEN_PADDING_HORIZONTAL}>
        {themes.map((theme, index) => (
          <TouchArea
            key={theme.id}
            testID={`gift_home_screen.popular_${theme.id}.touch_area`}
            label={theme.id}
            spokenLabel={t('gift_pick_theme.card', { number: index + 1 })}
            onPress={() => choose(theme)}
          >
            <Image
              source={{ uri: theme.themeUrl }}
              width={WIDTH}
              height={(WIDTH * 3) / 2}
              borderRadius={16}
            />
            <UsedCount count={theme.usedCount} />
          </TouchArea>
        ))}
      </Box>
    </Box>
  );
};
