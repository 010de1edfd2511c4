/*
 * Explains how cash and shares move to the partner: picture steps, reasons and common questions,
 * all from translated texts. The route decides whether it is a step of the flow or a page to look
 * things up in; only as a step does it carry the button that goes on. That button records the
 * consent and the visit and then asks for the transfer. The links to further reading and the
 * promotion switch come from `useConversionConfig`.
 */
import { ArrowsLeftRightIcon } from 'phosphor-react-native/src/icons/ArrowsLeftRight';
import { StackIcon } from 'phosphor-react-native/src/icons/Stack';
import { navigate, useRouteParams } from '@/core/navigation';
import { useConversionConfig, useTransferFRSToRodizo } from '@/core/securities';
import { setIsSeenFrsConversionGuide, useAppDispatch } from '@/core/state';
import { useFRSTNCMigration } from '@/core/stock';
import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  HStack,
  NavigationBar,
  RichText,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STCollapsibleSection,
  STText,
  SupportedFontFamily,
  WLink,
  WSubmitButton,
  TextLink,
} from '@/libs/ui';
import { STGuideCollapsible, type GuideStep } from '../components/guide/STGuideCollapsible';
import { TermsLine } from '../components/guide/TermsLine';

/**
 * A relative path without a leading slash; `STGuideCollapsible` gets it as part of each picture's
 * name.
 */
const PICTURES = 'static/mavelo-apps-v2/stock/rodizo';

/**
 * Labels and descriptions are text keys, not texts, as no translation is at hand at module level.
 */
const CASH_STEPS: GuideStep[] = [
  { picture: `${PICTURES}/buy_power_1.png`, label: 'stock.rodizo_transfer_guide.transfer_buy_power_1' },
  { picture: `${PICTURES}/buy_power_2.png`, label: 'stock.rodizo_transfer_guide.transfer_buy_power_2' },
  { picture: `${PICTURES}/buy_power_3.png`, label: 'stock.rodizo_transfer_guide.transfer_buy_power_3' },
];

const SHARE_STEPS: GuideStep[] = [
  { picture: `${PICTURES}/stock_1.png`, label: 'stock.rodizo_transfer_guide.transfer_stock_1' },
  {
    picture: `${PICTURES}/stock_2.png`,
    label: 'stock.rodizo_transfer_guide.transfer_stock_2',
    description: 'stock.rodizo_transfer_guide.transfer_stock_2_description',
  },
  {
    picture: `${PICTURES}/stock_3.png`,
    label: 'stock.rodizo_transfer_guide.transfer_stock_3',
    description: 'stock.rodizo_transfer_guide.transfer_stock_3_description',
  },
];

/**
 * Has no text of its own: `Trans` fills it with the stretch that the translation marks by the name
 * given in `components`. The same holds for `blue` and the link below.
 */
const bold = <STText bold />;
const blue = () => <STText bold color={themeColors.primary100} />;

const Heading = ({ children }: { children: string }) => (
  <STText bold size={16} lineHeight={24}>
    {children}
  </STText>
);

const Why = () => {
  const { t } = useTranslation();
  // The default covers a link that is missing from the configuration, so that `url` is a string in
  // any case.
  const { frs_conversion_blog_link: url = '' } = useConversionConfig();
  const link = <TextLink onPress={() => navigate('WebViewScreen', { url })} />;
  return (
    <Box gap={8}>
      <Heading>{t('stock.rodizo_transfer_guide.heading_1')}</Heading>
      <STText>
        <Trans
          i18nKey="stock.rodizo_transfer_guide.content_1"
          components={{ bold, blueBold: blue(), hyper: link }}
        />
      </STText>
    </Box>
  );
};

/** The servers' answers mark bold stretches by "b" and new lines by "br", which may stand without brackets. */
const inOurMarks = (answer: string) =>
  answer.replace(/ *(?:<br *\/?>|br(?!\p{Ll})) */gu, '\n').replace(/<(\/?)b>/g, '<$1bold>');

