// Looks for faces in a page: the browser's, or the one that phones keep out of sight for it.
import wasm from '@tensorflow/tfjs-backend-wasm/dist/tfjs-backend-wasm-simd.wasm';
import detector from '@vladmandic/face-api/model/tiny_face_detector_model-weights_manifest.json';
import detectorWeights from '@vladmandic/face-api/model/tiny_face_detector_model.bin';
import landmarks from '@vladmandic/face-api/model/face_landmark_68_model-weights_manifest.json';
import landmarkWeights from '@vladmandic/face-api/model/face_landmark_68_model.bin';
import recognition from '@vladmandic/face-api/model/face_recognition_model-weights_manifest.json';
import recognitionWeights from '@vladmandic/face-api/model/face_recognition_model.bin';
import { openEngine, type Face, type FindFaces, type Look } from './engine';

/** A page that comes from the phone's own files can't use `fetch` for its neighbours. */
const read = (file: string) =>
  new Promise<ArrayBuffer>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('GET', file);
    request.responseType = 'arraybuffer';
    request.onload = () =>
      request.response?.byteLength
        ? resolve(request.response)
        : reject(new Error('A file for faces is missing.'));
    request.onerror = () => reject(new Error('A file for faces could not be read.'));
    request.send();
  });

const open = async () => {
  const [api, code, ...weights] = await Promise.all([
    import('@vladmandic/face-api'),
    read(wasm),
    read(detectorWeights),
    read(landmarkWeights),
    read(recognitionWeights),
  ]);
  return openEngine(api, {
    wasm: URL.createObjectURL(new Blob([code], { type: 'application/wasm' })),
    networks: {
      tinyFaceDetector: { manifest: detector, weights: weights[0] },
      faceLandmark68Net: { manifest: landmarks, weights: weights[1] },
      faceRecognitionNet: { manifest: recognition, weights: weights[2] },
    },
  });
};

let engine: Promise<FindFaces> | undefined;

/** Makes everything ready; what failed is tried again with the next call. */
export const openReader = () => {
  engine ??= open().catch((error) => {
    engine = undefined;
    throw error;
  });
  return engine;
};

const pixelsOf = async (base64: string) => {
  const picture = new Image();
  picture.src = `data:image/jpeg;base64,${base64}`;
  await picture.decode();
  const canvas = document.createElement('canvas');
  canvas.width = picture.width;
  canvas.height = picture.height;
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('The picture cannot be read.');
  context.drawImage(picture, 0, 0);
  return context.getImageData(0, 0, canvas.width, canvas.height);
};

/** The faces in a JPEG picture. */
export const readFaces = async (base64: string, look?: Look): Promise<Face[]> => {
  const find = await openReader();
  return find(await pixelsOf(base64), look);
};
