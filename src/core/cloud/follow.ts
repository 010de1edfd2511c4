import { cloudDocuments, type CloudOrder, type CloudRecord } from '@/platform/cloud-documents';
import type { CollectionPath, DocumentPath } from './paths';

const followers = new Set<unknown>();

const once = (follower: unknown, start: () => unknown, onFailure?: () => void) => {
  if (followers.has(follower)) return;
  try {
    start();
    followers.add(follower);
  } catch {
    onFailure?.();
  }
};

/**
 * Follows a document for the rest of the run, whatever screen is open; nothing is handed over while there is no such
 * document. The same follower is never started twice, so a load after each sign-in may ask for it each time.
 */
export const followDocument = <Document = CloudRecord>(
  path: DocumentPath,
  follower: (fields: Document | undefined) => void,
  onFailure?: () => void,
) =>
  once(
    follower,
    () => cloudDocuments.follow(path, (fields) => follower(fields as Document | undefined)),
    onFailure,
  );

/** Follows a collection for the rest of the run, as `followDocument` does. */
export const followCollection = <Entry = CloudRecord>(
  name: CollectionPath,
  follower: (records: Entry[]) => void,
  { orderBy, onFailure }: { orderBy?: CloudOrder; onFailure?: () => void } = {},
) =>
  once(
    follower,
    () => cloudDocuments.followCollection(name, (records) => follower(records as Entry[]), orderBy),
    onFailure,
  );
