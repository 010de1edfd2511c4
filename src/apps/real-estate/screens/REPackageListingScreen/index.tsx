import { usePaginatedList, useReturning } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, FlashList, NavigationBar, usePagedList, WPlaceholderCards } from '@/libs/ui';
import { INVESTMENT_PACKAGES, InvestmentPackageStatus } from '../../api/packages';
import { InvestmentPackageItem } from './InvestmentPackageItem';
import { WaitingProceeds } from './WaitingProceeds';

const ID = 're_package_listing_screen';

const filter = {
  types: ['high_gain'],
  statuses: [InvestmentPackageStatus.BOOKED, InvestmentPackageStatus.PAYING_INSTALLMENTS],
};

/** The real estate that the customer has shares of. */
export const REPackageListingScreen = () => {
  const { t } = useTranslation();
  const pages = usePaginatedList(INVESTMENT_PACKAGES, {
    parseVariables: (page, limit) => ({ page, limit, filter }),
    parseData: ({ investment_packages }) => investment_packages,
  });
  useReturning(() => void pages.refresh());
  const list = usePagedList({
    pages,
    what: t('re_package_listing.packages'),
    emptyMessage: t('re_package_listing.empty_package'),
    placeholder: <WPlaceholderCards height={145} />,
    testIDScreen: ID,
  });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('re_package_listing.title')} testIDScreen={ID} />
      <WaitingProceeds packages={pages.data} />
      <FlashList
        {...list}
        data={pages.data?.docs}
        keyExtractor={({ id }, index) => id ?? String(index)}
        renderItem={({ item }) => <InvestmentPackageItem item={item} testIDScreen={ID} />}
      />
    </Box>
  );
};
