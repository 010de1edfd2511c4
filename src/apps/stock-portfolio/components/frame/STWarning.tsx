import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { saveAppSetting, useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { getWidth, SCREEN_PADDING_HORIZONTAL, ScrollView, STWarningBox, Box } from '@/libs/ui';

interface Change {
  date: string;
  show_warning: boolean;
}

interface TradingRules {
  apply_trading_fee: Change;
  apply_int_qty_trading: Change;
}

/** What has changed for trades on the own account, until the customer closes it. */
const useNotices = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { data } = useQueryDocument<TradingRules>(DocumentPath.stock_fractional_share_config);
  const { hideFRSTradingFeeRateWarning, hideFRSTradingIntWarning } = useAppSelector(
    (state) => state.appSetting,
  );
  const feeRate = useAppSelector(({ stock }) => stock.frsTradingFeeRate);
  const { apply_trading_fee: fee, apply_int_qty_trading: whole } = data;
  return [
    !!feeRate &&
      !!fee?.show_warning &&
      !hideFRSTradingFeeRateWarning && {
        title: t('stock.portfolio_proportion_tab.trading_fee_warning.title'),
        content: t('stock.portfolio_proportion_tab.trading_fee_warning.content', {
          rate: Number((feeRate * 100).toFixed(4)),
          date: fee.date ?? '',
        }),
        onClose: () => dispatch(saveAppSetting({ hideFRSTradingFeeRateWarning: true })),
      },
    !!whole?.show_warning &&
      !hideFRSTradingIntWarning && {
        title: t('stock.portfolio_proportion_tab.trading_int_qty_warning.title'),
        content: t('stock.portfolio_proportion_tab.trading_int_qty_warning.content', {
          date: whole.date ?? '',
        }),
        onClose: () => dispatch(saveAppSetting({ hideFRSTradingIntWarning: true })),
      },
  ].filter((notice) => notice !== false);
};

/** A part of the next notice stays in sight. */
const WIDTH = getWidth(100) - 2 * SCREEN_PADDING_HORIZONTAL - 32;

export const STWarning = () => {
  const notices = useNotices();
  if (!notices.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ gap: 16, paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingVertical: 12 }}
    >
      {notices.map((notice) => (
        <Box key={notice.title} width={notices.length > 1 ? WIDTH : WIDTH + 32}>
          <STWarningBox {...notice} />
        </Box>
      ))}
    </ScrollView>
  );
};
