import { navigate, type ParamsOf } from '@/core/navigation';
import { store } from '@/core/state';
import { t } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { useMatchFace, type SelfieToMatch } from '../../api/reader';
import { useSendForReview } from '../../api/record';
import { useUploadKYCResult, type SubmissionResult } from '../../api/submissions';
import { partnerOf } from '../../logic/partner';
import type { PoseImage } from '../../logic/selfie';
import { faceOf, uploadFaceId } from '../../logic/selfieRequest';
import { splitName } from '../../logic/splitName';
import { showProblem, showRefusal } from '../../logic/showProblem';

const UNSUPPORTED = 'invalid_kyc_support';

type Params = NonNullable<ParamsOf<'KYCFaceIdCamera'>>;

const correctionsOf = () => {
  const { edited_ocr, edited_kyc_info } = store.getState().kyc;
  return edited_ocr ? edited_kyc_info : undefined;
};

const cardOf = () => {
  const { kyc } = store.getState();
  const edited = correctionsOf();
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

const showOutcome = (report: SubmissionResult | undefined, params: Params) => {
  const message = report?.error?.message;
  if (report?.data?.status) navigate('KYCResultScreen', { status: 'success', ...stepOf(params) });
  else if (message === undefined) showProblem(t('kyc.kyc_result.invalid_kyc_support'));
  else if (message === UNSUPPORTED) {
    navigate('KYCResultScreen', { status: 'failed', message: t('kyc.kyc_result.invalid_kyc_support') });
  } else showRefusal(message);
};

/** Proves that the customer is the holder of the card. */
export const useSubmitKYC = (params: Params) => {
  const logEvent = useLogEvent();
  const matchFace = useMatchFace();
  const uploadKYCResult = useUploadKYCResult();
  const [sendForReview] = useSendForReview();

  /** Corrected data are looked at by a person. */
  const reviewCorrections = async () => {
    if (!store.getState().kyc.edited_ocr) return false;
    const { full_name, gender = '' } = correctionsOf() ?? {};
    return sendForReview({ name: splitName(full_name), gender }).catch(() => false);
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
    if (await reviewCorrections()) {
      navigate('KYCResultScreen', { status: 'pending' });
      return;
    }
    if (!isMatched) {
      const message = answer?.message ?? undefined;
      logEvent('verified_ekyc_selfie', { result, error_message: message, partner });
      navigate('KYCResultScreen', { status: 'failed', message });
      return;
    }
    logEvent('ekyc_success');
    logEvent('verified_ekyc_selfie', { result, partner });
    showOutcome(report, params);
  };
};
