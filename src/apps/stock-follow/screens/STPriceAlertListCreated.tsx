import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';
import { useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { mayCreatePriceAlert } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  CircleButton,
  RefreshControl,
  ScrollView,
  STButton,
  STGoToSettingsAlert,
  STHeader,
  STSafeAreaView,
  WListState,
} from '@/libs/ui';
import { STCreatePriceAlertMenu } from '../components/alerts/STCreatePriceAlertMenu';
import { STPriceAlertListItem } from '../components/alerts/STPriceAlertListItem';
import { STReachLimitedCreatePriceAlert } from '../components/alerts/STReachLimitedCreatePriceAlert';
import { Question } from '../components/Question';
import { openAllAlerts } from '../logic/openAllAlerts';
import { checkNotificationsPermission } from '../logic/permission';
import { useAlertsOfStock, useDeleting } from '../logic/useAlertsOfStock';

/** The alerts of one stock. */
export const STPriceAlertListCreated = () => {
  const { t } = useTranslation();
  const { code } = useRouteParams('STPriceAlertListCreated');
  const { data, state, refreshing, refresh, retry, forget } = useAlertsOfStock(code);
  const alerts = data?.alerts ?? [];
  const deleting = useDeleting({ code, alerts, forget, refresh });
  const { isChoosing, chosen, marked } = deleting;
  const [popup, setPopup] = useState<'menu' | 'limit' | 'settings' | 'delete'>();
  const close = () => setPopup(undefined);
  const create = async () => {
    if (!(await checkNotificationsPermission())) return setPopup('settings');
    return setPopup(mayCreatePriceAlert(data?.total ?? 0) ? 'menu' : 'limit');
  };
  return (
    <STSafeAreaView>
      <STHeader
        title={t('stock.stock_price_alert.alerts_of_stock', { code })}
        titleSize={18}
        paddingHorizontal={24}
      >
        <CircleButton
          size={40}
          disabled={!data}
          accessibilityLabel="create-price-alert"
          spokenLabel={t('stock.stock_price_alert.create_price_alert_label')}
          onPress={() => void create()}
        >
          <PlusIcon size={20} color={themeColors.text100} />
        </CircleButton>
      </STHeader>
      <ScrollView
        contentContainerStyle={{ paddingHorizontal: 24, paddingVertical: 8 }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      >
        {alerts.length ? (
          alerts.map((alert, index) => (
            <STPriceAlertListItem
              key={alert.id}
              item={alert}
              code={code}
              selectable={isChoosing}
              selected={chosen.has(alert.id)}
              isLast={index === alerts.length - 1}
              onPress={deleting.toggle}
            />
          ))
        ) : (
          <WListState
            state={state}
            emptyMessage={t('stock.stock_price_alert.no_alerts_of_stock')}
            onRetry={retry}
            testIDScreen="st_price_alerts"
          />
        )}
      </ScrollView>
      {alerts.length > 0 && (
        <Box flexDirection="row" gap={12} paddingHorizontal={24} paddingVertical={12}>
          <Box flex={1}>
            <STButton
              variation="secondary"
              title={t(`stock.stock_price_alert.${isChoosing ? 'stop_choosing' : 'choose_to_delete'}`)}
              accessibilityLabel="choose-alerts"
              onPress={isChoosing ? deleting.handleChangeToNormalMode : deleting.start}
            />
          </Box>
          {isChoosing && (
            <Box flex={1}>
              <STButton
                title={t('stock.stock_price_alert.delete_chosen', { count: marked.length })}
                accessibilityLabel="delete-chosen-alerts"
                disabled={!marked.length}
                loading={deleting.isRemoving}
                onPress={() => setPopup('delete')}
              />
            </Box>
          )}
        </Box>
      )}
      <Question
        visible={popup === 'delete'}
        title={t('stock.stock_price_alert.delete_title')}
        description={t('stock.stock_price_alert.delete_description', { count: marked.length })}
        keepLabel={t('stock.stock_price_alert.keep_label')}
        deleteLabel={t('stock.stock_price_alert.delete_label')}
        isDeleting={deleting.isRemoving}
        onClose={close}
        onDelete={() => void deleting.handleDeleteAlert().then(close)}
      />
      <STCreatePriceAlertMenu
        visible={popup === 'menu'}
        code={code}
        ownStock={!!data?.isHeld}
        fromScreen="STPriceAlertListCreated"
        onClose={close}
      />
      <STReachLimitedCreatePriceAlert
        visible={popup === 'limit'}
        onClose={close}
        onPressButton={() => {
          close();
          openAllAlerts();
        }}
      />
      <STGoToSettingsAlert visible={popup === 'settings'} onClose={close} />
    </STSafeAreaView>
  );
};
