import { judge } from './judge';

const face = { x: 0.5, y: 0.5, width: 0.5, turn: 0 };
const turned = (turn: number) => [{ ...face, turn }];

test.each([
  [[], 'center', 'ERROR_NO_FACE_FOUND'],
  [[face, { ...face, x: 0.2, width: 0.4 }], 'center', 'ERROR_MANY_FACES_FOUND'],
  [[face, { ...face, x: 0.9, width: 0.1 }], 'center', 'center, held'],
  [[{ ...face, width: 0.15 }], 'center', 'ERROR_INVALID_FACE_SIZE'],
  [[{ ...face, x: 0.85 }], 'center', 'ERROR_INVALID_FACE_SIZE'],
  [turned(0.3), 'center', 'center'],
  // The picture isn't mirrored: the customer's right is its left.
  [turned(-0.3), 'right', 'right, held'],
  [turned(-0.1), 'right', 'right'],
  [turned(-0.7), 'right', 'too_right'],
  [turned(0.3), 'right', 'flip_right'],
  [turned(0.3), 'left', 'left, held'],
  [turned(0.7), 'left', 'too_left'],
  [turned(-0.3), 'left', 'flip_left'],
] as const)('%j for %s: %s', (faces, pose, expected) => {
  const judgement = judge([...faces], pose);
  const told = 'error' in judgement ? judgement.error : judgement.stepID + (judgement.isHeld ? ', held' : '');
  expect(told).toBe(expected);
});
