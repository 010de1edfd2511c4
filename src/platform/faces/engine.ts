// Finds faces in a picture's points: where they are, how far they are turned, and what tells one person from another.
// It knows neither pages nor files, so that the app and the local back end share it.
import type * as FaceApi from '@vladmandic/face-api';

export interface Pixels {
  /** Red, green, blue and opacity of each point. */
  data: Uint8Array | Uint8ClampedArray;
  width: number;
  height: number;
}

export interface Face {
  /** As parts of the picture: the middle, and the width. */
  x: number;
  y: number;
  width: number;
  /** How far the nose has left the middle of the face, from -1 to 1; negative is to the left of the picture. */
  turn: number;
  /** What is alike in every picture of one person, if that was asked for: it takes longest. */
  marks?: number[];
}

export interface Look {
  /** How closely to look: small faces need a large number. */
  size?: number;
  withMarks?: boolean;
}

export interface FaceFiles {
  /** The address of the WebAssembly that computes. */
  wasm: string;
  /** Each network's list of weights, and the weights. */
  networks: Record<NetworkName, { manifest: { weights: object[] }[]; weights: ArrayBuffer }>;
}

const NETWORKS = ['tinyFaceDetector', 'faceLandmark68Net', 'faceRecognitionNet'] as const;
export type NetworkName = (typeof NETWORKS)[number];

const MODULES = [
  'tfjs-backend-wasm.wasm',
  'tfjs-backend-wasm-simd.wasm',
  'tfjs-backend-wasm-threaded-simd.wasm',
];

/** Faces that are less certain are none. */
const MIN_SCORE = 0.5;

/** Two pictures of one person are nearer to each other than this; the networks were trained for 0.6. */
const ALIKE = 0.57;

export const areAlike = (one: number[], other: number[], apart = ALIKE) =>
  Math.hypot(...one.map((mark, index) => mark - other[index]!)) < apart;

type Found = FaceApi.WithFaceLandmarks<FaceApi.WithFaceDetection<object>>;

/** Measured along the line through the eyes, so that a head that leans counts as straight. */
const turnOf = ({ positions }: Found['landmarks']) => {
  const [from, to] = [positions[36]!, positions[45]!];
  const length = Math.hypot(to.x - from.x, to.y - from.y);
  const along = ({ x, y }: { x: number; y: number }) => (x * (to.x - from.x) + y * (to.y - from.y)) / length;
  const [left, nose, right] = [along(positions[1]!), along(positions[30]!), along(positions[15]!)];
  return (2 * nose - left - right) / (right - left);
};

export type FindFaces = (pixels: Pixels, look?: Look) => Promise<Face[]>;

export const openEngine = async (api: typeof FaceApi, files: FaceFiles): Promise<FindFaces> => {
  const tf = api.tf as typeof api.tf & {
    setWasmPaths: (paths: Record<string, string>, usesFetch: boolean) => void;
    setBackend: (name: string) => Promise<boolean>;
    env: () => { set: (flag: string, value: boolean) => void };
  };
  tf.setWasmPaths(Object.fromEntries(MODULES.map((name) => [name, files.wasm])), true);
  tf.env().set('WASM_HAS_MULTITHREAD_SUPPORT', false);
  if (!(await tf.setBackend('wasm'))) throw new Error('Faces cannot be looked for here.');
  for (const name of NETWORKS) {
    const { manifest, weights } = files.networks[name];
    const specifications = manifest.flatMap((group) => group.weights) as never;
    api.nets[name].loadFromWeightMap(tf.io.decodeWeights(weights, specifications));
  }

  return async ({ data, width, height }, { size = 224, withMarks = false } = {}) => {
    const points = tf.tidy(() =>
      tf.slice(tf.tensor3d(data as Uint8Array, [height, width, 4], 'int32'), [0, 0, 0], [-1, -1, 3]),
    );
    const faceOf = ({ detection: { box }, landmarks }: Found): Face => ({
      x: (box.x + box.width / 2) / width,
      y: (box.y + box.height / 2) / height,
      width: box.width / width,
      turn: turnOf(landmarks),
    });
    const search = async (inputSize: number) => {
      const options = new api.TinyFaceDetectorOptions({ inputSize, scoreThreshold: MIN_SCORE });
      const faces = api.detectAllFaces(points as never, options).withFaceLandmarks();
      if (!withMarks) return (await faces).map(faceOf);
      const known = await faces.withFaceDescriptors();
      return known.map((face) => ({ ...faceOf(face), marks: [...face.descriptor] }));
    };
    try {
      const faces = await search(size);
      // A face that escapes one look is found by a coarser one.
      return faces.length > 0 ? faces : await search(Math.round(size / 45) * 32);
    } finally {
      points.dispose();
    }
  };
};
