/*
 * Shows what the customer has bought as two pages, certificates and payments, under a bar of tabs.
 * One index, held in ManagementTab, drives both the bar and the swiped pages, and either of them
 * can change it; the route can set it too when the screen gains focus. Both lists are read here
 * and not in their tabs, so that work under way in one can renew the two together.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useCursorList, useWhile } from '@/core/hooks';
import { getInsuranceVehiclePolicyTransactions, InsuranceTransactionStatus } from '@/core/insurance';
import { popTo, useRouteParams } from '@/core/navigation';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, SwipePages, Text, TouchArea } from '@/libs/ui';
import { getInsurancePolicies, InsurancePolicyStatus } from '../../api/policies';
import { CertificatesTab } from './CertificatesTab';
import { TransactionHistortyTab } from './TransactionHistortyTab';

const ID = 'is_management_tab';

/**
 * The position is the page number, 0 for the certificates and 1 for the payments. It must agree
 * with the order of the pages in SwipePages and with the numbers in useChosenPart.
 */
export const MANAGEMENT_TABBAR_ROUTE = [
  { key: 'cert', title: 'insurance.management_screen.cert_tab.title' },
  { key: 'history', title: 'insurance.management_screen.history_tab.title' },
] as const satisfies { key: string; title: TextKey }[];

interface ManagementTabbarProps {
  currentIndex: number;
  onChangeIndex: (index: number) => void;
}

const ManagementTabbar = ({ currentIndex, onChangeIndex }: ManagementTabbarProps) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row">
      {MANAGEMENT_TABBAR_ROUTE.map(({ key, title }, index) => {
        const isActive = index === currentIndex;
        return (
          <TouchArea
            isChosen={isActive}
            key={key}
            tapId="change-tab"
            testID={`${ID}.${key}_tab.touch_area`}
            flex={1}
            alignItems="center"
            paddingVertical={10}
            hitSlop={{}}
            borderBottomWidth={isActive ? 2 : 1}
            borderBottomColor={isActive ? themeColors.primary100 : themeColors.text5}
            onPress={() => onChangeIndex(index)}
          >
            <Text semiBold color={isActive ? themeColors.primary100 : themeColors.text40}>
              {t(title)}
            </Text>
          </TouchArea>
        );
      })}
    </Box>
  );
};

/** Opens the part that the route asks for, once. */
const useChosenPart = (open: (index: number) => void) => {
  const navigation = useNavigation();
  const { tab, tabParams } = useRouteParams('ISHome');
  // The part counts only while the route also asks for 'management'; otherwise nothing is wanted
  // and the page stays where it is.
  const wanted = tab === 'management' ? tabParams?.mangementTab : undefined;
  useFocusEffect(
    useCallback(() => {
      if (!wanted) return;
      // 'policy' opens the certificates; any other part asked for opens the payments.
      open(wanted === 'policy' ? 0 : 1);
      // Cleared after use, or each return to the screen would undo the tab that the customer has
      // picked since. setParams merges, so the other parameters of the route remain.
      navigation.setParams({ tabParams: { mangementTab: undefined } } as object);
    }, [wanted, open, navigation]),
  );
};

/** Both lists. They follow by themselves what the bank and the insurer are at work on. */
const usePurchases = () => {
  const certificates = useCursorList(getInsurancePolicies);
  const payments = useCursorList((after) => getInsuranceVehiclePolicyTransactions({ after }));
  // Rows that have not been read yet count as nothing under way. One policy in PROCESSING or one
  // payment in PENDING is enough.
  const isUnderWay =
    !!certificates.rows?.some(({ status }) => status === InsurancePolicyStatus.PROCESSING) ||
    !!payments.rows?.some(({ status }) => status === InsuranceTransactionStatus.PENDING);
  // Whichever list is the reason, both are renewed: a single pending payment also has the
  // certificates read again. Once neither holds such a row, the condition turns false.
  useWhile(isUnderWay, () => Promise.all([certificates.renew(), payments.renew()]));
  return { certificates, payments };
};

/** What the customer has bought, and paid. */
export const ManagementTab = () => {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  useChosenPart(setIndex);
  const { certificates, payments } = usePurchases();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('insurance.management_screen.title')}
        onBack={() => popTo('HomeTabBar')}
        testIDScreen={ID}
      />
      <ManagementTabbar currentIndex={index} onChangeIndex={setIndex} />
      <SwipePages index={index} onChangeIndex={setIndex}>
        <CertificatesTab list={certificates} />
        <TransactionHistortyTab list={payments} />
      </SwipePages>
    </Box>
  );
};
