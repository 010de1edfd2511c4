// What a selfie screen shows and holds after each report of the face processor.
import type { TextKey } from '@/core/texts';
import type { FaceErrorCode, FaceReport, Pose, StepID } from '@/platform/face-processor';

export interface PoseImage {
  image: string;
  position: Pose;
}

export interface SelfieState {
  guidance?: TextKey;
  error?: TextKey;
  /** In percent. */
  progress: number;
  frame: 'idle' | 'failed' | 'seen';
  /** Always left, centre, right. */
  images: PoseImage[];
  /** The pose that is awaited; none before the start. */
  expected?: Pose;
}

export const IDLE: SelfieState = {
  guidance: 'kyc.kyc_face_id.start_desc',
  progress: 0,
  frame: 'idle',
  images: (['left', 'center', 'right'] as const).map((position) => ({ image: '', position })),
};

export const STARTED: SelfieState = {
  ...IDLE,
  guidance: 'kyc.kyc_face_id.step_1_desc',
  expected: 'center',
};

const GUIDANCE: Record<StepID, TextKey> = {
  center: 'kyc.kyc_face_id.step_1_desc',
  right: 'kyc.kyc_face_id.step_2_desc',
  left: 'kyc.kyc_face_id.step_3_desc',
  too_right: 'kyc.kyc_face_id.step_2_desc_1',
  flip_right: 'kyc.kyc_face_id.step_2_desc_2',
  too_left: 'kyc.kyc_face_id.step_3_desc_1',
  flip_left: 'kyc.kyc_face_id.step_3_desc_2',
};

const COMMON = 'kyc.kyc_face_id.kyc_error_message_common';
const ERRORS: Record<FaceErrorCode, TextKey> = {
  ERROR_CAN_NOT_DETECT_FACE: 'kyc.kyc_face_id.kyc_error_cannot_detect',
  ERROR_WHEN_DETECT_FACE: 'kyc.kyc_face_id.kyc_error_cannot_detect',
  ERROR_NO_FACE_FOUND: 'kyc.kyc_face_id.kyc_error_face_not_found',
  ERROR_MANY_FACES_FOUND: 'kyc.kyc_face_id.kyc_error_many_faces',
  ERROR_INVALID_FACE_SIZE: 'kyc.kyc_face_id.kyc_error_invalid_face_size',
  ERROR_FACE_NOT_MATCHING: 'kyc.kyc_face_id.kyc_error_face_not_match',
  ERROR_FACE_DETECTOR_NOT_INITIALIZED: COMMON,
  ERROR_INTERPRETER_NOT_INITIALIZED: COMMON,
  ERROR_UNKNOWN: COMMON,
  ERROR_CONVERT_IMAGE: COMMON,
  ERROR_CANNOT_CROP_ROI: COMMON,
  ERROR_CANNOT_RESIZE_ROI: COMMON,
  ERROR_CANNOT_CROP_FACE: COMMON,
};

/** What a pose that has been taken leads to. */
const TAKEN: Record<Pose, Pick<SelfieState, 'expected' | 'progress'>> = {
  center: { expected: 'right', progress: 33 },
  right: { expected: 'left', progress: 66 },
  left: { expected: 'left', progress: 100 },
};

const isPose = (step: StepID): step is Pose => step in TAKEN;

export const afterReport = (state: SelfieState, report: FaceReport): SelfieState => {
  if ('error' in report) {
    return { ...state, error: ERRORS[report.code] ?? state.error, frame: 'failed', guidance: undefined };
  }
  const { stepID, base64 } = report;
  const seen: SelfieState = { ...state, error: undefined, frame: 'seen', guidance: GUIDANCE[stepID] };
  if (!base64 || !isPose(stepID)) return seen;
  const images = state.images.map((one) => (one.position === stepID ? { ...one, image: base64 } : one));
  return { ...seen, ...TAKEN[stepID], images };
};

export const isComplete = ({ images }: SelfieState) => images.every(({ image }) => image);
