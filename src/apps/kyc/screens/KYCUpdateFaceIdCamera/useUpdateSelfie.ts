import { navigate } from '@/core/navigation';
import { store } from '@/core/state';
import { setTransactionCode } from '@/core/state/slices/kyc';
import { t } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { fromSeparatedCDN, getBase64, inTime, PATIENCE } from '@/core/utils';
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

/** In ms: a silent store must not hold up the check for ever. */
const LONGEST_READING = 30_000;

const readPicture = (path: string, limit: number) =>
  inTime(() => getBase64(fromSeparatedCDN(path)), limit).catch(() => '');

/** The verified card, as the server keeps it; nothing when it keeps no pictures of it. */
const readVerifiedCard = async (limit = LONGEST_READING) => {
  const kyc = store.getState().user?.kyc;
  const { idcard_front_page: front, idcard_back_page: back } = kyc ?? {};
  if (!front || !back) return undefined;
  const [anhMatTruoc, anhMatSau] = await Promise.all([readPicture(front, limit), readPicture(back, limit)]);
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

  const toFailure = (message?: string) => () =>
    navigate('KYCResultScreen', { useAsTemplate, status: 'failed', message, isSelfieOnly: true });

  const openTransaction = async () => {
    if (store.getState().kyc.transactionCode) return;
    const code = (await getTransactionCode())?.data;
    if (code) store.dispatch(setTransactionCode({ code }));
  };

  /** What comes next when the service doesn't recognise the holder of the card; without pictures only the server can tell. */
  const compare = async (images: PoseImage[], paths: (string | undefined)[]) => {
    const card = await readVerifiedCard();
    if (!card) return undefined;
    await openTransaction();
    const answer = await matchFace({ ...card, ...faceOf(images, paths) });
    if (answer?.status === 200) return undefined;
    const message = answer?.message ?? undefined;
    logEvent('verified_ekyc_selfie', { result: 'failed', error_message: message, partner: PARTNER });
    return toFailure(whyUnmatched(answer));
  };

  const update = async (images: PoseImage[]) => {
    logEvent('submit_ekyc', { ip_address: store.getState().user?.ip_address ?? '' });
    const paths = await uploadFaceId(images);
    // Without the picture the server has nothing to take: the card isn't at fault.
    if (!paths[1]) return toFailure(t('kyc.kyc_result.no_answer'));
    await refresh();
    const failure = await compare(images, paths);
    if (failure) return failure;
    const { data, error } = await updateSelfieKYC();
    logEvent('ekyc_success');
    logEvent('verified_ekyc_selfie', { result: 'success', partner: PARTNER });
    if (data?.status) {
      const partnerIntegrationStep = { partnerCode: PARTNER, stepId: '' } as const;
      return () => navigate('KYCResultScreen', { useAsTemplate, status: 'success', partnerIntegrationStep });
    }
    if (error?.message === UNSUPPORTED) return toFailure(t('kyc.kyc_result.invalid_kyc_support'));
    if (error) showRefusal(error.message);
    else showProblem(t('kyc.kyc_result.invalid_kyc_support'));
  };

  /** The service compares again; without the portrait it is the only one to do so. */
  const prepare = () =>
    refresh()
      .then(() => readVerifiedCard(PATIENCE))
      .then((card) => faceProcessor.getFaceEmbedding(card?.anhMatTruoc))
      .catch(() => undefined);

  const submit = (images: PoseImage[]) =>
    update(images).catch((error: Error) => {
      showProblem(error.message);
      return undefined;
    });
  return { submit, prepare };
};
