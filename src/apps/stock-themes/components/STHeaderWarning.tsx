import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { getDiffDate } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { formatDate, formatLastDay, serverNow } from '@/core/utils';
import { Box, STText, STWarningBox, TouchArea } from '@/libs/ui';
import type { Theme } from '../api/theme';
import { planOf } from '../logic/basketOrder';
import { warningsOf } from '../logic/warnings';

interface Settings {
  number_of_date_warning_rebalance?: number;
  number_of_date_warning_expired_subcription?: number;
}

interface WarningProps {
  text: string;
  link: string;
  linkId: string;
  onPress: () => void;
}

const Warning = ({ text, link, linkId, onPress }: WarningProps) => (
  <Box flexDirection="row">
    <STWarningBox
      content={
        <Box gap={4}>
          <STText>{text}</STText>
          <TouchArea accessibilityLabel={linkId} alignSelf="flex-start" onPress={onPress}>
            <STText semiBold color={themeColors.primary100}>
              {link}
            </STText>
          </TouchArea>
        </Box>
      }
    />
  </Box>
);

/** What is about to happen: a rebalancing, and the renewal of the subscription. */
export const STHeaderWarning = ({ theme }: { theme: Theme }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { data } = useQueryDocument<Settings>(DocumentPath.stock_thematic_warning);
  const { rebalancing, renewal } = warningsOf(theme, (date) => getDiffDate(date, serverNow()), {
    rebalancing: data?.number_of_date_warning_rebalance ?? 3,
    renewal: data?.number_of_date_warning_expired_subcription ?? 3,
  });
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
  const date = formatLastDay(renewal);
  return (
    <Box gap={12} marginBottom={24}>
      {rebalancing ? (
        <Warning
          text={t('stock.theme_detail.warning.next_rebalance_warning', {
            date: formatDate(rebalancing.rebalanced_at),
          })}
          link={t('stock.theme_detail.warning.see')}
          linkId="next_rebalance_warning"
          onPress={openRebalancing}
        />
      ) : null}
      {renewal ? (
        <Warning
          text={
            theme.theme_basket?.basket_portfolio_items?.length
              ? t('stock.theme_detail.warning.expired_subcription_warning', { date })
              : t('stock.theme_detail.warning.next_subcription_warning', { date })
          }
          link={t('stock.theme_detail.warning.top_up')}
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
