import { PermissionsAndroid, Platform } from 'react-native';
import { fromBase64 } from '@/platform/base64';
import { files } from '@/platform/files';
import { photos, type PickedFile, type PickOptions } from '@/platform/photos';
import { appGraphql, client, EndPointContext, frsGraphql } from '../graphql';
import { inTime } from './inTime';

export type FileToUpload = {
  /** Address of the local file. */
  filepath: string;
  /** Its kind, "image/jpeg" for instance. */
  filetype: string;
  filename: string;
};

type OnProgress = (percent: number) => void;

/** The last Android whose shared storage asks for a permission. */
const LAST_WITH_STORAGE_PERMISSION = 28;

const UPLOAD_URL = appGraphql(`
  query upload_url($filename: String, $content_type: String) {
    upload_url(input: { filename: $filename, content_type: $content_type }) {
      upload_signed_url
      resource_url
    }
  }
`);

export const GET_EKYC_UPLOAD_URL = frsGraphql(`
  query kyc_upload_url($type: String) {
    kyc_upload_url(type: $type) {
      url
      path
    }
  }
`);

/** Opens the photo library. Resolves when something is picked; a cancelled pick leaves everything as it was. */
export const pickImage = (options: PickOptions = { mediaType: 'photo' }): Promise<{ assets: PickedFile[] }> =>
  new Promise((resolve, reject) => {
    photos.pick(options).then((assets) => assets && resolve({ assets }), reject);
  });

/** A smaller copy of a picture that fits into a square of the size. */
export const resizeImage = (uri: string, size = 512, format: 'JPEG' | 'PNG' = 'JPEG') =>
  photos.resize(uri, { size, format, quality: 70 });

/** Whether the app may write into the phone's shared storage; asks the customer where that is needed. */
export const getPermissionDownload = async (): Promise<boolean> => {
  if (Platform.OS !== 'android' || Number(Platform.Version) > LAST_WITH_STORAGE_PERMISSION) return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
};

const readRemote = async (url: string) => {
  const copy = await files.download(url);
  try {
    return await files.readBase64(copy);
  } finally {
    await files.remove(copy);
  }
};

/** A remote or local file as Base64; "" when it can't be read. */
export const getBase64 = async (uri: string): Promise<string> => {
  try {
    if (uri.startsWith('http')) return await readRemote(uri);
    return uri.startsWith('data:') || uri.includes('//') ? await files.readBase64(uri) : '';
  } catch {
    return '';
  }
};

/** Sends a file to a one-time address. Resolves true, or rejects with false. */
export const makeRequest = async (
  url: string,
  { filepath, filetype }: FileToUpload,
  onProgress?: OnProgress,
): Promise<true> => {
  const status = await files
    .upload({
      url,
      uri: filepath,
      contentType: filetype,
      onProgress: onProgress && ((part) => onProgress(Math.round(part * 100))),
    })
    .catch(() => undefined);
  if (status !== 200) throw false;
  return true;
};

/** Stores a file on the server; answers the address under which it is served, or nothing when that failed. */
export const uploadFile = async (
  file: Partial<FileToUpload>,
  onProgress?: OnProgress,
): Promise<string | undefined> => {
  const { filepath, filetype, filename = '' } = file;
  if (!filepath || !filetype) return undefined;
  try {
    const { data } = await client.query({
      query: UPLOAD_URL,
      variables: { filename, content_type: filetype },
      context: { endPoint: EndPointContext.APP },
      fetchPolicy: 'no-cache',
    });
    const { upload_signed_url: target, resource_url: served } = data?.upload_url ?? {};
    if (!target || !served) return undefined;
    await makeRequest(target, { filepath, filetype, filename }, onProgress);
    return served;
  } catch {
    return undefined;
  }
};

/** In ms: three pictures at once take their time on a slow line. */
const LONGEST_UPLOAD = 60_000;

/** Sends a Base64 picture to a one-time address; answers the server's answer when it took the picture. */
export const sendPresignedUrlWithBase64 = async (
  url: string,
  image: string,
): Promise<Response | undefined> => {
  try {
    const body = fromBase64(image.replace(/^data:image\/\w+;base64,/, ''));
    const headers = { 'Content-Type': 'image/jpeg', 'Content-Encoding': 'base64' };
    // A phone would wait for a silent store for ever.
    const response = await inTime(
      (signal) => fetch(url, { method: 'PUT', headers, body, signal }),
      LONGEST_UPLOAD,
    );
    return response.status === 200 ? response : undefined;
  } catch {
    return undefined;
  }
};

/** Stores a Base64 picture on the stock server; answers its path there, or nothing when that failed. */
export const uploadToStockFile = async (image: string, type: string): Promise<string | undefined> => {
  try {
    const { data } = await client.query({
      query: GET_EKYC_UPLOAD_URL,
      variables: { type },
      context: { endPoint: EndPointContext.FRSStock },
      fetchPolicy: 'no-cache',
    });
    const { url, path } = data?.kyc_upload_url ?? {};
    if (!url || !path) return undefined;
    return (await sendPresignedUrlWithBase64(url, image)) && path;
  } catch {
    return undefined;
  }
};
