// Watches the selfie of an identity check: finds the face in the camera's picture, tells how a pose is missed, and takes
// it when it is held by the person whose portrait stands on the card.
import type { CameraRef } from '@/platform/camera';
import { openReader, readFaces } from '@/platform/face-reader';
import { files } from '@/platform/files';
import { photos } from '@/platform/photos';
import { areAlike } from './faces/engine';
import { judge, nearest } from './faces/judge';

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
const JPEG = { format: 'JPEG', quality: 85 } as const;
/** The shape of the frame in which the customer holds the card. */
const CARD = { ...JPEG, aspect: 4 / 3, size: 1280 };
const FACE = { ...JPEG, aspect: 3 / 4, size: 960 };
/** Enough to find a face in, and quickly read. */
const GLANCE = { ...FACE, size: 480 };
/** The portrait is a small part of the card. */
const PORTRAIT = { size: 512, withMarks: true };

/** Between two looks the phone has time for other things. */
const PAUSE_MS = 80;

const listeners = new Set<(report: FaceReport) => void>();
const report = (what: FaceReport) => listeners.forEach((listener) => listener(what));

/**
 * Whoever still looks like somebody else after so many looks is left to the reading service, and to the people behind it:
 * portraits grow old.
 */
const PATIENCE = 20;

/** What is being watched; another one, or none, ends it. */
interface Watch {
  /** The one on the screen; there is none while another screen lies above. */
  camera: { readonly current: CameraRef | null };
  pose?: Pose;
  /** By what the customer is recognised: the portrait, then also the poses that were taken. */
  known: number[][];
  /** How often somebody else seemed to be there. */
  strangers: number;
}
let watch: Watch | undefined;
let portrait: number[] | undefined;

const copyOf = async (uri: string, part: typeof CARD | typeof FACE) => {
  const copy = await photos.resize(uri, part);
  const image = await files.readBase64(copy.uri);
  await files.remove(copy.uri);
  return image;
};

/** Takes a photo for as long as it is worked with; it does not stay on the phone. */
const withPhoto = async <Result>({ camera }: Watch, work: (uri: string) => Promise<Result>) => {
  const photo = await camera.current?.takePicture();
  return photo && work(photo.uri).finally(() => files.remove(photo.uri));
};

/** Answers whether faces can be looked for here; some phones can't. */
const getReady = () =>
  openReader().then(
    () => true,
    () => false,
  );

/** A pose is there: the next one is awaited. */
const keep = (current: Watch, pose: Pose, base64: string) => {
  current.pose = POSES[POSES.indexOf(pose) + 1];
  report({ stepID: pose, base64 });
  if (current.pose) report({ stepID: current.pose });
};

const fail = (code: FaceErrorCode): FaceReport => ({ error: true, code });

/** One look into the camera. Answers what it tells, or nothing when a pose was taken. */
const look = (current: Watch, pose: Pose): Promise<FaceReport | undefined> =>
  withPhoto(current, async (uri) => {
    const glance = await copyOf(uri, GLANCE);
    const judgement = judge(await readFaces(glance), pose);
    if ('error' in judgement) return fail(judgement.error);
    if (!judgement.isHeld) return { stepID: judgement.stepID };
    const marks = nearest(await readFaces(glance, { withMarks: true }))?.marks;
    if (!marks) return fail('ERROR_CAN_NOT_DETECT_FACE');
    const { known } = current;
    if (known.length > 0 && !known.some((one) => areAlike(one, marks))) {
      current.strangers += 1;
      if (current.strangers < PATIENCE) return fail('ERROR_FACE_NOT_MATCHING');
    }
    const image = await copyOf(uri, FACE);
    if (watch !== current) return undefined;
    known.push(marks);
    keep(current, pose, image);
    return undefined;
  });

const isFailure = (what?: FaceReport) => !!what && 'error' in what;

const follow = async (current: Watch) => {
  let last: FaceReport | undefined;
  while (watch === current && current.pose) {
    const seen = await look(current, current.pose).catch(() => fail('ERROR_WHEN_DETECT_FACE'));
    // People blink and move: one failed look says nothing yet.
    if (watch === current && seen && (!isFailure(seen) || isFailure(last))) report(seen);
    last = seen;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
};

export const faceProcessor = {
  /** Gets ready for the later calls. Answers whether that is possible here: if not, the fallback mode remains. */
  initialProcessor: getReady,

  /**
   * Keeps the face on the card's front: only its owner's selfie is taken. Rejects when the picture shows none; without
   * a picture everybody's is taken.
   */
  getFaceEmbedding: async (front?: string): Promise<void> => {
    portrait = undefined;
    if (!front || !(await getReady())) return;
    const face = nearest(await readFaces(front, PORTRAIT));
    if (!face) throw new Error('ERROR_NO_FACE_FOUND' satisfies FaceErrorCode);
    portrait = face.marks;
  },

  /** Cuts the card out of a photo; nothing when that fails. */
  cropImage: (uri: string): Promise<string | undefined> =>
    copyOf(uri, CARD)
      .catch(() => undefined)
      .finally(() => files.remove(uri)),

  /** Cuts the face out of a selfie; nothing when that fails. The photo stays: it is shown. */
  cropFace: (uri: string): Promise<string | undefined> => copyOf(uri, FACE).catch(() => undefined),

  /** From now on there are reports. In fallback mode `takePose` takes the poses one after another. */
  startFrameProcessor: (isFallback: boolean, camera: Watch['camera']): void => {
    const current: Watch = { camera, pose: 'center', known: portrait ? [portrait] : [], strangers: 0 };
    watch = current;
    if (!isFallback) void follow(current);
  },

  stopFrameProcessor: (): void => {
    watch = undefined;
  },

  /** In fallback mode the customer says when the pose is held; whose face it is, the reading service decides. */
  takePose: async (): Promise<void> => {
    const current = watch;
    const pose = current?.pose;
    if (!current || !pose) return;
    const picture = await withPhoto(current, (uri) => copyOf(uri, FACE)).catch(() => undefined);
    if (watch !== current) return;
    if (picture) keep(current, pose, picture);
    else report(fail('ERROR_CONVERT_IMAGE'));
  },

  listen: (listener: (report: FaceReport) => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
