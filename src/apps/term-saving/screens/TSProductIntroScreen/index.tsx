/*
 * Presents a term-savings product and leads the customer on to the amount. useIntroducedProduct
 * supplies the product, and the screen draws the introduction, a retry notice or placeholders
 * depending on what it returns. factsOf turns the product into plain figures, which feed the
 * title, the basic facts and the comparison with a bank. The button below the introduction either
 * goes back to the amount screen or opens it with this product's pid.
 */
import type { Icon } from 'phosphor-react-native';
import { CalendarCheckIcon } from 'phosphor-react-native/src/icons/CalendarCheck';
import { ChartLineUpIcon } from 'phosphor-react-native/src/icons/ChartLineUp';
import { MoneyWavyIcon } from 'phosphor-react-native/src/icons/MoneyWavy';
import { palette } from '@/assets/drawings/palette';
import { BlueBankIcon } from '@/assets/icons/BlueBankIcon';
import { MaveloLogo } from '@/assets/icons/MaveloLogo';
import { CollectionPath } from '@/core/cloud';
import { goBack, navigate, useRouteParams } from '@/core/navigation';
import type { SavingProductInfo } from '@/core/savings';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import {
  Box,
  Center,
  ComparisonTable,
  getHeight,
  getWidth,
  Image,
  NavigationBar,
  PromotionBanners,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TooltipProvider,
  WListState,
  WPlaceholder,
  WPlaceholderRows,
  WSubmitButton,
} from '@/libs/ui';
import { getTSCompareTableData } from '../../logic/compareTable';
import { TSProductBasicInfo } from './TSProductBasicInfo';
import { factsOf, useIntroducedProduct } from './useIntroducedProduct';

const ID = 'ts_product_intro_screen';
/**
 * The fallback picture, used for a product whose image is null or undefined.
 */
const COVER = fromCDN('static/mavelo-apps-v2/home-saving-screen/cover_home_saving.png');

/**
 * The text key also serves as the React key of its tile in Highlights, so the same text must not
 * be listed twice.
 */
const HIGHLIGHTS: [icon: Icon, text: TextKey][] = [
  [MoneyWavyIcon, 'product_intro.highlight_1'],
  [ChartLineUpIcon, 'product_intro.highlight_2'],
  [CalendarCheckIcon, 'product_intro.highlight_3'],
];

const Heading = ({ text }: { text: TextKey }) => {
  const { t } = useTranslation();
  return (
    <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} marginTop={24} marginBottom={12}>
      <Text bold size={16} lineHeight={24}>
        {t(text)}
      </Text>
    </Box>
  );
};

/**
 * The side padding sits on the scrolled content and not on the ScrollView, so tiles can slide
 * right up to the screen edge instead of being cut off at the margin.
 */
const Highlights = () => {
  const { t } = useTranslation();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 8, paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
    >
      {HIGHLIGHTS.map(([HighlightIcon, text]) => (
        <Box
          key={text}
          width={getWidth(33)}
          padding={12}
          alignItems="center"
          borderRadius={12}
          backgroundColor={themeColors.surfacePrimary}
        >
          <Center width={48} height={48} borderRadius={12} backgroundColor={themeColors.primary10}>
            <HighlightIcon size={24} color={themeColors.primary100} />
          </Center>
          <Text size={12} lineHeight={18} marginTop={8} textAlign="center">
            {t(text)}
          </Text>
        </Box>
      ))}
    </ScrollView>
  );
};

/**
 * The `as const` keeps both keys as literal types, which t needs to accept them as text keys; a
 * plain array would widen them to string.
 */
const HowItWorks = () => {
  const { t } = useTranslation();
  return (
    <Box gap={8} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
      {(['product_intro.info_1', 'product_intro.info_2'] as const).map((text) => (
        <Box key={text} padding={12} borderRadius={12} backgroundColor={themeColors.surfacePrimary}>
          <Text color={themeColors.text80}>{t(text)}</Text>
        </Box>
      ))}
    </Box>
  );
};

/**
 * Needs a product that is already there, so the screen mounts it only once one has been found. The
 * order of the sections is the order of the JSX, and ID is handed to the children that build test
 * ids.
 */
