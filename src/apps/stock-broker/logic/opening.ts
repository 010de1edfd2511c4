import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Config } from '@/core/config';
import { EKYCStatus, StockWebviewSupport } from '@/core/constants/stock';
import { useDisclosure, useSending } from '@/core/hooks';
import { navigate, replaceSteps, useRouteParams, type ParamsOf } from '@/core/navigation';
import { repeat } from '@/core/reading';
import { fetchWS, getStockWebviewSupport, openLinkInAppBrowser, screenOfBrokerOpening } from '@/core/stock';
import { answerInTime } from '@/core/utils';
import { isReportHeard, requestBrokerAccount, useWSUpdateAccountStatus } from '../api/opening';

const { WEBVIEW, IN_APP_BROWSER } = StockWebviewSupport;

/** Nobody goes back into a step of the opening that is over. */
const STEPS = ['STWSPrerequisiteEKYC', 'STACBSWebView', 'STACBSDelegacyWebView', 'STWSResultEKYC'] as const;

export const showOpeningResult = (params: ParamsOf<'STWSResultEKYC'>) =>
  replaceSteps(STEPS, 'STWSResultEKYC', params);

/** What a result shows. Without a signature to give there is only the account to wait for. */
const viewOf = ({ ekycStatus, successIndex, refId }: ParamsOf<'STWSResultEKYC'> = {}) =>
  [ekycStatus, successIndex === 4 && !refId ? 3 : successIndex, refId].join();

/** Asks the broker how far the customer is. Answers what opens when that isn't what `shown` says. */
const findNextStep = async (shown: string) => {
  if (!(await isReportHeard()) || (await fetchWS()).error) return undefined;
  const [name, params] = screenOfBrokerOpening();
  if (name === 'STWSPrerequisiteEKYC') return undefined;
  if (name !== 'STWSResultEKYC') return () => replaceSteps(STEPS, name);
  return viewOf(params) === shown ? undefined : () => showOpeningResult(params);
};

/**
 * Opens the broker's identity check where this phone can show it, for the first time or again. Customers who have passed
 * it, and lost the answer, go on from there.
 */
export const useIdentityCheck = () => {
  const reportStatus = useWSUpdateAccountStatus();
  const unsupported = useDisclosure();
  const shown = viewOf(useRouteParams('STWSResultEKYC'));
  const [start, isStarting] = useSending(async (isFirst: boolean) => {
    const goOn = await answerInTime(() => findNextStep(shown));
    if (goOn) return goOn;
    const support = getStockWebviewSupport();
    if (support !== WEBVIEW && support !== IN_APP_BROWSER) {
      unsupported.onShow();
      // Whoever was rejected before would be told that the broker looks at it.
      if (isFirst) reportStatus(EKYCStatus.MANUAL_SUPPORT);
      return undefined;
    }
    if (isFirst) requestBrokerAccount();
    if (support === WEBVIEW) return () => navigate('STACBSWebView');
    // That browser tells nothing of what happens in it.
    void openLinkInAppBrowser(Config.RN_STOCK_WEB_VIEW_API);
    reportStatus(EKYCStatus.MANUAL_IOS);
    return () => showOpeningResult({ ekycStatus: EKYCStatus.MANUAL });
  });
  return {
    start,
    isStarting,
    unsupported: { visible: unsupported.isVisible, onModalButtonPress: unsupported.onHide },
  };
};

/** Where the customer signs that the app may trade. */
export const signaturePageOf = (refId: string) =>
  `${Config.RN_DELEGACY_WEB_VIEW_API}&ref_id=${encodeURIComponent(refId)}&purpose=AUTHORIZATION_SUPPLEMENT`;

/** How often the broker is asked, in ms. */
const PAUSE = 3000;

/** The broker decides, and the customer signs in another app: the result on show goes on by itself. */
export const useOpeningProgress = () => {
  const shown = viewOf(useRouteParams('STWSResultEKYC'));
  useFocusEffect(
    useCallback(() => {
      let isVisited = true;
      const stop = repeat(async () => {
        const goOn = await findNextStep(shown);
        if (isVisited) goOn?.();
      }, PAUSE);
      return () => {
        isVisited = false;
        stop();
      };
    }, [shown]),
  );
};
