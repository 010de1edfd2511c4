/*
 * Presents the community in a carousel of slides that the customer turns by hand, with a close
 * button above and a start button below. Both buttons end the introduction in the same way, by
 * saving that it has been seen and going back to the screen before. The feed looks at that setting
 * when it mounts and opens this screen while it is unset.
 */
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { CommunityOnboardOne } from '@/assets/images/CommunityOnboardOne';
import { CommunityOnboardThree } from '@/assets/images/CommunityOnboardThree';
import { CommunityOnboardTwo } from '@/assets/images/CommunityOnboardTwo';
import { goBack } from '@/core/navigation';
import { saveAppSetting, useAppDispatch } from '@/core/state';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Carousel, Center, CloseButton, getWidth, NavigationBar, Text, WSubmitButton } from '@/libs/ui';

const ID = 'comm_onboarding_screen';
/**
 * Follows the width of the screen but stops at 280: a computed 252 is kept, a computed 320 is cut.
 * It is worked out once, when the module loads.
 */
const PICTURE = Math.min(getWidth(70), 280);

/**
 * Holds text keys and not finished texts, because `SLIDES` is built before a translation is at
 * hand. `Picture` has a capital letter so that JSX takes it for a component.
 */
interface Slide {
  title: TextKey;
  text: TextKey;
  Picture: ComponentType<SvgProps>;
}

/**
 * The order here is the order of the slides. The title also serves as the React key, so two slides
 * must not share one.
 */
const SLIDES: readonly Slide[] = [
  { title: 'comm_on_boarding.news', text: 'comm_on_boarding.news_content', Picture: CommunityOnboardOne },
  { title: 'comm_on_boarding.learn', text: 'comm_on_boarding.learn_content', Picture: CommunityOnboardTwo },
  {
    title: 'comm_on_boarding.connection',
    text: 'comm_on_boarding.connection_content',
    Picture: CommunityOnboardThree,
  },
];

/** Introduces the community until the customer has begun or closed it. */
export const CommOnboardingScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The setting is dispatched before leaving, so the feed doesn't send the customer here again the
  // next time it mounts.
  const end = () => {
    dispatch(saveAppSetting({ isSeenCommunityOnboarding: true }));
    goBack();
  };
  // Shared by both kinds of dots, which then differ in colour alone and don't shift when the slide
  // changes.
  const bar = { width: 24, height: 4, borderRadius: 2 };
  // The carousel needs a fixed height: the picture plus 200 for the title, the text and their
  // margins, so 480 with the largest picture. A longer text has to fit into those 200.
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar left={null} right={<CloseButton testID="close" onPress={end} />} testIDScreen={ID} />
      <Box flex={1} justifyContent="center">
        <Carousel
          autoplay={false}
          dotStyle={{ ...bar, backgroundColor: themeColors.primary10 }}
          activeDotStyle={{ ...bar, backgroundColor: themeColors.primary100 }}
          height={PICTURE + 200}
          testIDScreen={ID}
        >
          {SLIDES.map(({ title, text, Picture }) => (
            <Center key={title} paddingHorizontal={32}>
              <Picture width={PICTURE} height={PICTURE} />
              <Text bold size={20} lineHeight={28} marginTop={16} textAlign="center">
                {t(title)}
              </Text>
              <Text marginTop={8} textAlign="center" color={themeColors.text70}>
                {t(text)}
              </Text>
            </Center>
          ))}
        </Carousel>
      </Box>
      <WSubmitButton
        label={t('comm_on_boarding.start')}
        accessibilityLabel="start"
        testIDScreen={ID}
        onPress={end}
      />
    </Box>
  );
};
