import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { parentPort } from 'node:worker_threads';
import readCode from 'jsqr';
import { areAlike, openEngine, type FindFaces, type Look } from '../../src/platform/faces/engine.ts';
import { judge, nearest } from '../../src/platform/faces/judge.ts';
import { pixelsOf } from './pixels.ts';

/** Without pictures only everything gets ready. */
export type Question =
  { picture?: string } | { card: string; poses: string[] } | { card: string; selfie: string };
export type Answer = string | undefined;

const { resolve } = createRequire(import.meta.url);
const read = (file: string) => readFileSync(resolve(file));

const network = (name: string) => {
  const file = `@vladmandic/face-api/model/${name}_model`;
  const manifest = JSON.parse(read(`${file}-weights_manifest.json`).toString());
  return { manifest, weights: new Uint8Array(read(`${file}.bin`)).buffer };
};

class Missing {}
const refuse = () => {
  throw new Error('There is no page here.');
};
const PAGE = {
  Canvas: Missing,
  CanvasRenderingContext2D: Missing,
  Image: Missing,
  ImageData: Missing,
  Video: Missing,
  createCanvasElement: refuse,
  createImageElement: refuse,
  createVideoElement: refuse,
  fetch,
  readFile: refuse,
};

/** The library runs in browsers, or with native modules. So this thread passes for a browser while it starts. */
const open = async () => {
  const { process } = globalThis;
  Object.assign(globalThis, { window: globalThis, self: globalThis, document: {}, process: undefined });
  try {
    const api = await import('@vladmandic/face-api/dist/face-api.esm.js');
    api.env.setEnv(PAGE as never);
    const wasm = read('@tensorflow/tfjs-backend-wasm/dist/tfjs-backend-wasm-simd.wasm').toString('base64');
    return await openEngine(api, {
      wasm: `data:application/wasm;base64,${wasm}`,
      networks: {
        tinyFaceDetector: network('tiny_face_detector'),
        faceLandmark68Net: network('face_landmark_68'),
        faceRecognitionNet: network('face_recognition'),
      },
    });
  } finally {
    globalThis.process = process;
  }
};

let engine: Promise<FindFaces> | undefined;
const getReady = () => (engine ??= open());

/** What is no picture shows nobody. */
const findFaces = async (picture: string, look: Look = {}) => {
  const find = await getReady();
  try {
    return await find(pixelsOf(picture), { ...look, withMarks: true });
  } catch {
    return [];
  }
};

const findCode = (picture: string) => {
  try {
    const { data, width, height } = pixelsOf(picture);
    return readCode(new Uint8ClampedArray(data), width, height)?.data;
  } catch {
    return undefined;
  }
};

/** Two photos of one person are further apart than this; one photo, photographed once more, is nearer to itself. */
const ONE_PHOTO = 0.26;

/** Nobody holds still enough for two photos without any difference: those are copies of one. */
const ONE_PICTURE = 0.001;

/** A picture of the card is no selfie, nor is one of the portrait on it. */
const showsCard = (card: string, picture: string) => {
  const code = findCode(picture);
  return code !== undefined && code === findCode(card);
};

/** As the app sends them. */
const ORDER = ['left', 'center', 'right'];

const portraitOn = async (card: string) => nearest(await findFaces(card, { size: 512 }))?.marks;

const recognise = async (card: string, selfie: string): Promise<Answer> => {
  const portrait = await portraitOn(card);
  const marks = nearest(await findFaces(selfie))?.marks;
  const isAlike = portrait && marks && areAlike(portrait, marks) && !areAlike(portrait, marks, ONE_PHOTO);
  return isAlike && !showsCard(card, selfie) ? 'owner' : undefined;
};

const compare = async (card: string, pictures: string[]): Promise<Answer> => {
  const portrait = await portraitOn(card);
  const known = [portrait];
  // A turned face is nearer to the same face that looks straight than to the portrait.
  for (const pose of ['center', 'left', 'right'] as const) {
    const picture = pictures[ORDER.indexOf(pose)] ?? '';
    const faces = await findFaces(picture);
    const marks = nearest(faces)?.marks;
    const isCopy = known.slice(1).some((one) => one && marks && areAlike(one, marks, ONE_PICTURE));
    if (isCopy || !known.some((one) => one && marks && areAlike(one, marks)) || showsCard(card, picture))
      return 'person';
    known.push(marks);
    const judgement = judge(faces, pose);
    if ('error' in judgement || !judgement.isHeld) {
      const isPhoto = known.slice(1).some((one) => one && portrait && areAlike(one, portrait, ONE_PHOTO));
      return isPhoto ? 'person' : 'poses';
    }
  }
  return undefined;
};

const answer = async (question: Question): Promise<Answer> => {
  if ('selfie' in question) return recognise(question.card, question.selfie);
  if ('card' in question) return compare(question.card, question.poses);
  if (question.picture) return findCode(question.picture);
  await getReady();
  return undefined;
};

parentPort?.on('message', async ({ id, question }: { id: number; question: Question }) => {
  parentPort?.postMessage({ id, answer: await answer(question) });
});
