import { createHash } from 'node:crypto';
import type { Customer, Kyc } from '../frame/customer.ts';
import { defineState, type Store } from '../frame/store.ts';

/** What the reading service reads from a card. Dates are "DD/MM/YYYY". */
export interface Card {
  soCmt: string;
  hoVaTen: string;
  namSinh: string;
  ngayCap: string;
  noiCap: string;
  ngayHetHan?: string;
  gioiTinh: string;
  noiTru: string;
  quocTich: string;
  loaiCmt: string;
}

export interface Submission {
  full_name?: string | null;
  gender?: string | null;
  birthday?: string | null;
  address?: string | null;
  document_type?: string | null;
  document_number?: string | null;
  idcard_issue_date?: string | null;
  idcard_issue_place?: string | null;
  idcard_expire_date?: string | null;
  idcard_front_page?: string | null;
  idcard_back_page?: string | null;
}

/** One customer's identity check, as far as it is not part of the customer's record. */
export interface Check {
  /** What stands on the card in the customer's hand, where it differs from the usual one. */
  card: Partial<Card>;
  /** What a browser's camera shows in place of the customer. */
  film?: string[];
  /** Set by tests without real pictures: whether the face is that of the card. */
  isAlike?: boolean;
  /** What the service has read last. */
  read?: Partial<Card>;
  /** Where the pictures are kept that it was read from. */
  pictures?: { front: string; back: string };
  /** The card whose holder the service has recognised in a selfie. */
  recognised?: string;
  /** The number of the card that the last selfie was compared with, and whether it showed the card's owner. */
  selfie?: { card: string; isOwner: boolean };
  /** The latest reading that the app reported; a manual review looks at it, too. */
  submission?: Submission;
  /** What a person looks at; a verified identity holds until that is done. */
  review?: { kyc: Kyc; askedAt: number };
  /** When the second level of the check was asked for. */
  levelTwoAskedAt?: number;
  /** Why the identity must be proved again. */
  demand?: string;
  /** Why the next request for a manual review is refused. */
  refusal?: string;
}

const checksOf = defineState('kyc.checks', () => new Map<string, Check>());

export const allChecks = (store: Store) => [...checksOf(store)];

export const checkOf = (store: Store, customerId: string): Check => {
  const checks = checksOf(store);
  const known = checks.get(customerId) ?? { card: {} };
  checks.set(customerId, known);
  return known;
};

/** Whoever leaves takes it along: nobody has to look at it any more. */
export const forgetCheck = (store: Store, customerId: string) => void checksOf(store).delete(customerId);

/** Six digits that belong to this customer alone. */
const ownDigits = (id: string) =>
  String(createHash('sha256').update(id).digest().readUInt32BE() % 1_000_000).padStart(6, '0');

export const usualCard = ({ id, first_name, last_name }: Customer): Card => ({
  soCmt: `079195${ownDigits(id)}`,
  hoVaTen: `${last_name} ${first_name}`.trim().toLocaleUpperCase('vi'),
  namSinh: '14/09/1995',
  ngayCap: '20/05/2021',
  noiCap: 'Cục Cảnh sát quản lý hành chính về trật tự xã hội',
  ngayHetHan: '14/09/2035',
  gioiTinh: 'NỮ',
  noiTru: '18 Lê Thánh Tôn, Phường Bến Nghé, Quận 1, TP. Hồ Chí Minh',
  quocTich: 'Việt Nam',
  loaiCmt: 'cccd_chip_ms',
});
