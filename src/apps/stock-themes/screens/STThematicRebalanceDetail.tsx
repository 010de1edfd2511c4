/*
 * Shows one rebalancing of a theme as a table of weights and lets a holder of the basket register
 * for it. The hook reads the schedule by an id from the deep link or from the route's data, and
 * derives the type, the date and whether the customer holds the basket. The type then picks the
 * title, the description and the columns of the table. After a registration the schedule is read
 * again, and both the banner and the button follow from what the server then says.
 */
import type { ReactNode } from 'react';
import { STRebalanceType } from '@/core/constants/stock';
import { useFocusedRead, useSending } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate } from '@/core/utils';
import {
  Box,
  ScrollView,
  STButton,
  STHeader,
  STLoading,
  STSafeAreaView,
  STText,
  WListState,
} from '@/libs/ui';
import {
  getRebalanceSchedule,
  themeRegisterRebalanceSchedule,
  type ThemeRebalanceSchedule,
} from '../api/rebalancing';
import { bannerOf, REBALANCE_TITLES, weightRows } from '../logic/rebalances';
import { showRefusal } from '../logic/showRefusal';

const useRebalanceSchedule = () => {
  const { rebalanceData, rebalanceScheduleIdFromDeepLink } = useRouteParams('STThematicRebalanceDetail');
  // An id from a deep link wins over the one in the route's data. A deep link may bring no type
  // and date, which is why both can also be derived from the answer below.
  const id = rebalanceScheduleIdFromDeepLink ?? rebalanceData?.id ?? '';
  const { data, state, retry, refresh } = useFocusedRead(() => getRebalanceSchedule(id));
  // The schedule is read again after a refusal too, since the refusal may mean that its state has
  // changed meanwhile. The result of refresh is returned, so the sending doesn't settle before it
  // does.
  const [onRegisterRebalance, fetchingRegisterRebalance] = useSending(async () => {
    const { isDone, error } = await themeRegisterRebalanceSchedule(id);
    if (!isDone) showRefusal(error);
    return refresh();
  });
  // Needed when the route brings no type: a schedule with the status NEW counts as the next one,
  // any other as the latest done. It can't yield INITIAL, which has to come from the route.
  const isComing = data?.rebalanceSchedule.status === 'NEW';
  const told = isComing ? STRebalanceType.NEXT : STRebalanceType.LATEST_DONE;
  // The sources rank differently: for the type the route goes first, for the date the server does.
  // With a type from the route the header has its title at once, while the body still waits for
  // the data.
  return {
    data,
    state,
    retry,
    onRegisterRebalance,
    fetchingRegisterRebalance,
    type: rebalanceData?.type ?? (data && told),
    date: data?.rebalanceSchedule.rebalanced_at ?? rebalanceData?.date,
    isHeld: !!data?.theme.theme_basket?.basket_portfolio_items?.length,
  };
};

/**
 * LATEST_DONE and DONE share one text. The type indexes this table directly, so a new rebalance
 * type needs an entry here.
 */
const DESCRIPTIONS = {
  INITIAL: 'stock.thematic_rebalance_detail.description_init_rebalance',
  NEXT: 'stock.thematic_rebalance_detail.description_next_rebalance',
  LATEST_DONE: 'stock.thematic_rebalance_detail.description_prev_rebalance',
  DONE: 'stock.thematic_rebalance_detail.description_prev_rebalance',
} as const;

/**
 * Weights are fractions: 0.125 becomes "12.5%" and -0.02 becomes "-2.0%". A negative number brings
 * its own sign, so the table adds just the plus.
 */
const formatPercent = (weight: number) => `${(weight * 100).toFixed(1)}%`;

const Cells = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" paddingVertical={12} borderBottomWidth={1} borderColor={themeColors.primary10}>
    {children}
  </Box>
);

/**
 * Each cell takes an equal share of the row, so columns line up only as long as all rows have the
 * same number of cells. The children must be a string, hence numbers are formatted beforehand.
 */
const Cell = ({ children, isBold, color }: { children: string; isBold?: boolean; color?: string }) => (
  <STText flex={1} semiBold={isBold} textAlign="center" color={color}>
    {children}
  </STText>
);

/**
 * No change gives undefined, which leaves the colour to STText. A change of 0.025 is shown as
 * "+2.5%" in the positive colour.
 */
const changeColor = (change: number) => {
  if (!change) return undefined;
  return change > 0 ? themeColors.positive100 : themeColors.destructiveText;
};

