// Which product areas the configuration offers. A document that has not been read changes nothing.
import { useEffect } from 'react';
import { DocumentPath, followDocument } from '../cloud';
import { store, useAppSelector } from '../state';
import { setIsEnabledFRS } from '../state/slices/stock';
import { updateHiddenFeatureFlag } from '../state/slices/savingKafiPartner';
import { isCommunityOn } from '../utils';

const takePartnerSavings = (fields?: { enabled?: boolean }) => {
  if (fields) store.dispatch(updateHiddenFeatureFlag(fields.enabled !== true));
};

const takeOwnStocks = (fields?: { enabled_feature?: boolean }) => {
  if (fields) store.dispatch(setIsEnabledFRS(!!fields.enabled_feature));
};

// The answer may come when the screens that lead in have gone: both are followed for the rest of the run.

/** Follows whether savings at the partner firm are offered. */
export const useKafiEnabled = () => {
  useEffect(() => followDocument(DocumentPath.configs_kafi, takePartnerSavings), []);
};

/** Follows whether fractional shares are offered. */
export const useCheckFRSEnabled = () => {
  useEffect(() => followDocument(DocumentPath.stock_fractional_share_config, takeOwnStocks), []);
};

/** Whether this customer sees the community; this build must also belong to the configured forum. */
export const useEnabledCommunityFeature = () => ({
  isEnabledCommunity: useAppSelector((state) => isCommunityOn(state) && state.discourse.isCorrectDomain),
});
