import { useCallback, useEffect, useRef } from 'react';
import { cloudDocuments, type CloudOrder, type CloudRecord } from '@/platform/cloud-documents';
import { dataIn, useReading } from '../reading';
import { useLatest } from '../utils';
import type { CollectionPath, DocumentPath } from './paths';

/**
 * A document's fields, any of which may be missing. Until the document has been read, and when there is none, this is
 * an empty list: reading a field from it gives nothing, and `Array.isArray` tells it apart.
 */
export type Fields<Document> = Partial<Document>;

const UNREAD: unknown[] = [];

const fieldsOf = <Document>(fields: CloudRecord | undefined) => (fields ?? UNREAD) as Fields<Document>;

/** What the parts of the open screens have in common of a document. */
interface Shared {
  parts: number;
  askedAt: number;
  answer?: Promise<CloudRecord | undefined>;
  /** What is known of it by now. */
  fields?: CloudRecord;
}
const documents = new Map<DocumentPath, Shared>();

/** A screen's parts ask for the same documents one after the other while it opens, in ms. */
const OPENING = 5000;

/** One read for all parts of a screen that opens. */
const share = (path: DocumentPath) => {
  const shared: Shared = documents.get(path) ?? { parts: 0, askedAt: 0 };
  documents.set(path, shared);
  shared.parts += 1;
  const read = async () => {
    if (Date.now() - shared.askedAt > OPENING) {
      shared.askedAt = Date.now();
      shared.answer = cloudDocuments.read(path);
    }
    try {
      shared.fields = await shared.answer;
      return shared.fields;
    } catch (error) {
      shared.askedAt = 0;
      throw error;
    }
  };
  const leave = () => {
    shared.parts -= 1;
    if (!shared.parts) documents.delete(path);
  };
  return { read, leave };
};

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

/**
 * Reads a document when the screen opens, again and again for as long as that fails. What a screen beneath it knows
 * already stands there at once: a choice that came late would push the others away under the finger.
 */
export const useQueryDocument = <Document = CloudRecord>(path: DocumentPath) => {
  const { known, ask } = useReading<Fields<Document>>('first');
  const again = useRef<() => void>(undefined);
  useEffect(() => {
    const { read, leave } = share(path);
    let timer: ReturnType<typeof setTimeout>;
    const load = async (pause: number) => {
      const question = async () => ({ data: fieldsOf<Document>(await read()) });
      const { answer, isNewest } = await ask(question, { about: path });
      if (isNewest && !answer.data) timer = setTimeout(load, pause, Math.min(2 * pause, LONGEST_PAUSE));
    };
    void load(FIRST_PAUSE);
    again.current = () => {
      clearTimeout(timer);
      void load(FIRST_PAUSE);
    };
    return () => {
      clearTimeout(timer);
      leave();
    };
  }, [path, ask]);
  const data = dataIn(known(), path) ?? (documents.get(path)?.fields as Fields<Document> | undefined);
  return {
    data: data ?? fieldsOf<Document>(undefined),
    /** There has been an answer, be it that there is no such document. */
    isRead: !!data,
    /** Nothing is known yet, not even that the document can't be read. */
    isAwaited: !data && !known().isAnswered,
    /** Reads it at once where it couldn't be read. */
    retry: useCallback(() => again.current?.(), []),
  };
};

/** What the cloud hands over now and at every change: each time it is a new answer. */
const useFollowed = <Data>(about: string, follow: (take: (data: Data) => void) => () => void) => {
  const { known, ask } = useReading<Data>('first');
  const latest = useLatest(follow);
  useEffect(
    () => latest.current((data) => void ask(async () => ({ data }), { about })),
    [about, ask, latest],
  );
  return { data: dataIn(known(), about) ?? (UNREAD as Data) };
};

/** Follows a document for as long as the screen is there. */
export const useSubscriberDocument = <Document = CloudRecord>(path: DocumentPath) =>
  useFollowed<Fields<Document>>(path, (take) =>
    cloudDocuments.follow(path, (fields) => take(fieldsOf(fields))),
  );

interface CollectionOptions {
  orderBy?: CloudOrder;
}

/** The records of a collection, followed for as long as the screen is there. */
export const useFirestoreCollection = <Entry = CloudRecord>(
  name: CollectionPath,
  { orderBy }: CollectionOptions = {},
) =>
  useFollowed<Entry[]>([name, orderBy].join(), (take) =>
    cloudDocuments.followCollection(name, (records) => take(records as Entry[]), orderBy),
  );

/** A document's fields, nothing when there is no such document. Rejects when it can't be read. */
export const getCollections = async <Document = CloudRecord>(path: DocumentPath) =>
  (await cloudDocuments.read(path)) as Fields<Document> | undefined;

const readDocument = async <Document>(path: DocumentPath) => ({
  data: fieldsOf<Document>(await cloudDocuments.read(path).catch(() => undefined)),
});

const readCollection = async <Entry>(name: CollectionPath, { orderBy }: CollectionOptions = {}) => ({
  data: (await cloudDocuments.readCollection(name, orderBy).catch(() => [])) as Entry[],
});

/** Reads a document when it is asked for; one that can't be read counts as missing. */
export const useLazyQueryDocument = <Document = CloudRecord>() => [readDocument<Document>] as const;

/** Reads a collection when it is asked for; one that can't be read counts as empty. */
export const useLazyQueryCollection = <Entry = CloudRecord>() => [readCollection<Entry>] as const;
