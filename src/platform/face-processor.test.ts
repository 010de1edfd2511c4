import type { Face } from './faces/engine';
import { faceProcessor, type FaceReport } from './face-processor';

/** What the camera sees, one look after another; the last one stays. */
let mockLooks: Partial<Face>[][] = [];
let mockSeen: Partial<Face>[] = [];
jest.mock('@/platform/face-reader', () => ({
  openReader: async () => undefined,
  readFaces: async (_: string, { withMarks = false } = {}) => {
    // Whoever is recognised is looked at twice.
    if (!withMarks) mockSeen = (mockLooks.length > 1 ? mockLooks.shift() : mockLooks[0]) ?? [];
    return mockSeen.map((face) => ({ x: 0.5, y: 0.5, width: 0.5, turn: 0, marks: [0], ...face }));
  },
}));
jest.mock('@/platform/photos', () => ({
  photos: { resize: async (uri: string) => ({ uri, name: 'photo.jpeg' }) },
}));

const camera = {
  current: { takePicture: async () => ({ uri: 'data:image/jpeg;base64,AAAA', width: 3, height: 4 }) },
};

/** Watches until the processor has said so much. */
const watch = async (looks: Partial<Face>[][], count: number) => {
  mockLooks = looks;
  const told: string[] = [];
  await new Promise<void>((resolve) => {
    const forget = faceProcessor.listen((report: FaceReport) => {
      told.push('error' in report ? report.code : report.stepID + (report.base64 ? ', taken' : ''));
      if (told.length < count) return;
      forget();
      resolve();
    });
    faceProcessor.startFrameProcessor(false, camera);
  });
  faceProcessor.stopFrameProcessor();
  return told;
};

const OWNER = { marks: [0] };
const STRANGER = { marks: [1] };

test('the poses are taken one after another, and only one look that fails says nothing', async () => {
  mockSeen = [OWNER];
  await faceProcessor.getFaceEmbedding('card');
  const looks = [[], [OWNER], [{ turn: 0.3 }], [{ turn: -0.3 }], [{ turn: 0.3 }]];
  expect(await watch(looks, 6)).toEqual([
    'center, taken',
    'right',
    'flip_right',
    'right, taken',
    'left',
    'left, taken',
  ]);
});

test('nobody but the owner of the card is taken, and nobody takes over after the first pose', async () => {
  mockSeen = [OWNER];
  await faceProcessor.getFaceEmbedding('card');
  expect(await watch([[STRANGER]], 1)).toEqual(['ERROR_FACE_NOT_MATCHING']);
  expect(await watch([[OWNER], [{ ...STRANGER, turn: -0.3 }]], 3)).toEqual([
    'center, taken',
    'right',
    'ERROR_FACE_NOT_MATCHING',
  ]);
  mockSeen = [];
  await expect(faceProcessor.getFaceEmbedding('a card without a portrait')).rejects.toThrow();
});

test('who looks like somebody else for long is left to the reading service', async () => {
  mockSeen = [OWNER];
  await faceProcessor.getFaceEmbedding('card');
  const told = await watch([[STRANGER]], 19);
  expect(new Set(told.slice(0, -1))).toEqual(new Set(['ERROR_FACE_NOT_MATCHING']));
  expect(told.at(-1)).toBe('center, taken');
});
