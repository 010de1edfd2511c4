import type { CloudDocuments, CloudOrder, CloudRecord } from '../cloud-documents';
import { followPath } from './follow-path';
import { hasFewConnections } from '@/platform/connections';
import { afterFrame } from '@/platform/frame';
import { backendOrigin } from '@/platform/settings';

/** Documents that hang would hold every connection that a browser has: there they wait for each other. */
const ROOM = hasFewConnections ? 2 : Infinity;
let underWay = 0;
const waiting: (() => void)[] = [];

const fetchInTurn = async (address: string) => {
  if (underWay < ROOM) underWay += 1;
  else await new Promise<void>((begin) => waiting.push(begin));
  try {
    return await fetch(address);
  } finally {
    const next = waiting.shift();
    if (next) next();
    else underWay -= 1;
  }
};

const read = async <Value>(path: string): Promise<Value | undefined> => {
  await afterFrame();
  const response = await fetchInTurn(`${backendOrigin()}/cloud/${path}`);
  if (response.status === 404) return undefined;
  if (!response.ok) throw new Error(`The cloud's "${path}" answers ${response.status}.`);
  return response.json();
};

const compare = (left: unknown, right: unknown) => {
  if (typeof left === 'number' && typeof right === 'number') return left - right;
  return String(left) < String(right) ? -1 : 1;
};

/** As the service orders: records without the field are left out. */
const inOrder = (records: CloudRecord[], order?: CloudOrder) => {
  if (!order) return records;
  const [field, direction] = order;
  const sign = direction === 'asc' ? 1 : -1;
  return records
    .filter((record) => record[field] !== undefined)
    .sort((left, right) => sign * compare(left[field], right[field]));
};

export const localCloudDocuments: CloudDocuments = {
  read: (path) => read(`documents/${path}`),
  follow: (path, onChange) =>
    followPath<CloudRecord | null>(`documents/${path}`, (fields) => onChange(fields ?? undefined)),
  readCollection: async (name, order) =>
    inOrder((await read<CloudRecord[]>(`collections/${name}`)) ?? [], order),
  followCollection: (name, onChange, order) =>
    followPath<CloudRecord[] | null>(`collections/${name}`, (records) =>
      onChange(inOrder(records ?? [], order)),
    ),
};
