import { LightbulbIcon } from 'phosphor-react-native/src/icons/Lightbulb';
import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';
import { useState } from 'react';
import { STAngleRightIcon } from '@/assets/icons/STAngleRightIcon';
import { STPriceAlert } from '@/assets/icons/STPriceAlert';
import { navigate } from '@/core/navigation';
import { MAX_PRICE_ALERTS, mayCreatePriceAlert, type AlertsOfStock } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  Center,
  CircleButton,
  HStack,
  STButton,
  STGoToSettingsAlert,
  STStockLogo,
  STText,
  TouchArea,
} from '@/libs/ui';
import { handleLogClickCreatePriceAlertEvent } from '../../logic/events';
import { checkNotificationsPermission } from '../../logic/permission';
import { STReachLimitedCreatePriceAlert } from './STReachLimitedCreatePriceAlert';

const FROM = 'STFRSPortfolioPriceAlerts';

interface STPriceAlertItemProps {
  data: AlertsOfStock;
  onPressItem: (code: string) => void;
}

/** A stock with its number of alerts. */
export const STPriceAlertItem = ({ data, onPressItem }: STPriceAlertItemProps) => {
  const { t } = useTranslation();
  const { code, logo, total } = data;
  return (
    <TouchArea
      accessibilityLabel={`price-alert-${code}`}
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingVertical={12}
      borderBottomWidth={1}
      borderColor={themeColors.mono10}
      onPress={() => onPressItem(code)}
    >
      <STStockLogo logo={logo} size={48} />
      <Box flex={1}>
        <STText bold>{code}</STText>
        <STText size={12} lineHeight={16} color={themeColors.text80}>
          {t('stock.stock_price_alert.total_price_alert', { total, count: total })}
        </STText>
      </Box>
      <STAngleRightIcon width={16} height={16} fill={themeColors.text40} />
    </TouchArea>
  );
};

const Empty = ({ onCreate }: { onCreate: () => void }) => {
  const { t } = useTranslation();
  return (
    <Center gap={8} paddingVertical={32}>
      <Center width={96} height={96} borderRadius={48} backgroundColor={themeColors.surfacePrimary}>
        <STPriceAlert width={44} height={44} fill={themeColors.primary100} />
      </Center>
      <STText bold size={18} lineHeight={26} textAlign="center" marginTop={8}>
        {t('stock.portfolio_price_alert_tab.empty_list')}
      </STText>
      <STText textAlign="center" marginBottom={8} color={themeColors.text80}>
        {t('stock.portfolio_price_alert_tab.no_price_alert_creation')}
      </STText>
      <STButton
        width={200}
        title={t('stock.portfolio_price_alert_tab.create_price_alert_label')}
        accessibilityLabel="create-price-alert-portfolio"
        onPress={onCreate}
      />
    </Center>
  );
};

/** The stocks with alerts, among what the own account tells. */
export const STFRSPortfolioPriceAlerts = (props: { priceAlertsData?: readonly AlertsOfStock[] }) => {
  const { priceAlertsData = [] } = props;
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const [popup, setPopup] = useState<'limit' | 'settings'>();
  const close = () => setPopup(undefined);
  const total = priceAlertsData.reduce((sum, stock) => sum + stock.total, 0);
  const create = async () => {
    if (!(await checkNotificationsPermission())) return setPopup('settings');
    handleLogClickCreatePriceAlertEvent(logEvent, { stock_code: '', from_screen: FROM });
    if (!mayCreatePriceAlert(total)) return setPopup('limit');
    return navigate('STCreatePriceAlertStockListing', { fromScreen: 'STPortfolioScreen' });
  };
  const openStock = (code: string) => {
    logEvent('stock_view_alert_list_detail', { stock_code: code, from_screen: FROM });
    navigate('STPriceAlertListCreated', { code });
  };
  return (
    <Box>
      {priceAlertsData.length ? (
        <>
          <HStack marginBottom={8}>
            <STText bold size={18} lineHeight={26}>
              {t('stock.portfolio_price_alert_tab.price_alert_title')}
            </STText>
            <CircleButton
              size={40}
              accessibilityLabel="create-price-alert-portfolio"
              spokenLabel={t('stock.portfolio_price_alert_tab.create_price_alert_label')}
              onPress={() => void create()}
            >
              <PlusIcon size={20} color={themeColors.text100} />
            </CircleButton>
          </HStack>
          {priceAlertsData.map((stock) => (
            <STPriceAlertItem key={stock.code} data={stock} onPressItem={openStock} />
          ))}
          <HStack justifyContent="flex-start" gap={8} marginTop={16}>
            <LightbulbIcon size={20} weight="fill" color={themeColors.warning100} />
            <STText flex={1} size={12} lineHeight={18} color={themeColors.text80}>
              {t('stock.portfolio_price_alert_tab.tips', {
                remainingPriceAlert: Math.max(0, MAX_PRICE_ALERTS - total),
              })}
            </STText>
          </HStack>
        </>
      ) : (
        <Empty onCreate={() => void create()} />
      )}
      <STReachLimitedCreatePriceAlert visible={popup === 'limit'} onClose={close} onPressButton={close} />
      <STGoToSettingsAlert visible={popup === 'settings'} onClose={close} />
    </Box>
  );
};
