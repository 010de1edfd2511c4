import type { PickedFile } from '@/platform/photos';

export const MAX_ATTACHMENTS = 5;
/** In bytes. */
const MAX_SIZE = 25_000_000;

export type Attachment = Pick<PickedFile, 'uri' | 'type' | 'fileName' | 'fileSize'>;

/** What the server takes, by the kind that the phone names. */
const FeedbackFileContentType = {
  'image/jpg': 'JPG',
  'image/jpeg': 'JPEG',
  'image/png': 'PNG',
  'image/gif': 'GIF',
  'video/mp4': 'MP4',
  'video/webm': 'WEBM',
  'video/ogg': 'OGG',
} as const;

type Accepted = keyof typeof FeedbackFileContentType;

export const contentTypeOf = ({ type }: Attachment) =>
  Object.hasOwn(FeedbackFileContentType, type) ? FeedbackFileContentType[type as Accepted] : undefined;

export const isVideo = ({ type }: Attachment) => type.startsWith('video/');

/** Why a file can't be sent; undefined for one that can. */
export const faultOf = (file: Attachment) => {
  if ((file.fileSize ?? 0) > MAX_SIZE) return 'size';
  return contentTypeOf(file) ? undefined : 'type';
};

/** More files; all of them are named by their place. */
export const addAttachments = (files: readonly Attachment[], picked: readonly Attachment[]): Attachment[] =>
  [...files, ...picked].map((file, index) => ({ ...file, fileName: `attachment_feedback_${index + 1}` }));

/** Where a file is served that was sent to an upload address: the path that follows the storage's name. */
export const uploadedPath = (address: string) => address.split('?')[0]?.split('com/')[1] ?? '';