const Introduction = ({ product }: { product: SavingProductInfo }) => {
  const { t } = useTranslation();
  // Takes out the two values that the comparison table needs; the rest, period and earlyInterest,
  // is spread into TSProductBasicInfo together with interest. With early rates of 0.03 and then
  // 0.01, earlyInterest is the last one, 0.01, while comparedRates is sorted upwards to 0.01,
  // 0.03. With no early rates, earlyInterest is 0.02 and comparedRates is empty.
  const { interest, comparedRates, ...facts } = factsOf(product);
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: 24 }}>
      {/* The ground that the picture is drawn on. */}
      <Box backgroundColor={palette.mist}>
        <Image
          source={{ uri: product.image ?? COVER }}
          width="100%"
          height={getHeight(20)}
          resizeMode="contain"
        />
      </Box>
      <Box marginTop={16} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <TSProductBasicInfo interest={interest} {...facts} testIDScreen={ID} />
      </Box>
      <Heading text="product_intro.highlight_product_propeties" />
      <Highlights />
      <Heading text="product_intro.better_than_bank" />
      <ComparisonTable
        marginHorizontal={SCREEN_PADDING_HORIZONTAL}
        productNames={[t('common.mavelo'), t('common.bank')]}
        productIcons={[MaveloLogo, BlueBankIcon]}
        columnBackgroundColors={[themeColors.primary10, themeColors.cardBackground]}
        sections={getTSCompareTableData(t, interest, comparedRates)}
        testIDScreen={ID}
      />
      <Heading text="product_intro.saving_product_info" />
      <HowItWorks />
      <Heading text="product_intro.3_step_to_saving" />
      <PromotionBanners collectionPath={CollectionPath.saving_product_intro_banner} testIDScreen={ID} />
    </ScrollView>
  );
};

/** Stands in the place of the introduction while the product is being read. */
const Awaited = () => (
  <>
    <WPlaceholder height={getHeight(20)} radius={0} />
    <Box flexDirection="row" gap={8} padding={SCREEN_PADDING_HORIZONTAL}>
      {['interest', 'term', 'early'].map((fact) => (
        <Box key={fact} flex={1}>
          <WPlaceholder height={60} radius={12} />
        </Box>
      ))}
    </Box>
    <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
      <WPlaceholderRows />
    </Box>
  </>
);

/** What speaks for a term product. */
export const TSProductIntroScreen = () => {
  const { t } = useTranslation();
  // isUnread is true only after a failed read that left no product, and retry sets the state back
  // to loading, which starts another read. When the read succeeds but the product is not among the
  // results, the hook itself shows an error and closes the screen, so there is no branch for that
  // case below.
  const { product, isUnread, retry } = useIntroducedProduct();
  // Whoever comes from the amount goes on with it.
  const isFromAmount = !!useRouteParams('TSProductIntroScreen').product;
  // Runs before a product is known as well: factsOf accepts undefined, and the title is held back
  // until product exists, so a period without a product is not shown.
  const { period } = factsOf(product);
  // The product is tested before isUnread, so one that is at hand is shown whatever the state of
  // the read. The button goes back when the route carried a product, which keeps the amount screen
  // as it was left; otherwise it opens that screen with quickFlow false, which makes it offer the
  // list of terms instead of tiles.
  return (
    <TooltipProvider>
      <Box flex={1} backgroundColor={themeColors.background700}>
        <NavigationBar
          title={product && t('product_intro.title', { period, count: period })}
          testIDScreen={ID}
        />
        {product ? (
          <>
            <Introduction product={product} />
            <WSubmitButton
              separateLine
              label={t('product_intro.saving_now')}
              accessibilityLabel="invest_now"
              testIDScreen={ID}
              onPress={() =>
                isFromAmount
                  ? goBack()
                  : navigate('TSSavingInputScreen', {
                      quickFlow: false,
                      productPid: product.pid,
                      source: 'product_portfolio',
                    })
              }
            />
          </>
        ) : isUnread ? (
          <WListState
            state="failed"
            what={t('saving_input_screen.products')}
            onRetry={retry}
            marginTop={40}
            testIDScreen={ID}
          />
        ) : (
          <Awaited />
        )}
      </Box>
    </TooltipProvider>
  );
};
