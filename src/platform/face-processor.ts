// Watches the selfie of an identity check. No face detector comes with the app yet: the customer says when a pose is
// held, and whether the face is that of the card is decided by the reading service alone.
import type { CameraRef } from '@/platform/camera';
import { files } from '@/platform/files';
import { photos } from '@/platform/photos';

/** The poses in the order in which they are taken; the others say how a pose is missed. */
export const StepID = {
  center: 'center',
  right: 'right',
  left: 'left',
  too_right: 'too_right',
  too_left: 'too_left',
  flip_right: 'flip_right',
  flip_left: 'flip_left',
} as const;
export type StepID = (typeof StepID)[keyof typeof StepID];
export type Pose = 'center' | 'right' | 'left';

export type FaceErrorCode =
  | 'ERROR_CAN_NOT_DETECT_FACE'
  | 'ERROR_WHEN_DETECT_FACE'
  | 'ERROR_NO_FACE_FOUND'
  | 'ERROR_MANY_FACES_FOUND'
  | 'ERROR_INVALID_FACE_SIZE'
  | 'ERROR_FACE_NOT_MATCHING'
  | 'ERROR_FACE_DETECTOR_NOT_INITIALIZED'
  | 'ERROR_INTERPRETER_NOT_INITIALIZED'
  | 'ERROR_UNKNOWN'
  | 'ERROR_CONVERT_IMAGE'
  | 'ERROR_CANNOT_CROP_ROI'
  | 'ERROR_CANNOT_RESIZE_ROI'
  | 'ERROR_CANNOT_CROP_FACE';

/** A failure, or what the camera sees; `base64` is there when a pose has just been taken. */
export type FaceReport = { error: true; code: FaceErrorCode } | { stepID: StepID; base64?: string };

const POSES: readonly Pose[] = ['center', 'right', 'left'];
/** The shape of the frame in which the customer holds the card. */
const CARD = { aspect: 4 / 3, size: 1280, format: 'JPEG', quality: 85 } as const;
const FACE = { aspect: 3 / 4, size: 960, format: 'JPEG', quality: 85 } as const;

const listeners = new Set<(report: FaceReport) => void>();
const report = (what: FaceReport) => listeners.forEach((listener) => listener(what));

let awaited: Pose | undefined;

/** The part of a photo as Base64; the photo itself does not stay on the phone. */
const cut = async (uri: string, part: typeof CARD | typeof FACE) => {
  try {
    const copy = await photos.resize(uri, part);
    const image = await files.readBase64(copy.uri);
    await files.remove(copy.uri);
    return image;
  } finally {
    await files.remove(uri);
  }
};

export const faceProcessor = {
  /** Whether poses are recognised in the camera's picture. Without it only the fallback mode takes any. */
  isReady: false as boolean,

  /** Makes a detector ready, once there is one. */
  initialProcessor: async (): Promise<void> => undefined,

  /** Keeps the portrait of the card for a detector to compare the selfie with. */
  getFaceEmbedding: async (_front: string): Promise<void> => undefined,

  /** Cuts the card out of a photo; nothing when that fails. */
  cropImage: (uri: string): Promise<string | undefined> => cut(uri, CARD).catch(() => undefined),

  /** From now on there are reports. In fallback mode `takePose` takes the poses one after another. */
  startFrameProcessor: (isFallback: boolean): void => {
    if (isFallback) awaited = 'center';
    else report({ error: true, code: 'ERROR_FACE_DETECTOR_NOT_INITIALIZED' });
  },

  stopFrameProcessor: (): void => {
    awaited = undefined;
  },

  /** The customer holds the pose that is asked for. */
  takePose: async (camera: CameraRef): Promise<void> => {
    const pose = awaited;
    if (!pose) return;
    const picture = await camera
      .takePicture()
      .then(({ uri }) => cut(uri, FACE))
      .catch(() => undefined);
    if (awaited !== pose) return;
    if (!picture) return report({ error: true, code: 'ERROR_CONVERT_IMAGE' });
    awaited = POSES[POSES.indexOf(pose) + 1];
    report({ stepID: pose, base64: picture });
    if (awaited) report({ stepID: awaited });
  },

  listen: (listener: (report: FaceReport) => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
