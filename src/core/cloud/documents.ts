import { useCallback, useEffect, useState } from 'react';
import { cloudDocuments, type CloudOrder, type CloudRecord } from '@/platform/cloud-documents';
import type { CollectionPath, DocumentPath } from './paths';

/**
 * A document's fields, any of which may be missing. Until the document has been read, and when there is none, this is
 * an empty list: reading a field from it gives nothing, and `Array.isArray` tells it apart.
 */
export type Fields<Document> = Partial<Document>;

const UNREAD = [] as unknown;

const fieldsOf = <Document>(fields: CloudRecord | undefined) => (fields ?? UNREAD) as Fields<Document>;

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

/** A screen's parts ask for the same documents one after the other while it opens, in ms. */
const OPENING = 5000;

interface Read {
  at: number;
  answer: Promise<CloudRecord | undefined>;
  /** What is known of it by now. */
  fields?: CloudRecord;
  /** How many parts are there that have read the document. */
  parts: number;
}
const reads = new Map<DocumentPath, Read>();

/** One read for all parts of a screen that opens. */
const share = (path: DocumentPath) => {
  const known = reads.get(path);
  const isFresh = known && Date.now() - known.at < OPENING;
  const read: Read = isFresh
    ? known
    : { parts: 0, ...known, at: Date.now(), answer: cloudDocuments.read(path) };
  reads.set(path, read);
  read.parts += 1;
  return read;
};

const leave = (path: DocumentPath) => {
  const read = reads.get(path);
  if (read) read.parts -= 1;
  if (!read?.parts) reads.delete(path);
};

/** Reads a document, again and again for as long as that fails. Answers how to stop. */
const readOnce = (
  path: DocumentPath,
  take: (fields: CloudRecord | undefined) => void,
  tellFailure: () => void,
) => {
  let current: Read | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => {
    clearTimeout(timer);
    if (current) leave(path);
    current = undefined;
  };
  const read = (pause: number) => {
    const own = share(path);
    current = own;
    const tryLater = () => {
      own.at = 0;
      if (current !== own) return;
      stop();
      tellFailure();
      timer = setTimeout(read, pause, Math.min(2 * pause, LONGEST_PAUSE));
    };
    own.answer.then((fields) => {
      own.fields = fields;
      if (current === own) take(fields);
    }, tryLater);
  };
  read(FIRST_PAUSE);
  return stop;
};

/**
 * Reads a document when the screen opens. What a screen beneath it knows already stands there at once: a choice that
 * came late would push the others away under the finger.
 */
export const useQueryDocument = <Document = CloudRecord>(path: DocumentPath) => {
  const [data, setData] = useState(() => fieldsOf<Document>(reads.get(path)?.fields));
  /** Nothing is known yet, not even that the document can't be read. */
  const [isAwaited, setIsAwaited] = useState(() => !reads.get(path)?.fields);
  useEffect(() => {
    const stopWaiting = () => setIsAwaited(false);
    const take = (fields: CloudRecord | undefined) => {
      setData(fieldsOf<Document>(fields));
      stopWaiting();
    };
    return readOnce(path, take, stopWaiting);
  }, [path]);
  return { data, isAwaited };
};

/** Follows a document for as long as the screen is there. */
export const useSubscriberDocument = <Document = CloudRecord>(path: DocumentPath) => {
  const [data, setData] = useState(() => fieldsOf<Document>(undefined));
  useEffect(() => cloudDocuments.follow(path, (fields) => setData(fieldsOf<Document>(fields))), [path]);
  return { data };
};

/** Reads a document when it is asked for; one that can't be read counts as missing. */
export const useLazyQueryDocument = <Document = CloudRecord>() => {
  const run = useCallback(
    async (path: DocumentPath) => ({
      data: fieldsOf<Document>(await cloudDocuments.read(path).catch(() => undefined)),
    }),
    [],
  );
  return [run] as const;
};

interface CollectionOptions {
  orderBy?: CloudOrder;
}

/** The records of a collection, followed for as long as the screen is there. */
export const useFirestoreCollection = <Entry = CloudRecord>(
  name: CollectionPath,
  { orderBy }: CollectionOptions = {},
) => {
  const [data, setData] = useState<Entry[]>([]);
  const [field, direction] = orderBy ?? [];
  useEffect(
    () =>
      cloudDocuments.followCollection(
        name,
        (records) => setData(records as Entry[]),
        field && direction ? [field, direction] : undefined,
      ),
    [name, field, direction],
  );
  return { data };
};

/** Reads a collection when it is asked for; one that can't be read counts as empty. */
export const useLazyQueryCollection = <Entry = CloudRecord>() => {
  const run = useCallback(
    async (name: CollectionPath, { orderBy }: CollectionOptions = {}) => ({
      data: (await cloudDocuments.readCollection(name, orderBy).catch(() => [])) as Entry[],
    }),
    [],
  );
  return [run] as const;
};

/** A document's fields, nothing when there is no such document. Rejects when it can't be read. */
export const getCollections = async <Document = CloudRecord>(path: DocumentPath) =>
  (await cloudDocuments.read(path)) as Fields<Document> | undefined;
