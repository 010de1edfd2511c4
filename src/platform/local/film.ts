// A browser without a camera is shown what the local back end holds before it.
import type { CameraSubject } from '../camera';
import { webStorage } from '../web-storage';
import { backendOrigin } from '@/platform/settings';

/** How long the camera sees each picture. */
const SCENE_MS = 800;
/** How often it looks: a stream only moves when something is drawn. */
const FRAME_MS = 60;

const load = async (address: string) => {
  const picture = new Image();
  picture.src = address;
  await picture.decode();
  return picture;
};

const readScenes = async (subject: CameraSubject) => {
  const customer = webStorage('localStorage').getItem('@user_id') ?? '';
  const response = await fetch(
    `${backendOrigin()}/camera/${subject}?customer=${encodeURIComponent(customer)}`,
  );
  if (!response.ok) throw new Error(`The film of "${subject}" answers ${response.status}.`);
  return Promise.all(((await response.json()) as string[]).map(load));
};

/** The pictures one after another, over and over, until the stream is stopped. */
export const playFilm = async (subject: CameraSubject): Promise<MediaStream> => {
  const scenes = await readScenes(subject);
  const canvas = document.createElement('canvas');
  canvas.width = scenes[0]!.width;
  canvas.height = scenes[0]!.height;
  const context = canvas.getContext('2d');
  const stream = canvas.captureStream();
  const [track] = stream.getVideoTracks();
  const start = Date.now();
  const draw = () => {
    const scene = scenes[Math.floor((Date.now() - start) / SCENE_MS) % scenes.length]!;
    context?.drawImage(scene, 0, 0, canvas.width, canvas.height);
    if (track?.readyState === 'ended') clearInterval(timer);
  };
  const timer = setInterval(draw, FRAME_MS);
  draw();
  return stream;
};
