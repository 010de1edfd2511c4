import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { getDiffDate } from '@/core/stock';
import { Trans, type TextKey } from '@/core/texts';
import { useLogEvent, useLogUserTap } from '@/core/tracking';
import { formatDate, formatLastDay, serverNow } from '@/core/utils';
import { Box, STText, STWarningBox, TextLink } from '@/libs/ui';
import type { RebalanceSchedule, Theme, ThemeBasket } from '../api/theme';
import { holdsStocks, planOf } from '../logic/basketOrder';
import { warningsOf } from '../logic/warnings';

interface Settings {
  number_of_date_warning_rebalance?: number;
  number_of_date_warning_expired_subcription?: number;
}

interface WarningProps {
  /** Its stretch marked "cta" is the link. */
  text: TextKey;
  date: string;
  linkId: string;
  onPress: () => void;
}

const Warning = ({ text, date, linkId, onPress }: WarningProps) => {
  const logUserTap = useLogUserTap();
  const press = () => {
    logUserTap({ screen_name: 'STThemeDetail', label: linkId, type: 'button', button_id: linkId });
    onPress();
  };
  return (
    <Box flexDirection="row">
      <STWarningBox
        content={
          <STText>
            <Trans i18nKey={text} values={{ date }} components={{ cta: <TextLink onPress={press} /> }} />
          </STText>
        }
      />
    </Box>
  );
};

interface STHeaderWarningProps {
  theme: Theme;
  basket?: { basket?: ThemeBasket | null };
  schedules?: readonly RebalanceSchedule[];
}

/** What is about to happen: a rebalancing, and the renewal of the subscription. */
export const STHeaderWarning = ({ theme, basket, schedules }: STHeaderWarningProps) => {
  const logEvent = useLogEvent();
  const { data } = useQueryDocument<Settings>(DocumentPath.stock_thematic_warning);
  const { rebalancing, renewal } = warningsOf(
    { ...theme, schedules },
    (date) => getDiffDate(date, serverNow()),
    {
      rebalancing: data?.number_of_date_warning_rebalance ?? 3,
      renewal: data?.number_of_date_warning_expired_subcription ?? 3,
    },
  );
  if (!rebalancing && !renewal) return null;
  const openRebalancing = () => {
    logEvent('thematic_view_rebalance_detail', {
      theme_id: theme.id,
      theme_name: theme.name,
      subscription_plan: planOf(theme),
      is_subscribed: !!theme.subscription,
      is_invested: !!theme.theme_basket,
    });
    navigate('STThematicRebalanceDetail', { rebalanceScheduleIdFromDeepLink: rebalancing?.id ?? '' });
  };
  return (
    <Box gap={12} marginBottom={24}>
      {rebalancing ? (
        <Warning
          text="stock.theme_detail.warning.next_rebalance_warning"
          date={formatDate(rebalancing.rebalanced_at)}
          linkId="next_rebalance_warning"
          onPress={openRebalancing}
        />
      ) : null}
      {renewal ? (
        <Warning
          text={
            holdsStocks(theme, basket) === false
              ? 'stock.theme_detail.warning.next_subcription_warning'
              : 'stock.theme_detail.warning.expired_subcription_warning'
          }
          date={formatLastDay(renewal)}
          linkId="expired_subcription_warning"
          onPress={() =>
            // Beside the buying power stands the way to pay in.
            navigate('STPortfolioScreen', {
              accountType: StockAccount.FRS,
              tabIndex: FRSPortfolioTabIndex.assets,
            })
          }
        />
      ) : null}
    </Box>
  );
};
