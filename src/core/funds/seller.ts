import { DocumentPath, getCollections } from '../cloud';
import { store } from '../state';
import { answerInTime } from '../utils';
import { isOnWhiteList, type WhiteList } from './access';
import { initFundPartner } from './load';

interface PartnerConfig {
  /** What the partner sells. */
  asset_codes?: string[];
}

/** Whether the configuration names the partner's funds, and this is none of them: then nobody has to ask the partner. */
const isSurelyOurs = async (code: string | null | undefined) => {
  const config = await answerInTime(() => getCollections<PartnerConfig>(DocumentPath.mf_dc_config));
  return !!config?.asset_codes?.length && !config.asset_codes.includes(code ?? '');
};

/**
 * Whether a fund is bought at the partner, by this customer. What isn't known yet is read first; nothing when that fails:
 * then nobody can say who sells it.
 */
export const readIsPartnerFund = async (code: string | null | undefined) => {
  const read = () => store.getState().openROVOV;
  const isKnown = () => !!read().partner?.funds && read().shouldShowDCOpenAccountEntryPoint !== undefined;
  if (!read().isAsked || !isKnown()) {
    if (await isSurelyOurs(code)) return false;
    await initFundPartner();
  }
  if (!isKnown()) return undefined;
  const { partner, shouldShowDCOpenAccountEntryPoint: isOffered } = read();
  if (!isOffered || !partner?.funds?.some((fund) => !!code && fund?.code === code)) return false;
  try {
    const list = await getCollections<WhiteList>(DocumentPath.mf_dc_white_list);
    return isOnWhiteList(list ?? {}, store.getState().user ?? {});
  } catch {
    return undefined;
  }
};
