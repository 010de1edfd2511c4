import { DocumentPath, followDocument } from '../cloud';
import { store } from '../state';
import {
  updateSavingPortfolioNonInvestedContent,
  updateTsProductEnableFlag,
  type NonInvestedContent,
} from '../state/slices/ts';
import { updateGSProductEnableFlag } from '../state/slices/gs';

const setTermSavings = (isEnabled: boolean) => {
  store.dispatch(updateTsProductEnableFlag(isEnabled));
};

const takeSwitch = (fields?: { ts_product_enable_flag?: boolean }) => {
  if (fields?.ts_product_enable_flag !== undefined) setTermSavings(fields.ts_product_enable_flag);
};

/** Keeps in the store whether term savings are offered. */
export const initGetTsProductEnableFlag = () =>
  followDocument(DocumentPath.configs_ts, takeSwitch, () => setTermSavings(true));

const takeGroupSwitch = (fields?: { gs_product_enable_flag?: boolean }) => {
  const isOffered = fields?.gs_product_enable_flag;
  if (isOffered !== undefined) store.dispatch(updateGSProductEnableFlag(isOffered));
};

/** Keeps in the store whether savings in groups are offered. */
export const initGetGSProductEnableFlag = () => followDocument(DocumentPath.configs_gs, takeGroupSwitch);

const takeContent = (content?: NonInvestedContent) => {
  if (content) store.dispatch(updateSavingPortfolioNonInvestedContent(content));
};

/** Keeps in the store what the savings cards say to customers who hold no savings. */
export const getSavingPortfolioNonInvestedContent = () =>
  followDocument(DocumentPath.saving_portfolio_non_invested, takeContent);
