import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { QuestionIcon } from 'phosphor-react-native/src/icons/Question';
import { MAVELO_WEBPAGE_URL } from '@/core/constants';
import { usePaginatedList } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  FlashList,
  NavigationBar,
  Text,
  TouchArea,
  usePagedList,
  WEmpty,
  WLinearBackground,
  WPlaceholderCards,
} from '@/libs/ui';
import { PRIMARY_SELL_OFFERS } from '../../api/market';
import { INTRODUCTION_URL } from '../../logic/introduction';
import { OfferSoldOutItem } from './OfferSoldOutItem';

const ID = 're_trading_screen';

const PAGES = [
  { id: 're_intro', title: 're_trading.intro', url: INTRODUCTION_URL, Icon: InfoIcon },
  {
    id: 're_question',
    title: 're_trading.question',
    url: `${MAVELO_WEBPAGE_URL}/faqs?webview=yes`,
    Icon: QuestionIcon,
  },
] as const;

const Pages = () => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" justifyContent="center" gap={48} paddingTop={8} paddingBottom={20}>
      {PAGES.map(({ id, title, url, Icon }) => (
        <TouchArea
          key={id}
          testID={`${ID}.to_${id}.touch_area`}
          accessibilityLabel={id}
          alignItems="center"
          gap={6}
          onPress={() => navigate('WebViewScreen', { url, title: t(title) })}
        >
          <Center width={48} height={48} borderRadius={12} backgroundColor={themeColors.primary10}>
            <Icon size={26} color={themeColors.primary100} />
          </Center>
          <Text semiBold color={themeColors.white}>
            {t(title)}
          </Text>
        </TouchArea>
      ))}
    </Box>
  );
};

const Heading = ({ text }: { text: string }) => (
  <Text bold size={16} lineHeight={24} marginBottom={12}>
    {text}
  </Text>
);

/** The company's own sales; those of now are over. */
export const MainTab = ({ openTrading }: { openTrading: () => void }) => {
  const { t } = useTranslation();
  const pages = usePaginatedList(PRIMARY_SELL_OFFERS, {
    parseVariables: (page, limit) => ({ page, limit, filter: { soldout: true } }),
    parseData: ({ primary_sell_offers }) => primary_sell_offers,
  });
  const list = usePagedList({
    pages,
    what: t('re_trading.offers'),
    placeholder: <WPlaceholderCards height={160} />,
    testIDScreen: ID,
  });
  const offers = pages.data?.docs ?? [];
  return (
    <Box flex={1}>
      <WLinearBackground />
      <NavigationBar
        transparent
        shadow={false}
        color={themeColors.white}
        title={t('re_trading.title_primary')}
        testIDScreen={ID}
      />
      <Pages />
      <Box
        flex={1}
        borderTopLeftRadius={24}
        borderTopRightRadius={24}
        overflow="hidden"
        backgroundColor={themeColors.background700}
      >
        <FlashList
          {...list}
          // A read list without offers says nothing.
          ListEmptyComponent={pages.state === 'read' ? null : list.ListEmptyComponent}
          ListHeaderComponent={
            offers.length > 0 ? (
              <>
                <Heading text={t('re_trading.header_offer')} />
                <WEmpty message={t('re_trading.empty_offer')} testIDScreen={ID} flex={0} flexBasis="auto" />
                <Heading text={t('re_trading.header_offer_sold_out')} />
              </>
            ) : null
          }
          data={offers}
          keyExtractor={({ id }, index) => id ?? String(index)}
          renderItem={({ item, index }) => (
            <OfferSoldOutItem item={item} index={index} onBuySecondary={openTrading} testIDScreen={ID} />
          )}
          testID={`${ID}.list_container.flat_list`}
        />
      </Box>
    </Box>
  );
};
