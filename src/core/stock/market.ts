// Whether the market is open, what can't be done there for the time being, and how it goes as a whole.
import { useCallback, useState } from 'react';
import { askStock, askWS, stockGraphql, useLazyWSQuery, wsGraphql } from '../graphql';
import { useDisclosure } from '../hooks/useDisclosure';
import { replaceScreen, useCloseScreen } from '../navigation';
import { inTime } from '../utils';
import { getMPTradingTime } from './trading';

const GET_MARKET_INFORMATION = wsGraphql(`
  query getMarketInformation {
    get_market_information { status is_eod_settlement }
  }
`);

const GET_MAINTENANCE_INFO = wsGraphql(`
  query getMaintenanceInfo {
    get_maintenance_info {
      status
      message
      info {
        gtc_order
        atc_order
        ato_order
        ws_transaction
        reward
        thematic_group_order
        theme_subscription
        from
        to
      }
    }
  }
`);

const GET_STOCK_MAINTENANCE = stockGraphql(`
  query {
    st_partner_maintenance_config { is_maintenance }
  }
`);

const GET_STOCK_MARKET_INDEXES = wsGraphql(`
  query get_stock_market_indexes($filter: String!) {
    get_stock_market_indexes(input: { filter: $filter }) {
      docs {
        code
        name
        exchange
        price_data { latest_price percentage_change }
      }
    }
  }
`);

/** The market's phase when it was last asked for. An order asks anew, and goes by that answer. */
export const useMarketStatus = () => {
  const [getMarketInformation, { data, loading }] = useLazyWSQuery(GET_MARKET_INFORMATION);
  const marketStatus = data?.get_market_information?.status || 'CLOSED';
  const isEODSettlement = data?.get_market_information?.is_eod_settlement ?? false;
  return {
    marketStatus,
    /** Whether the server has said so: until then the market counts as closed. */
    isMarketStatusKnown: !!data?.get_market_information?.status,
    isEODSettlement,
    tradingTime: getMPTradingTime(marketStatus, isEODSettlement),
    loading,
    getMarketInformation,
  };
};

/** A question that ends with the signal leaves its connection to others. */
const endingWith = (signal?: AbortSignal) => ({ context: signal && { fetchOptions: { signal } } });

/** The market's phase as it is now; nothing when nobody tells. */
export const askMarket = async (signal?: AbortSignal) => {
  const { data } = await askWS(GET_MARKET_INFORMATION, endingWith(signal));
  const { status, is_eod_settlement } = data?.get_market_information ?? {};
  return status ? { status, isEODSettlement: !!is_eod_settlement } : undefined;
};

/** The market's phase alone. */
export const useStockMarketInfo = () => {
  const { marketStatus, loading, getMarketInformation } = useMarketStatus();
  return { marketStatus, fetchingGetMarketInfo: loading, getMarketInfo: getMarketInformation };
};

export const askMaintenance = (signal?: AbortSignal) => askWS(GET_MAINTENANCE_INFO, endingWith(signal));

/** Which orders are under maintenance, and whether the customer is being told so. */
export const useMaintenanceMode = () => {
  const [getMaintenanceInfo, { data, loading }] = useLazyWSQuery(GET_MAINTENANCE_INFO);
  const { isVisible, onShow, onHide } = useDisclosure();
  return {
    maintenanceInfo: data?.get_maintenance_info?.info ?? null,
    loading,
    showMaintenanceAlert: isVisible,
    visibleMaintenanceAlert: onShow,
    hideMaintenanceAlert: onHide,
    getMaintenanceInfo,
  };
};

const askPartnerMaintenance = (signal: AbortSignal) => askStock(GET_STOCK_MAINTENANCE, endingWith(signal));

/**
 * Whether the partner's whole service is under maintenance; the screen then makes way for the one that says so. Without
 * an answer within `patience` (in ms) it is not.
 */
export const useStockMaintenance = () => {
  const closeScreen = useCloseScreen();
  const [state, setState] = useState({ isMaintenance: false, loading: false });
  const checkMaintenance = useCallback(
    async (redirect = true, patience?: number) => {
      setState(({ isMaintenance }) => ({ isMaintenance, loading: true }));
      const { data } = await inTime(askPartnerMaintenance, patience).catch(() => ({ data: undefined }));
      const isMaintenance = data?.st_partner_maintenance_config?.is_maintenance ?? false;
      if (isMaintenance && redirect) closeScreen(() => replaceScreen('STMaintenanceScreen'));
      setState({ isMaintenance, loading: false });
      return isMaintenance;
    },
    [closeScreen],
  );
  return { checkMaintenance, ...state };
};

/** The indexes of an exchange. */
export const useStockMarketIndexes = (filter = 'HOSE') => {
  const [getStockMarketIndexes, { data, loading }] = useLazyWSQuery(GET_STOCK_MARKET_INDEXES, {
    variables: { filter },
  });
  return {
    stockMarketIndexes: data?.get_stock_market_indexes?.docs ?? [],
    fetchingGetMarketIndexes: loading,
    getStockMarketIndexes,
  };
};
