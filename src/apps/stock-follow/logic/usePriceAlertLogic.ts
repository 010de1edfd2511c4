import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useSending } from '@/core/hooks';
import { push } from '@/core/navigation';
import { FABMode, saveAppSetting, setMode, store } from '@/core/state';
import { mayCreatePriceAlert, usePriceAlert, useTotalPriceAlert, type FrsHolding } from '@/core/stock';
import { t } from '@/core/texts';
import { showToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { handleLogClickCreatePriceAlertEvent } from './events';
import { openAllAlerts } from './openAllAlerts';
import { checkNotificationsPermission } from './permission';

interface BellPress {
  fromTooltip?: boolean;
  code: string;
  holding?: FrsHolding;
  stockDetailTabName?: string;
}

interface SuggestionPress {
  kind: 'riseAbove' | 'dropBelow';
  /** In thousands of dong. */
  suggestionPrice: string;
  code: string;
  holding?: FrsHolding;
}

/** What a press on a stock's page leads to: its alerts, the menu of kinds, or why there can be no new one. */
export const usePriceAlertLogic = () => {
  const logEvent = useLogEvent();
  const { hasPriceAlert, getPriceAlertIdsLoading, getPriceAlertIds } = usePriceAlert();
  const { totalPriceAlert, getTotalPriceAlert } = useTotalPriceAlert();
  const [popup, setPopup] = useState<'menu' | 'limit' | 'settings'>();
  /** Wanted until the bell can be pressed. */
  const [tooltip, setTooltip] = useState<'wanted' | 'shown'>();
  const close = useCallback(() => setPopup(undefined), []);
  const navigation = useNavigation();

  const fetchPriceAlertData = useCallback(async () => {
    const { data, error } = await getTotalPriceAlert();
    // Whoever has gone on would lose the floating button there, and never see the tooltip.
    if (!navigation.isFocused()) return undefined;
    if (error) return showToast(t('stock.stock_price_alert.can_not_get_total_count'));
    const total = data?.total_stock_pricing_alert_by_user?.total;
    if (total !== 0 || store.getState().appSetting.isShownPriceAlertTooltip) return undefined;
    setTooltip('wanted');
    return undefined;
  }, [getTotalPriceAlert, navigation]);

  const showTooltip = useCallback(() => {
    store.dispatch(setMode(FABMode.invisible));
    store.dispatch(saveAppSetting({ isShownPriceAlertTooltip: true }));
    setTooltip('shown');
  }, []);

  /** The next visit asks anew: another stock's page may have shown it by then. */
  const postponeTooltip = useCallback(
    () => setTooltip((before) => (before === 'wanted' ? undefined : before)),
    [],
  );

  const onCloseTooltip = useCallback(() => {
    setTooltip(undefined);
    store.dispatch(setMode(FABMode.st_chat));
  }, []);

  // The phone may take its time to tell the permission: a second press does nothing meanwhile.
  const [handlePressPriceAlert] = useSending(async (press: BellPress) => {
    const { fromTooltip, code, holding, stockDetailTabName } = press;
    if (tooltip) onCloseTooltip();
    if (!(await checkNotificationsPermission())) return setPopup('settings');
    if (hasPriceAlert)
      return () => {
        logEvent('stock_view_alert_list_detail', { stock_code: code, from_screen: 'STStockDetailScreen' });
        push('STPriceAlertListCreated', { code, stockDetailTabName });
      };
    if (!mayCreatePriceAlert(totalPriceAlert)) return setPopup('limit');
    setPopup('menu');
    return handleLogClickCreatePriceAlertEvent(logEvent, {
      from_screen: fromTooltip ? 'STPriceAlertTooltip' : 'STStockDetailScreen',
      stock_code: code,
      holding,
      tab_name: stockDetailTabName,
    });
  });

  const [handleCreatePriceSuggestion] = useSending(async (press: SuggestionPress) => {
    const { kind, suggestionPrice, code, holding } = press;
    if (!(await checkNotificationsPermission())) return setPopup('settings');
    if (hasPriceAlert) return undefined;
    if (!mayCreatePriceAlert(totalPriceAlert)) return setPopup('limit');
    return () => {
      push(kind === 'riseAbove' ? 'STCreatePriceAlertRiseAbove' : 'STCreatePriceAlertDropBelow', {
        code,
        fromScreen: 'STStockDetailScreen',
        suggestionPrice,
      });
      handleLogClickCreatePriceAlertEvent(logEvent, {
        from_screen: 'STPriceAlertSuggestion',
        stock_code: code,
        holding,
      });
    };
  });

  const onGoToListOfAllPriceAlertsPage = useCallback(() => {
    close();
    openAllAlerts();
  }, [close]);

  return {
    hasPriceAlert,
    getPriceAlertIdsLoading,
    getPriceAlertIds,
    fetchPriceAlertData,
    getTotalPriceAlert,
    popup,
    close,
    tooltip,
    showTooltip,
    postponeTooltip,
    onCloseTooltip,
    handlePressPriceAlert,
    handleCreatePriceSuggestion,
    onGoToListOfAllPriceAlertsPage,
  };
};
