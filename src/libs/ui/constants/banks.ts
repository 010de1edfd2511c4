import { BankApps, BankKey, Banks, VietQRStatus } from 'vietnam-qr-pay';
import { Config } from '@/core/config';

export interface DeepLinkBank {
  /** Short name; logos and configuration documents are named by it. */
  bank_name: string;
  full_name: string;
  /** The bank's national number, as bank QR codes carry it. */
  vnpt_bank_no: number;
  bank_code: string;
  bank_id_no: string;
  /** Opens the bank's app. */
  deeplink?: string;
  androidStoreId?: string;
  iOSStoreId?: string;
  bank_branch?: string;
  bank_url?: string;
}

/** Payment screens show the first six as tiles. */
const BEST_KNOWN = [
  BankKey.VIETCOMBANK,
  BankKey.TECHCOMBANK,
  BankKey.MBBANK,
  BankKey.BIDV,
  BankKey.VIETINBANK,
  BankKey.VPBANK,
  BankKey.ACB,
  BankKey.AGRIBANK,
  BankKey.TPBANK,
  BankKey.SACOMBANK,
];
/** Banks that are listed under their new name too. */
const RENAMED = [BankKey.LIENVIETPOST_BANK, BankKey.OCEANBANK, BankKey.DONG_A_BANK];

/** The source names one store page for two banks; whose it is, is not known. */
const DOUBTFUL_STORE_ID = 'id1461658565';

const rank = (key: BankKey) => (BEST_KNOWN.includes(key) ? BEST_KNOWN.indexOf(key) : BEST_KNOWN.length);

const appOf = (key: BankKey) => {
  const apps = BankApps.filter(({ bank }) => bank === key);
  return apps.find(({ supportVietQR }) => supportVietQR) ?? apps[0];
};

/** Banks in Vietnam under their present names, the best known first. */
const published = Banks.filter(({ key, bin }) => bin && !RENAMED.includes(key) && key !== BankKey.MOMO).sort(
  (one, other) => rank(one.key) - rank(other.key),
);

export interface Bank {
  /** Short name; logos are named by it. */
  bank_name: string;
  full_name: string;
  /** The bank's national number. */
  bank_transfer_code: string;
}

/** The banks at which a customer may have an account. */
export const BANKS: Bank[] = published.map(({ bin, name, shortName }) => ({
  bank_name: shortName,
  full_name: name,
  bank_transfer_code: bin,
}));

/** The banks whose apps pay bank QR codes, with the numbers that the banks publish. */
export const DEEP_LINK_BANKS: DeepLinkBank[] = published
  .filter(({ key, vietQRStatus }) => vietQRStatus === VietQRStatus.TRANSFER_SUPPORTED && appOf(key))
  .map(({ key, code, bin, name, shortName }) => {
    const app = appOf(key);
    return {
      bank_name: shortName,
      full_name: name,
      vnpt_bank_no: Number(bin),
      bank_code: code,
      bank_id_no: bin,
      deeplink: app?.scheme && `${app.scheme}://`,
      androidStoreId: app?.packageId,
      iOSStoreId: app?.appStoreId === DOUBTFUL_STORE_ID ? undefined : app?.appStoreId,
    };
  });

/** An app's store page is the phone's prefix followed by the app's store id. */
export const STORE_URL_BY_PLATFORM = {
  ANDROID: `${Config.ANDROID_STORE}/store/apps/details?id=`,
  IOS: `${Config.IOS_STORE}/vn/app/`,
};
