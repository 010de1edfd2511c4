import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack, replaceSteps, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { colorSet, defaultTheme } from '@/core/theme';
import { initCustomerTier } from '@/core/tier';
import {
  Box,
  Center,
  CloseButton,
  getUserRankElements,
  HStack,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TouchArea,
} from '@/libs/ui';
import { getTierAhaBenefits } from '../../logic/benefits';

const ID = 'tier_aha_screen';

/** The highest rank is announced in gold on black, whatever the app's look. */
const THEMES = {
  dark: {
    ground: colorSet.black,
    close: colorSet.white,
    text: colorSet.golden100,
    accent: colorSet.golden100,
    buttonText: colorSet.mono100,
    chip: colorSet.black,
    chipBorder: colorSet.golden100,
  },
  light: {
    ground: colorSet.white,
    close: colorSet.mono100,
    text: colorSet.mono100,
    accent: defaultTheme.primary100,
    buttonText: colorSet.white,
    chip: defaultTheme.primary5,
    chipBorder: defaultTheme.primary5,
  },
};

const TITLES = {
  increased: 'tier_aha.congratulation',
  decreased: 'tier_aha.decreased_rank',
  end_trial: 'tier_aha.end_trial',
} as const;

const useLoadedTier = () => {
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    void initCustomerTier().finally(() => setIsLoading(false));
  }, []);
  const tier = useAppSelector(({ userTier }) => userTier.tier);
  return { tier, isLoading };
};

/** Tells of a new rank. */
export const TierAhaScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { variant = 'increased' } = useRouteParams('TierAhaScreen') ?? {};
  const { tier, isLoading } = useLoadedTier();
  const theme = !isLoading && tier?.name === 'diamond' ? THEMES.dark : THEMES.light;
  const { icon: Icon, label } = getUserRankElements(tier?.name);
  const benefits = variant === 'increased' ? getTierAhaBenefits(tier) : [];
  return (
    <Box flex={1} backgroundColor={theme.ground}>
      <NavigationBar
        left={null}
        right={<CloseButton color={theme.close} testID={`${ID}.close.touch_area`} onPress={goBack} />}
        backgroundColor={theme.ground}
        testIDScreen={ID}
      />
      {isLoading ? (
        <Center flex={1}>
          <ActivityIndicator size="large" color={theme.accent} />
        </Center>
      ) : (
        <>
          <ScrollView
            contentContainerStyle={{
              flexGrow: 1,
              justifyContent: 'center',
              paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
              paddingBottom: 24,
            }}
          >
            <Text bold size={18} lineHeight={26} textAlign="center" color={theme.text}>
              {t(TITLES[variant] ?? TITLES.increased)}
            </Text>
            <Center marginVertical={16}>
              <Icon width={96} height={96} />
            </Center>
            <Text bold size={20} lineHeight={28} textAlign="center" color={theme.text}>
              {t(label)}
            </Text>
            {benefits.length ? (
              <Text bold marginTop={32} marginBottom={12} color={theme.text}>
                {t('tier_aha.your_benefit')}
              </Text>
            ) : null}
            <Box gap={8}>
              {benefits.map(({ label: benefit, Icon: BenefitIcon }) => (
                <HStack
                  justifyContent="flex-start"
                  key={benefit}
                  alignItems="center"
                  gap={12}
                  padding={14}
                  borderRadius={12}
                  borderWidth={1}
                  borderColor={theme.chipBorder}
                  backgroundColor={theme.chip}
                >
                  <BenefitIcon size={20} color={theme.accent} />
                  <Text bold color={theme.accent}>
                    {t(`tier_aha.${benefit}`)}
                  </Text>
                </HStack>
              ))}
            </Box>
          </ScrollView>
          <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingBottom={bottom + 16}>
            <TouchArea
              accessibilityLabel="find-out"
              alignItems="center"
              paddingVertical={14}
              borderRadius={12}
              backgroundColor={theme.accent}
              testID={`${ID}.find_out.touch_area`}
              onPress={() => replaceSteps(['TierAhaScreen'], 'TierHomeScreen')}
            >
              <Text bold color={theme.buttonText}>
                {t('tier_aha.find_out')}
              </Text>
            </TouchArea>
          </Box>
        </>
      )}
    </Box>
  );
};
