import {
  collection,
  doc,
  getDoc,
  getDocs,
  getFirestore,
  onSnapshot,
  orderBy,
  query,
} from '@react-native-firebase/firestore';
import { localCloudDocuments } from './local/cloud-documents';
import { hasCloudServices } from './settings';

export type CloudRecord = Record<string, unknown>;
export type CloudOrder = [field: string, direction: 'asc' | 'desc'];

export type CloudDocuments = {
  /** The document's fields, nothing when there is no such document. Rejects when it can't be read. */
  read: (path: string) => Promise<CloudRecord | undefined>;
  /** Hands over the fields now and at every change. Answers how to stop. */
  follow: (path: string, onChange: (fields: CloudRecord | undefined) => void) => () => void;
  readCollection: (name: string, order?: CloudOrder) => Promise<CloudRecord[]>;
  followCollection: (
    name: string,
    onChange: (records: CloudRecord[]) => void,
    order?: CloudOrder,
  ) => () => void;
};

const ordered = (name: string, order?: CloudOrder) => {
  const records = collection(getFirestore(), name);
  return order ? query(records, orderBy(...order)) : query(records);
};

const ignore = () => undefined;

const serviceDocuments: CloudDocuments = {
  read: async (path) => (await getDoc(doc(getFirestore(), path))).data(),
  follow: (path, onChange) =>
    onSnapshot(doc(getFirestore(), path), (snapshot) => onChange(snapshot.data()), ignore),
  readCollection: async (name, order) =>
    (await getDocs(ordered(name, order))).docs.map((record) => record.data()),
  followCollection: (name, onChange, order) =>
    onSnapshot(ordered(name, order), (found) => onChange(found.docs.map((record) => record.data())), ignore),
};

export const cloudDocuments = hasCloudServices ? serviceDocuments : localCloudDocuments;
