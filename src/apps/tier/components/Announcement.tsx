import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { colorSet, defaultTheme } from '@/core/theme';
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
import type { getTierAhaBenefits } from '../logic/benefits';

/** The look of an announcement, whatever the app's own. */
export const TIER_THEMES = {
  dark: {
    primary: colorSet.black,
    back: colorSet.white,
    primaryText: colorSet.golden100,
    secondaryText: colorSet.golden100,
    ctaText: colorSet.mono100,
    ctaBg: colorSet.golden100,
    benefitBorderColor: colorSet.golden100,
    benefitBGColor: colorSet.black,
  },
  light: {
    primary: colorSet.white,
    back: colorSet.mono100,
    primaryText: colorSet.mono100,
    secondaryText: defaultTheme.primary100,
    ctaText: colorSet.white,
    ctaBg: defaultTheme.primary100,
    benefitBorderColor: defaultTheme.primary5,
    benefitBGColor: defaultTheme.primary5,
  },
};

interface AnnouncementProps {
  theme: (typeof TIER_THEMES)['light'];
  rank?: string | null;
  title: string;
  /** Under the rank's picture. */
  name?: string;
  benefits: ReturnType<typeof getTierAhaBenefits>;
  benefitsTitle: string;
  button: { label: string; accessibilityLabel: string; onPress: () => void };
  onClose: () => void;
  /** In the place of all but the way out. */
  waiting?: ReactNode;
  testIDScreen: string;
  /** Under the benefits. */
  children?: ReactNode;
}

/** A rank with what it gives, over the whole screen. */
export const Announcement = (props: AnnouncementProps) => {
  const { theme, rank, title, name, benefits, benefitsTitle, button, testIDScreen: id } = props;
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { icon: Icon } = getUserRankElements(rank);
  return (
    <Box flex={1} backgroundColor={theme.primary}>
      <NavigationBar
        left={null}
        right={<CloseButton color={theme.back} testID="close" onPress={props.onClose} />}
        backgroundColor={theme.primary}
        testIDScreen={id}
      />
      {props.waiting ?? (
        <>
          <ScrollView
            contentContainerStyle={{
              flexGrow: 1,
              justifyContent: 'center',
              paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
              paddingBottom: 24,
            }}
          >
            <Text bold size={18} lineHeight={26} textAlign="center" color={theme.primaryText}>
              {title}
            </Text>
            <Center marginVertical={16}>
              <Icon width={96} height={96} />
            </Center>
            {name ? (
              <Text bold size={20} lineHeight={28} textAlign="center" color={theme.primaryText}>
                {name}
              </Text>
            ) : null}
            {benefits.length ? (
              <Text bold marginTop={24} marginBottom={12} color={theme.primaryText}>
                {benefitsTitle}
              </Text>
            ) : null}
            <Box gap={8}>
              {benefits.map(({ label, Icon: BenefitIcon }) => (
                <HStack
                  key={label}
                  justifyContent="flex-start"
                  gap={12}
                  padding={14}
                  borderRadius={12}
                  borderWidth={1}
                  borderColor={theme.benefitBorderColor}
                  backgroundColor={theme.benefitBGColor}
                >
                  <BenefitIcon size={20} color={theme.secondaryText} />
                  <Text bold color={theme.secondaryText}>
                    {t(`tier_aha.${label}`)}
                  </Text>
                </HStack>
              ))}
            </Box>
            {props.children}
          </ScrollView>
          <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingTop={12} paddingBottom={bottom + 16}>
            <TouchArea
              accessibilityLabel={button.accessibilityLabel}
              alignItems="center"
              paddingVertical={14}
              borderRadius={100}
              backgroundColor={theme.ctaBg}
              testID={button.accessibilityLabel}
              onPress={button.onPress}
            >
              <Text bold color={theme.ctaText}>
                {button.label}
              </Text>
            </TouchArea>
          </Box>
        </>
      )}
    </Box>
  );
};
