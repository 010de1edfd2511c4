import { Platform } from 'react-native';
import { middleOf } from './middleOf';

export type PickedFile = {
  uri: string;
  type: string;
  fileName: string;
  width: number;
  height: number;
  /** In bytes, when it is known. */ fileSize?: number;
};

export type PickOptions = {
  /** "photo" unless given. */
  mediaType?: 'photo' | 'video' | 'mixed';
  /** How many may be picked, 1 unless given; 0 is any number. */
  selectionLimit?: number;
};

export type ResizeOptions = {
  size: number;
  format: 'JPEG' | 'PNG';
  /** From 0 to 100. */
  quality: number;
  /** Width by height: keeps only the largest such part around the middle. */
  aspect?: number;
};

export type SaveOptions = {
  /** Where phones keep it without asking to see the customer's other photos. */
  album?: string;
  /** The name in a browser's downloads, without its ending. */
  name?: string;
};

export type Photos = {
  /** Lets the customer pick from the photo library; nothing when the customer cancels. */
  pick: (options?: PickOptions) => Promise<PickedFile[] | undefined>;
  /** Takes a photo with the phone's own camera screen; nothing when the customer cancels. */
  take: () => Promise<PickedFile | undefined>;
  /** Puts a local picture into the photo library, asking for the permission. Rejects when that is refused. */
  save: (uri: string, options?: SaveOptions) => Promise<void>;
  /** The addresses of the newest photos; none where the phone or the customer doesn't allow it. A browser knows none. */
  latest: (count: number) => Promise<string[]>;
  /** A copy that fits within size by size; a smaller picture stays as small as it is. */
  resize: (uri: string, options: ResizeOptions) => Promise<{ uri: string; name: string }>;
};

type Asset = {
  uri: string;
  mimeType?: string;
  fileName?: string | null;
  width: number;
  height: number;
  fileSize?: number;
};

const nameOf = (uri: string) => uri.split('/').at(-1) ?? '';

const toPicked = ({ uri, mimeType, fileName, width, height, fileSize }: Asset): PickedFile => ({
  uri,
  type: mimeType ?? '',
  fileName: fileName ?? nameOf(uri),
  width,
  height,
  fileSize,
});

const MEDIA = { photo: ['images'], video: ['videos'], mixed: ['images', 'videos'] } as const;

export const photos: Photos = {
  pick: async ({ mediaType = 'photo', selectionLimit = 1 } = {}) => {
    const { launchImageLibraryAsync, VideoExportPreset } = await import('expo-image-picker');
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: [...MEDIA[mediaType]],
      allowsMultipleSelection: selectionLimit !== 1,
      selectionLimit,
      // An iPhone's own format is read by few others; this one makes MP4 of it.
      videoExportPreset: VideoExportPreset.HighestQuality,
    });
    return assets?.map(toPicked);
  },
  take: async () => {
    const { launchCameraAsync } = await import('expo-image-picker');
    const { assets } = await launchCameraAsync();
    return assets?.[0] && toPicked(assets[0]);
  },
  save: async (uri, { album } = {}) => {
    const library = await import('expo-media-library/legacy');
    const { granted } = await library.requestPermissionsAsync(true);
    if (!granted) throw new Error('The customer allows no saving of photos.');
    // An iPhone opens albums only to apps that may see every photo.
    if (album && Platform.OS === 'android') await library.createAlbumAsync(album, undefined, false, uri);
    else await library.saveToLibraryAsync(uri);
  },
  latest: async (count) => {
    const library = await import('expo-media-library/legacy');
    const { granted } = await library.requestPermissionsAsync(false, ['photo']);
    if (!granted) return [];
    const { assets } = await library.getAssetsAsync({ first: count, sortBy: 'creationTime' });
    return assets.map(({ uri }) => uri);
  },
  resize: async (uri, { size, format, quality, aspect }) => {
    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
    const original = await ImageManipulator.manipulate(uri).renderAsync();
    const part = middleOf(original, aspect);
    const fitting =
      part.width > part.height
        ? { width: Math.min(size, part.width) }
        : { height: Math.min(size, part.height) };
    const resized = await ImageManipulator.manipulate(original).crop(part).resize(fitting).renderAsync();
    const saved = await resized.saveAsync({ format: SaveFormat[format], compress: quality / 100 });
    return { uri: saved.uri, name: nameOf(saved.uri) };
  },
};
