import { navigate } from '@/core/navigation';
import { store } from '@/core/state';
import { setTransactionCode } from '@/core/state/slices/kyc';
import { t } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { fromSeparatedCDN, getBase64 } from '@/core/utils';
import { faceProcessor } from '@/platform/face-processor';
import { useMatchFace, useTransactionCode, type SelfieToMatch, whyUnmatched } from '../../api/reader';
import { useRefreshKYCDetail } from '../../api/record';
import { useUpdateSelfieKYC } from '../../api/submissions';
import { KYC_DATE } from '../../logic/cardValidity';
import { formatKeptDate } from '../../logic/dates';
import type { PoseImage } from '../../logic/selfie';
import { faceOf, uploadFaceId } from '../../logic/selfieRequest';
import { showProblem, showRefusal } from '../../logic/showProblem';

const PARTNER = 'rodizo';
const UNSUPPORTED = 'invalid_kyc_support';

/** The verified card, as the server keeps it; nothing when it keeps no pictures of it. */
const readVerifiedCard = async () => {
  const kyc = store.getState().user?.kyc;
  const { idcard_front_page: front, idcard_back_page: back } = kyc ?? {};
  if (!front || !back) return undefined;
  const [anhMatTruoc, anhMatSau] = await Promise.all([
    getBase64(fromSeparatedCDN(front)),
    getBase64(fromSeparatedCDN(back)),
  ]);
  return {
    soCmt: kyc?.document_number ?? '',
    hoVaTen: kyc?.full_name ?? '',
    namSinh: formatKeptDate(kyc?.birthday, KYC_DATE),
    anhMatTruoc,
    anhMatSau,
    anhMatTruocPath: front,
    anhMatSauPath: back,
    maGiayTo: 'cccd',
  } satisfies Partial<SelfieToMatch>;
};

/** Replaces the selfie of an identity that is verified already. */
export const useUpdateSelfie = (useAsTemplate?: boolean) => {
  const logEvent = useLogEvent();
  const refresh = useRefreshKYCDetail();
  const getTransactionCode = useTransactionCode();
  const matchFace = useMatchFace();
  const updateSelfieKYC = useUpdateSelfieKYC();

  const fail = (message?: string) =>
    navigate('KYCResultScreen', { useAsTemplate, status: 'failed', message, isSelfieOnly: true });

  const openTransaction = async () => {
    if (store.getState().kyc.transactionCode) return;
    const code = (await getTransactionCode())?.data;
    if (code) store.dispatch(setTransactionCode({ code }));
  };

  /** Whether the service recognises the holder of the card; without pictures of it only the server can tell. */
  const isRecognised = async (images: PoseImage[], paths: (string | undefined)[]) => {
    const card = await readVerifiedCard();
    if (!card) return true;
    await openTransaction();
    const answer = await matchFace({ ...card, ...faceOf(images, paths) });
    if (answer?.status === 200) return true;
    const message = answer?.message ?? undefined;
    logEvent('verified_ekyc_selfie', { result: 'failed', error_message: message, partner: PARTNER });
    fail(whyUnmatched(answer));
    return false;
  };

  const update = async (images: PoseImage[]) => {
    logEvent('submit_ekyc', { ip_address: store.getState().user?.ip_address ?? '' });
    const paths = await uploadFaceId(images);
    await refresh();
    if (!(await isRecognised(images, paths))) return;
    const { data, error } = await updateSelfieKYC();
    if (data?.status) {
      logEvent('ekyc_success');
      logEvent('verified_ekyc_selfie', { result: 'success', partner: PARTNER });
      const partnerIntegrationStep = { partnerCode: PARTNER, stepId: '' } as const;
      navigate('KYCResultScreen', { useAsTemplate, status: 'success', partnerIntegrationStep });
    } else if (!error) showProblem(t('kyc.kyc_result.invalid_kyc_support'));
    else if (error.message === UNSUPPORTED) fail(t('kyc.kyc_result.invalid_kyc_support'));
    else showRefusal(error.message);
  };

  /** The service compares again; without the portrait it is the only one to do so. */
  const prepare = () =>
    refresh()
      .then(readVerifiedCard)
      .then((card) => faceProcessor.getFaceEmbedding(card?.anhMatTruoc))
      .catch(() => undefined);

  const submit = (images: PoseImage[]) => update(images).catch((error: Error) => showProblem(error.message));
  return { submit, prepare };
};