/** Each stock before and after; of the issue only what it began with. */
const Weights = ({
  stocks,
  isIssue,
}: {
  stocks: ThemeRebalanceSchedule['rebalance_stocks'];
  isIssue: boolean;
}) => {
  const { t } = useTranslation();
  // The issue has two columns and any other rebalancing four, counting the stock code. The rows
  // below leave out their cells by the same flag, so titles and cells have to be changed together.
  // Titles also serve as keys and must differ from each other.
  const titles = isIssue
    ? [t('stock.thematic_rebalance_detail.proportion_label')]
    : [
        t('stock.thematic_rebalance_detail.before_change_label'),
        t('stock.thematic_rebalance_detail.after_change_label'),
        t('stock.thematic_rebalance_detail.change_label'),
      ];
  return (
    <Box borderRadius={16} paddingHorizontal={8} backgroundColor={themeColors.surfacePrimary}>
      <Cells>
        {[t('stock.thematic_rebalance_detail.stock_code_label'), ...titles].map((title) => (
          <Cell key={title} isBold>
            {title}
          </Cell>
        ))}
      </Cells>
      {weightRows(stocks, isIssue).map(({ code, before, after, change }) => (
        <Cells key={code}>
          <Cell isBold>{code}</Cell>
          {isIssue ? null : <Cell>{formatPercent(before)}</Cell>}
          <Cell>{formatPercent(after)}</Cell>
          {isIssue ? null : (
            <Cell color={changeColor(change)}>{`${change > 0 ? '+' : ''}${formatPercent(change)}`}</Cell>
          )}
        </Cells>
      ))}
    </Box>
  );
};

/**
 * A function and not a constant, so the colours are read from the theme when the banner is
 * rendered and not once when the module loads.
 */
const grounds = () => ({
  warning: themeColors.warning5,
  information: themeColors.primary5,
  success: themeColors.positive5,
  failure: themeColors.destructive5,
});

/** How a rebalancing changes the basket, and whether the customer's takes part. */
export const STThematicRebalanceDetail = () => {
  const { t } = useTranslation();
  const { data, state, retry, onRegisterRebalance, fetchingRegisterRebalance, type, date, isHeld } =
    useRebalanceSchedule();
  // Computed even before the data is there, hence the fallback for the name; the texts that use
  // these values are rendered once data and type are known. The description and the banner share
  // them.
  const values = { themeName: data?.theme.name ?? '', rebalanceDate: formatDate(date) };
  // Whoever doesn't hold the basket sees the weights but no banner, as there is nothing of theirs
  // that could take part.
  const banner = data && type && isHeld ? bannerOf(data.rebalanceSchedule, type) : undefined;
  // Three things must hold: the customer has stocks in the basket, the schedule is still NEW, and
  // no registered basket is recorded. Once the reading after a registration brings that record,
  // the button goes away by itself.
  const canRegister =
    isHeld && data?.rebalanceSchedule.status === 'NEW' && !data.rebalanceSchedule.rebalance_registered_basket;
  return (
    <STSafeAreaView>
      <Box paddingHorizontal={24}>
        <STHeader titleSize={20} title={type && t(REBALANCE_TITLES[type])} />
      </Box>
      <ScrollView contentContainerStyle={{ padding: 24, gap: 16 }}>
        {data && type ? (
          <>
            <STText>{t(DESCRIPTIONS[type], values)}</STText>
            <Weights
              stocks={data.rebalanceSchedule.rebalance_stocks}
              isIssue={type === STRebalanceType.INITIAL}
            />
            {banner ? (
              <Box padding={16} borderRadius={16} backgroundColor={grounds()[banner.look]}>
                <STText>{t(banner.text, values)}</STText>
              </Box>
            ) : null}
          </>
        ) : (
          <WListState
            state={state}
            what={t('stock.thematic_rebalance_detail.what')}
            onRetry={retry}
            testIDScreen="rebalance_detail"
          />
        )}
      </ScrollView>
      {canRegister ? (
        <Box paddingHorizontal={24} paddingVertical={12}>
          <STButton
            title={t('stock.theme_detail.rebalance_history.confirm_rebalance_label')}
            accessibilityLabel="register-rebalance"
            loading={fetchingRegisterRebalance}
            onPress={() => void onRegisterRebalance()}
          />
        </Box>
      ) : null}
      {fetchingRegisterRebalance && <STLoading />}
    </STSafeAreaView>
  );
};
