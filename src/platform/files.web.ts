import { fromBase64, toBase64 } from './base64';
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

/** Files are held by the page, under addresses of their own. */
export const files: Files = {
  readBase64: async (uri) => toBase64(new Uint8Array(await (await fetchFile(uri)).arrayBuffer())),
  writeBase64: async (base64) => URL.createObjectURL(new Blob([fromBase64(base64)])),
  download: async (url) => URL.createObjectURL(await fetchFile(url)),
  saveDownload: async (url, name) => saveAs(URL.createObjectURL(await fetchFile(url)), name),
  upload: async (upload) => {
    const body = await fetchFile(upload.uri);
    return upload.onProgress ? sendWithProgress(body, upload) : send(body, upload);
  },
  remove: async (uri) => URL.revokeObjectURL(uri),
};