/**
 * The answers pass through `inOurMarks` before `RichText` gets them. "One br Two" becomes two
 * lines without the spaces around the break, and "<b>x</b>" becomes "<bold>x</bold>". A word such
 * as "brown" stays whole, because a bare "br" followed by a lowercase letter isn't taken for a
 * break. The question numbers run from 1 to 3 and form the text keys, so another question needs
 * its number here and both of its texts.
 */
const Questions = () => {
  const { t } = useTranslation();
  const { frs_conversion_qanda_link: url = '' } = useConversionConfig();
  return (
    <Box>
      <HStack>
        <Heading>{t('stock.rodizo_transfer_guide.qanda')}</Heading>
        <WLink
          label={t('stock.rodizo_transfer_guide.see_more')}
          accessibilityLabel="see_more"
          onPress={() => navigate('WebViewScreen', { url })}
        />
      </HStack>
      {([1, 2, 3] as const).map((number) => (
        <STCollapsibleSection
          key={number}
          accessibilityLabel={`question_${number}`}
          title={t(`stock.rodizo_transfer_guide.question_${number}`)}
        >
          <RichText
            useFontFamily={SupportedFontFamily.NUNITO}
            color={themeColors.text80}
            text={inOurMarks(t(`stock.rodizo_transfer_guide.answer_${number}`))}
          />
        </STCollapsibleSection>
      ))}
    </Box>
  );
};

const Continue = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // With a promotion on, the line about the terms is left out here. If the setting is missing, the
  // line is shown.
  const { enabled_mavelo_conversion_promo: hasPromotion } = useConversionConfig();
  const { acceptMigration } = useFRSTNCMigration();
  const { requestTransferFRSToRodizo } = useTransferFRSToRodizo();
  // Neither request is awaited, so going on doesn't hang on the answer to the consent. The guide
  // counts as seen from the press, whether or not the requests succeed.
  const goOn = () => {
    void acceptMigration();
    dispatch(setIsSeenFrsConversionGuide(true));
    void requestTransferFRSToRodizo('STRodizoTransferPromotionScreen', true);
  };
  return (
    <WSubmitButton
      header={hasPromotion ? null : <TermsLine text="stock.rodizo_transfer_guide.agree_with_tandc" />}
      label={t('common.continue')}
      accessibilityLabel="continue"
      onPress={goOn}
    />
  );
};

/** How cash and shares of the own account move to the partner. */
export const STRodizoTransferGuideScreen = () => {
  const { t } = useTranslation();
  // True unless the caller says otherwise; the transfer method screen passes false for its guide
  // link. It also picks which section starts open: shares as a step of the flow, cash when looking
  // things up. One of the two is open at first in either case.
  const { canContinue = true } = useRouteParams('STRodizoTransferGuideScreen');
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('stock.rodizo_transfer_guide.title')}
        centerTitle={false}
        testIDScreen="transfer_guide"
      />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 24 }}>
        <Box gap={8}>
          <Heading>{t('stock.rodizo_transfer_guide.heading_2')}</Heading>
          <STText>
            <Trans i18nKey="stock.rodizo_transfer_guide.subheading_1" components={{ blue: blue() }} />
          </STText>
          <STText>
            <Trans i18nKey="stock.rodizo_transfer_guide.subheading_2" components={{ blue: blue() }} />
          </STText>
        </Box>
        <STGuideCollapsible
          accessibilityLabel="buy_power"
          icon={ArrowsLeftRightIcon}
          title={t('stock.rodizo_transfer_guide.transfer_buy_power')}
          description={t('stock.rodizo_transfer_guide.transfer_buy_power_description')}
          steps={CASH_STEPS}
          defaultCollapsed={canContinue}
        />
        <STGuideCollapsible
          accessibilityLabel="stock"
          icon={StackIcon}
          title={t('stock.rodizo_transfer_guide.transfer_stock')}
          description={t('stock.rodizo_transfer_guide.transfer_stock_description')}
          steps={SHARE_STEPS}
          defaultCollapsed={!canContinue}
          note={t('stock.rodizo_transfer_guide.note')}
        />
        <Why />
        <Questions />
      </ScrollView>
      {canContinue && <Continue />}
    </Box>
  );
};
