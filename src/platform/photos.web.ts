import { saveAs } from './files.web';
import { middleOf } from './middleOf';
import type { Photos, PickedFile } from './photos';

const ACCEPTED = { photo: 'image/*', video: 'video/*', mixed: 'image/*,video/*' } as const;

const chooseFiles = (settings: { accept: string; multiple?: boolean; capture?: string }) =>
  new Promise<File[]>((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', ...settings });
    input.onchange = () => resolve([...(input.files ?? [])]);
    input.oncancel = () => resolve([]);
    input.click();
  });

const loadPicture = async (uri: string) => {
  const picture = new Image();
  picture.crossOrigin = 'anonymous';
  picture.src = uri;
  await picture.decode();
  return picture;
};

const toPicked = async (file: File): Promise<PickedFile> => {
  const uri = URL.createObjectURL(file);
  const { width, height } = file.type.startsWith('image/') ? await loadPicture(uri) : { width: 0, height: 0 };
  return { uri, type: file.type, fileName: file.name, width, height, fileSize: file.size };
};

const toFile = (canvas: HTMLCanvasElement, type: string, quality: number) =>
  new Promise<string>((resolve, reject) =>
    canvas.toBlob(
      (content) =>
        content ? resolve(URL.createObjectURL(content)) : reject(new Error('The picture is empty.')),
      type,
      quality,
    ),
  );

export const photos: Photos = {
  pick: async ({ mediaType = 'photo', selectionLimit = 1 } = {}) => {
    const chosen = await chooseFiles({ accept: ACCEPTED[mediaType], multiple: selectionLimit !== 1 });
    const allowed = selectionLimit ? chosen.slice(0, selectionLimit) : chosen;
    return allowed.length > 0 ? Promise.all(allowed.map(toPicked)) : undefined;
  },
  take: async () => {
    const [photo] = await chooseFiles({ accept: 'image/*', capture: 'environment' });
    return photo && toPicked(photo);
  },
  save: async (uri, { name = 'Mavelo' } = {}) => saveAs(uri, `${name}.jpg`),
  latest: async () => [],
  resize: async (uri, { size, format, quality, aspect }) => {
    const picture = await loadPicture(uri);
    const { originX, originY, width, height } = middleOf(picture, aspect);
    const scale = Math.min(size / Math.max(width, height), 1);
    const canvas = document.createElement('canvas');
    canvas.width = Math.round(width * scale);
    canvas.height = Math.round(height * scale);
    const target = [0, 0, canvas.width, canvas.height] as const;
    canvas.getContext('2d')?.drawImage(picture, originX, originY, width, height, ...target);
    const type = `image/${format.toLowerCase()}`;
    return { uri: await toFile(canvas, type, quality / 100), name: `picture.${format.toLowerCase()}` };
  },
};
