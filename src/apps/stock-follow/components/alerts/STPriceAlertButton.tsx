import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { View } from 'react-native';
import { STPriceAlert } from '@/assets/icons/STPriceAlert';
import { STPriceAlertFill } from '@/assets/icons/STPriceAlertFill';
import { useFRSPortfolio } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CircleButton, STGoToSettingsAlert } from '@/libs/ui';
import { usePriceAlertLogic } from '../../logic/usePriceAlertLogic';
import { STCreatePriceAlertMenu } from './STCreatePriceAlertMenu';
import { STPriceAlertTooltip, type Place } from './STPriceAlertTooltip';
import { STReachLimitedCreatePriceAlert } from './STReachLimitedCreatePriceAlert';

export interface STPriceAlertButtonProps {
  stockInfo?: { id?: string | null; code?: string | null };
  stockDetailTabName: string;
  isFocusing: boolean;
}

/** Reads on each visit whether the stock has alerts, how many the customer has, and what the customer holds. */
const useBell = ({ stockInfo, isFocusing }: STPriceAlertButtonProps) => {
  const logic = usePriceAlertLogic();
  const { getPriceAlertIds, fetchPriceAlertData, postponeTooltip } = logic;
  const { frsPortfolio, getFRSPortfolio } = useFRSPortfolio();
  const stockAssetId = stockInfo?.id;
  useEffect(() => {
    if (isFocusing && stockAssetId) void getPriceAlertIds({ variables: { stockAssetId } });
  }, [isFocusing, stockAssetId, getPriceAlertIds]);
  useEffect(() => {
    if (!isFocusing) return undefined;
    void fetchPriceAlertData();
    void getFRSPortfolio();
    return postponeTooltip;
  }, [isFocusing, fetchPriceAlertData, getFRSPortfolio, postponeTooltip]);
  const holding = frsPortfolio.find(({ code, quantity }) => code === stockInfo?.code && (quantity ?? 0) > 0);
  return { ...logic, holding };
};

/** The bell of a stock: its alerts, or a first one. */
export const STPriceAlertButton = (props: STPriceAlertButtonProps) => {
  const { stockInfo, stockDetailTabName } = props;
  const { t } = useTranslation();
  const bell = useBell(props);
  const { holding, hasPriceAlert, popup, close, tooltip, showTooltip } = bell;
  const [place, setPlace] = useState<Place>();
  const area = useRef<ComponentRef<typeof View>>(null);
  const code = stockInfo?.code ?? '';
  const isDisabled = !stockInfo?.id || bell.getPriceAlertIdsLoading;
  const Icon = hasPriceAlert ? STPriceAlertFill : STPriceAlert;
  const press = (fromTooltip: boolean) =>
    void bell.handlePressPriceAlert({ fromTooltip, code, holding, stockDetailTabName });

  const isWanted = tooltip === 'wanted';
  useEffect(() => {
    if (isWanted)
      area.current?.measure((_x, _y, width, height, pageX, pageY) =>
        setPlace({ width, height, pageX, pageY }),
      );
  }, [isWanted]);
  const isReady = isWanted && !isDisabled && !!place;
  useEffect(() => {
    if (isReady) showTooltip();
  }, [isReady, showTooltip]);

  return (
    <>
      <View ref={area} collapsable={false}>
        <CircleButton
          accessibilityLabel="price-alert"
          spokenLabel={t('stock.stock_price_alert.open_alerts')}
          disabled={isDisabled}
          opacity={isDisabled ? 0.4 : 1}
          onPress={() => press(false)}
        >
          <Icon width={20} height={20} fill={hasPriceAlert ? themeColors.primary100 : themeColors.text100} />
        </CircleButton>
      </View>
      <STCreatePriceAlertMenu
        visible={popup === 'menu'}
        code={code}
        ownStock={!!holding}
        fromScreen="STStockDetailScreen"
        onClose={close}
      />
      <STReachLimitedCreatePriceAlert
        visible={popup === 'limit'}
        onClose={close}
        onPressButton={bell.onGoToListOfAllPriceAlertsPage}
      />
      <STGoToSettingsAlert visible={popup === 'settings'} onClose={close} />
      {place && (
        <STPriceAlertTooltip
          visible={tooltip === 'shown'}
          measureLayout={place}
          onClose={bell.onCloseTooltip}
          onPress={() => press(true)}
        />
      )}
    </>
  );
};
