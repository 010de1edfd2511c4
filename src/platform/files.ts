import { Directory, File, Paths, UploadType } from 'expo-file-system';
import { Platform } from 'react-native';

export type Upload = {
  url: string;
  /** Address of the local file whose bytes are sent. */
  uri: string;
  contentType: string;
  /** Called with the part that is sent, from 0 to 1. */
  onProgress?: (part: number) => void;
};

export type Files = {
  /** A local file's bytes as Base64. */
  readBase64: (uri: string) => Promise<string>;
  /** Writes Base64 as a file into the cache; answers its address. */
  writeBase64: (base64: string, name: string) => Promise<string>;
  /** Fetches a remote file into the cache; answers its local address. */
  download: (url: string, name?: string) => Promise<string>;
  /** Fetches a remote file to where the customer finds it: Android's downloads, the app's documents on iOS. */
  saveDownload: (url: string, name: string) => Promise<void>;
  /** Sends a local file with HTTP PUT; answers the status. Rejects when no answer comes. */
  upload: (upload: Upload) => Promise<number>;
  remove: (uri: string) => Promise<void>;
};

const inCache = (name: string) => new File(Paths.cache, name);

/** A name that no other file of the customer's documents has: "FPT (1).pdf". */
const freeName = (name: string) => {
  const { name: stem = name, ending = '' } = /^(?<name>.+)(?<ending>\.\w+)$/.exec(name)?.groups ?? {};
  let file = new File(Paths.document, name);
  for (let count = 1; file.exists; count += 1) file = new File(Paths.document, `${stem} (${count})${ending}`);
  return file;
};

/** Android's own download manager fetches the file and tells of it in a notification. */
const saveWithManager = async (url: string, name: string) => {
  const { default: native } = await import('react-native-blob-util');
  await native
    .config({
      addAndroidDownloads: {
        useDownloadManager: true,
        notification: true,
        path: `${native.fs.dirs.LegacyDownloadDir}/${name}`,
        title: name,
        description: 'File downloaded by download manager',
      },
    })
    .fetch('GET', url);
};

export const files: Files = {
  readBase64: (uri) => new File(uri).base64(),
  writeBase64: async (base64, name) => {
    const file = inCache(name);
    await file.write(base64, { encoding: 'base64' });
    return file.uri;
  },
  download: async (url, name) => {
    const target = name ? inCache(name) : new Directory(Paths.cache);
    return (await File.downloadFileAsync(url, target, { idempotent: true })).uri;
  },
  saveDownload: async (url, name) => {
    if (Platform.OS === 'android') return saveWithManager(url, name);
    await File.downloadFileAsync(url, freeName(name));
  },
  upload: async ({ url, uri, contentType, onProgress }) => {
    const { status } = await new File(uri).upload(url, {
      httpMethod: 'PUT',
      uploadType: UploadType.BINARY_CONTENT,
      headers: { 'Content-Type': contentType },
      onProgress: ({ bytesSent, totalBytes }) => totalBytes > 0 && onProgress?.(bytesSent / totalBytes),
    });
    return status;
  },
  remove: async (uri) => {
    const file = new File(uri);
    if (file.exists) file.delete();
  },
};
