// How a pose is held, as far as a look into the camera tells.
import type { FaceErrorCode, Pose, StepID } from '../face-processor';
import type { Face } from './engine';

/** Parts of the picture's width: a face fills about half of the ring. */
const SMALLEST = 0.25;
const LARGEST = 0.9;
const OFF_CENTRE = 0.25;

/** Turns, as the engine measures them; 0.25 is about 25 degrees. */
const STRAIGHT = 0.16;
const TURNED = 0.2;
const TOO_FAR = 0.55;

export type Judgement = { error: FaceErrorCode } | { stepID: StepID; isHeld: boolean };

const TOO = { right: 'too_right', left: 'too_left' } as const;
const FLIPPED = { right: 'flip_right', left: 'flip_left' } as const;

const judgeTurn = (turn: number, pose: Pose): Judgement => {
  if (pose === 'center') return { stepID: pose, isHeld: Math.abs(turn) <= STRAIGHT };
  // Whoever turns to the right turns to the left of a picture that isn't mirrored.
  const towards = pose === 'right' ? -turn : turn;
  if (towards > TOO_FAR) return { stepID: TOO[pose], isHeld: false };
  if (towards < -TURNED) return { stepID: FLIPPED[pose], isHeld: false };
  return { stepID: pose, isHeld: towards >= TURNED };
};

const bySize = (faces: Face[]) => [...faces].sort((one, other) => other.width - one.width);

/** Who stands before the others. */
export const nearest = (faces: Face[]): Face | undefined => bySize(faces)[0];

/** Faces far behind the customer don't count. */
export const judge = (faces: Face[], pose: Pose): Judgement => {
  const [face, next] = bySize(faces);
  if (!face) return { error: 'ERROR_NO_FACE_FOUND' };
  if (next && next.width > face.width / 2) return { error: 'ERROR_MANY_FACES_FOUND' };
  const isAside = Math.max(Math.abs(face.x - 0.5), Math.abs(face.y - 0.5)) > OFF_CENTRE;
  if (face.width < SMALLEST || face.width > LARGEST || isAside) return { error: 'ERROR_INVALID_FACE_SIZE' };
  return judgeTurn(face.turn, pose);
};
