import { toBase64 } from './base64';
import type { Files, Upload } from './files';

const fetchFile = async (url: string) => {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The file answers ${response.status}.`);
  return response.blob();
};

/** Only the older request tells how much is sent. */
const sendWithProgress = (body: Blob, { url, contentType, onProgress }: Upload) =>
  new Promise<number>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('PUT', url);
    request.setRequestHeader('Content-Type', contentType);
    request.upload.onprogress = ({ loaded, total }) => total > 0 && onProgress?.(loaded / total);
    request.onload = () => resolve(request.status);
    request.onerror = () => reject(new Error('The upload got no answer.'));
    request.send(body);
  });

const send = async (body: Blob, { url, contentType }: Upload) =>
  (await fetch(url, { method: 'PUT', headers: { 'Content-Type': contentType }, body })).status;

/** Puts a file into the browser's downloads. */
export const saveAs = (uri: string, name: string) => {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
};

const toAddress = (base64: string, type = 'application/octet-stream') => `data:${type};base64,${base64}`;

const readBase64 = async (file: Blob) => toBase64(new Uint8Array(await file.arrayBuffer()));

/** A page has no folder for files: their addresses hold them. */
export const files: Files = {
  readBase64: async (uri) => uri.split(';base64,')[1] ?? readBase64(await fetchFile(uri)),
  writeBase64: async (base64) => toAddress(base64),
  download: async (url) => {
    const file = await fetchFile(url);
    return toAddress(await readBase64(file), file.type);
  },
  saveDownload: async (url, name) => saveAs(URL.createObjectURL(await fetchFile(url)), name),
  upload: async (upload) => {
    const body = await fetchFile(upload.uri);
    return upload.onProgress ? sendWithProgress(body, upload) : send(body, upload);
  },
  remove: async () => undefined,
};
