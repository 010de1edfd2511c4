import type { Icon } from 'phosphor-react-native';
import { CalendarStarIcon } from 'phosphor-react-native/src/icons/CalendarStar';
import { CoinsIcon } from 'phosphor-react-native/src/icons/Coins';
import { useWQuery } from '@/core/graphql';
import { useRouteParams } from '@/core/navigation';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { readStateOf } from '@/core/utils';
import {
  Box,
  Center,
  Image,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WListState,
  WPlaceholderFacts,
  WSubmitButton,
} from '@/libs/ui';
import { GS_CAMPAIGN } from '../../api/campaign';
import { GSDescriptionBottomSheet } from '../../components/GSDescriptionBottomSheet';
import { Terms } from './Terms';
import { useContinue } from './useContinue';

const ID = 'gs_landing_page_screen';

const BENEFITS: [Icon, title: TextKey, text: TextKey][] = [
  [CoinsIcon, 'gs_landing_page.section_2_label_1', 'gs_landing_page.section_2_content_1'],
  [CalendarStarIcon, 'gs_landing_page.section_2_label_2', 'gs_landing_page.section_2_content_2'],
];

const Heading = ({ children }: { children: string }) => (
  <Text bold size={18} lineHeight={26} marginTop={24} marginBottom={12}>
    {children}
  </Text>
);

const Benefit = ({ of: [BenefitIcon, title, text] }: { of: (typeof BENEFITS)[number] }) => {
  const { t } = useTranslation();
  return (
    <Box
      flexDirection="row"
      marginBottom={12}
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
    >
      <Center width={44} height={44} borderRadius={22} backgroundColor={themeColors.primary10}>
        <BenefitIcon size={22} color={themeColors.primary100} />
      </Center>
      <Box flex={1} marginLeft={12}>
        <Text bold>{t(title)}</Text>
        <Text color={themeColors.text70}>{t(text)}</Text>
      </Box>
    </Box>
  );
};

const useTerms = () => {
  const { campaignPid = '' } = useRouteParams('GSLandingPageScreen');
  const { data, loading, refetch } = useWQuery(GS_CAMPAIGN, { variables: { pid: campaignPid } });
  const terms = data?.gs_campaign ?? undefined;
  return { terms, state: readStateOf(terms, loading), retry: () => void refetch() };
};

/** A campaign before one takes part. */
export const GSLandingPageScreen = () => {
  const { t } = useTranslation();
  const { showNextButton = true, campaignImage, campaignName = '' } = useRouteParams('GSLandingPageScreen');
  const { terms, state, retry } = useTerms();
  const { goOn, ask, sheet } = useContinue();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={campaignName} shadow={false} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ paddingBottom: 24 }}>
        <Image
          source={{ uri: campaignImage }}
          useFastImage
          width="100%"
          height={180}
          resizeMode="cover"
          backgroundColor={themeColors.primary10}
        />
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
          <Heading>{t('gs_landing_page.section_1')}</Heading>
          {terms ? (
            <Terms terms={terms} />
          ) : (
            <WListState
              state={state}
              what={t('gs_landing_page.terms')}
              onRetry={retry}
              placeholder={<WPlaceholderFacts />}
              testIDScreen={ID}
            />
          )}
          <Heading>{t('gs_landing_page.section_2')}</Heading>
          {BENEFITS.map((benefit) => (
            <Benefit key={benefit[1]} of={benefit} />
          ))}
        </Box>
      </ScrollView>
      {showNextButton ? (
        <>
          <WSubmitButton
            label={t('common.continue')}
            accessibilityLabel="continue_create_group"
            testIDScreen={ID}
            onPress={() => void goOn()}
          />
          <GSDescriptionBottomSheet
            ref={sheet}
            labelButton={t('gs_landing_page.start_saving_group')}
            testIDScreen={ID}
            onPress={ask}
          />
        </>
      ) : null}
    </Box>
  );
};
