// The way into moving the own stock account to the customer's account at the firm.
import { DocumentPath, useSubscriberDocument } from '../cloud';
import { FrsPartnerConversionRequestStatus } from '../constants/stock';
import { useCheckRodizoAccessible, useSending } from '../hooks';
import { navigate, type RouteName } from '../navigation';
import { setIsSeenFrsConversionGuide, store, useAppDispatch, useAppSelector } from '../state';
import { setStartRodizoOpenAccountFrom } from '../state/slices/stock';
import { askAccount, isAccountLinked, partnerAccountOf, useListFrsConversion } from '../stock';
import i18n, { t, tx } from '../texts';
import { showError } from '../toast';
import { useRodizoLoginRequest } from './pages';

interface ConversionConfig {
  enabled_mavelo_conversion_promo: boolean;
  /** On the static-file server. */
  frs_conversion_policy_pdf_url: string;
  frs_convert_promotion_banner: string;
  frs_conversion_blog_link: string;
  frs_conversion_qanda_link: string;
}

export const useConversionConfig = () =>
  useSubscriberDocument<Partial<ConversionConfig>>(DocumentPath.stock_fractional_share_config).data;

/** The customer's account at the firm: whether money can go there, and whether the login has lapsed. */
export const usePartnerAccount = () => {
  const custodyCode = useAppSelector(({ stock }) => stock.rodizoAccount?.custody_code) ?? '';
  const account = useAppSelector(({ stock }) => partnerAccountOf(stock));
  const isAccessible = useCheckRodizoAccessible();
  return {
    custodyCode,
    isUnknown: account === 'unknown',
    hasRodizoAccount: isAccountLinked(account),
    needsLogin: account === 'loggedOut' && isAccessible,
  };
};

const ANY = { status: Object.values(FrsPartnerConversionRequestStatus), limit: 1, skip: 0 };

const explain = (message?: string | null) => {
  const key = `stock.rodizo_conversion_error.${message}`;
  showError(message && i18n.exists(key) ? tx(key) : t('common.error'));
};

/** The promotion or the guide, for whoever has to see it first; nothing for everybody else. */
const useFirstStep = () => {
  const dispatch = useAppDispatch();
  const { enabled_mavelo_conversion_promo: hasPromotion } = useConversionConfig();
  const promotionType = useAppSelector(({ stock }) => stock.frsAccount.promotionType);
  const isGuideSeen = useAppSelector(({ appSetting }) => appSetting.isSeenFrsConversionGuide);
  const { getListFrsConversionRequest } = useListFrsConversion();

  const findPromotion = async () => {
    if (promotionType) {
      const { data } = await getListFrsConversionRequest({ variables: { input: ANY } });
      const { status, message, total } = data?.get_list_frs_partner_conversion_request ?? {};
      if (status === 'failed') return () => explain(message);
      if (total) return undefined;
    }
    return () => navigate('STRodizoTransferPromotionScreen');
  };

  return async () => {
    if (hasPromotion) return findPromotion();
    if (isGuideSeen) return undefined;
    return () => {
      dispatch(setIsSeenFrsConversionGuide(true));
      navigate('STRodizoTransferGuideScreen', { canContinue: true });
    };
  };
};

/** Finds what opens for a customer who wants to move assets to the firm. */
export const useTransferStep = () => {
  const dispatch = useAppDispatch();
  const isOff = useAppSelector(({ stock }) => stock.disabledStockFeatures.disableFRSConversion);
  const isAccessible = useCheckRodizoAccessible();
  const { findRodizoLogin } = useRodizoLoginRequest();
  const findFirstStep = useFirstStep();

  return async (from: RouteName, skipsFirstSteps = false) => {
    if (isOff) return undefined;
    const firstStep = skipsFirstSteps ? undefined : await findFirstStep();
    if (firstStep) return firstStep;
    // Whoever has just opened the account can use it, whatever is known of it here.
    const isJustOpened = from === 'STRodizoCreateAccountAHaMomentScreen';
    const account = isJustOpened ? 'ready' : await askAccount('partner');
    if (!account) return undefined;
    if (account === 'loggedOut' && isAccessible) {
      dispatch(setStartRodizoOpenAccountFrom('STRodizoTransferAssetAccountScreen'));
      const custodyCode = store.getState().stock.rodizoAccount?.custody_code ?? '';
      return findRodizoLogin({ custodyCode, from });
    }
    const isLinked = isAccountLinked(account);
    return () => navigate(isLinked ? 'STFRSTransferMethodScreen' : 'STRodizoTransferAssetAccountScreen');
  };
};

/** Every button for moving assets to the firm asks for it here. */
export const useTransferFRSToRodizo = () => {
  const [requestTransferFRSToRodizo, isRequesting] = useSending(useTransferStep());
  return { requestTransferFRSToRodizo, isRequesting };
};
