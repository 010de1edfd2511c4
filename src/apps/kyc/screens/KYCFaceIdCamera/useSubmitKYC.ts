import { navigate, type ParamsOf } from '@/core/navigation';
import { getKYCState } from '@/core/session';
import { store } from '@/core/state';
import { t } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { useMatchFace, whyUnmatched, type SelfieToMatch } from '../../api/reader';
import { useSendForReview } from '../../api/record';
import { useUploadKYCResult, type SubmissionResult } from '../../api/submissions';
import { madeCorrections } from '../../logic/compareChange';
import { partnerOf } from '../../logic/partner';
import type { PoseImage } from '../../logic/selfie';
import { faceOf, uploadFaceId } from '../../logic/selfieRequest';
import { showProblem, showRefusal } from '../../logic/showProblem';

const UNSUPPORTED = 'invalid_kyc_support';
/** The message of a request that got no answer. */
const UNCLEAR = 'common.error';

type Params = NonNullable<ParamsOf<'KYCFaceIdCamera'>>;

const cardOf = () => {
  const { kyc } = store.getState();
  const edited = madeCorrections(kyc);
  return {
    soCmt: kyc.document_number,
    hoVaTen: edited ? (edited.full_name ?? '') : kyc.full_name,
    namSinh: edited ? (edited.birthday ?? '') : kyc.birthday,
    anhMatTruoc: kyc.frontImage,
    anhMatSau: kyc.backImage,
    anhMatTruocPath: kyc.uploadedFrontImagePath,
    anhMatSauPath: kyc.uploadedBackImagePath,
    maGiayTo: kyc.method,
  } satisfies Partial<SelfieToMatch>;
};

/** The partner's step goes on only when the result names it. */
const stepOf = ({ partnerIntegrationStep: step }: Params) =>
  step?.partnerCode === 'kafi' || (step?.partnerCode === 'dc' && step.stepId)
    ? { partnerIntegrationStep: step }
    : {};

const toResult = (result: ParamsOf<'KYCResultScreen'>) => () => navigate('KYCResultScreen', result);

const outcomeOf = (report: SubmissionResult | undefined, params: Params) => {
  const message = report?.error?.message;
  if (report?.data?.status) return toResult({ status: 'success', ...stepOf(params) });
  if (message === UNSUPPORTED)
    return toResult({ status: 'failed', message: t('kyc.kyc_result.invalid_kyc_support') });
  if (message === undefined) showProblem(t('kyc.kyc_result.invalid_kyc_support'));
  else showRefusal(message);
};

/** Proves that the customer is the holder of the card. */
export const useSubmitKYC = (params: Params) => {
  const logEvent = useLogEvent();
  const matchFace = useMatchFace();
  const uploadKYCResult = useUploadKYCResult();
  const [sendForReview] = useSendForReview();

  /** The answer to a report may be lost although the server has taken it. */
  const lookUp = async (report?: SubmissionResult): Promise<SubmissionResult | undefined> => {
    if (report?.error?.message !== UNCLEAR) return report;
    await getKYCState();
    const { user, kyc } = store.getState();
    const isHeld = user?.kyc?.status === 'approved' && user.kyc.document_number === kyc.document_number;
    return isHeld ? { data: { status: true } } : report;
  };

  return async (images: PoseImage[]) => {
    const partner = partnerOf(params.useAsTemplate);
    logEvent('submit_ekyc', { ip_address: store.getState().user?.ip_address ?? '' });
    const paths = await uploadFaceId(images);
    const answer = await matchFace({ ...cardOf(), ...faceOf(images, paths) });
    const isMatched = answer?.status === 200;

    const { method } = store.getState().kyc;
    const isCard = method === 'cccd' || method === 'cmtnd';
    const result = isMatched ? 'success' : 'failed';
    const report = isCard ? await uploadKYCResult(method, result, answer) : undefined;
    // Corrected data are looked at by a person: the server has not taken them over yet.
    const isCorrected = !!madeCorrections(store.getState().kyc);
    const isSent = () =>
      sendForReview().then(
        () => true,
        () => false,
      );
    if (isCorrected && (await isSent())) return toResult({ status: 'pending' });
    if (!isMatched) {
      const message = answer?.message ?? undefined;
      logEvent('verified_ekyc_selfie', { result, error_message: message, partner });
      return toResult({ status: 'failed', message: whyUnmatched(answer) });
    }
    logEvent('ekyc_success');
    logEvent('verified_ekyc_selfie', { result, partner });
    if (isCorrected) return toResult({ status: 'failed', message: t('kyc.kyc_result.corrections_not_sent') });
    return outcomeOf(await lookUp(report), params);
  };
};
