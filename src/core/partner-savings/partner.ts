// The savings partner: who it is, and when it takes no new accounts or contracts.
import { askStock, stockGraphql } from '../graphql';
import { store } from '../state';
import {
  updateMaintenance,
  updatePartner,
  type SavingsMaintenance,
  type SavingsPartner,
} from '../state/slices/savingKafiPartner';
import { dayjs, PATIENCE, serverNow, sharedAnswer } from '../utils';

export const SAVING_KAFI_CODE = 'KAFI';

const GET_SAVINGS_PARTNER = stockGraphql(`
  query savings_partner($code: SavingsPartnerCode!) {
    savings_partner(code: $code) {
      ... on SavingsPartner {
        id
        code
        name
        status
      }
    }
  }
`);

export const getSavingsPartner = sharedAnswer(async (): Promise<SavingsPartner | undefined> => {
  const { data } = await askStock(GET_SAVINGS_PARTNER, { variables: { code: SAVING_KAFI_CODE } });
  const partner = data?.savings_partner;
  if (!partner?.id) return undefined;
  store.dispatch(updatePartner({ data: partner }));
  return partner;
}, PATIENCE);

/** Every other operation names the partner. One that could not be read after the sign-in is read now. */
export const partnerId = async () =>
  (store.getState().savingKafiPartner.partner ?? (await getSavingsPartner()))?.id;

const GET_SAVINGS_MAINTENANCE = stockGraphql(`
  query savings_active_partner_maintenance($partnerId: ID!) {
    savings_active_partner_maintenance(partnerId: $partnerId) {
      code
      from
      to
    }
  }
`);

export const SavingsPartnerMaintenanceCode = {
  ACCOUNT_OPENING_MAINTENANCE: 'ACCOUNT_OPENING_MAINTENANCE',
  CONTRACT_MAINTENANCE: 'CONTRACT_MAINTENANCE',
} as const;
export type SavingsPartnerMaintenanceCode = keyof typeof SavingsPartnerMaintenanceCode;

interface Window {
  code: string;
  from: string;
  to: string;
}

const isNow = ({ from, to }: Window) => {
  const now = dayjs(serverNow());
  return now.isAfter(from) && now.isBefore(to);
};

const toMaintenance = ({ from, to }: Window): SavingsMaintenance => ({
  isMaintenance: true,
  fromDate: dayjs(from).format('DD/MM/YYYY'),
  fromTime: dayjs(from).format('HH:mm'),
  toDate: dayjs(to).format('DD/MM/YYYY'),
  toTime: dayjs(to).format('HH:mm'),
});

/** Reads what the partner holds now; a code that is not in the map is open. */
export const getPartnerMaintenance = async () => {
  const id = await partnerId();
  if (!id) return;
  const { data } = await askStock(GET_SAVINGS_MAINTENANCE, { variables: { partnerId: id } });
  const windows = data?.savings_active_partner_maintenance;
  if (!windows) return;
  const maintenance = Object.fromEntries(
    windows.filter(isNow).map((window) => [window.code, toMaintenance(window)]),
  );
  store.dispatch(updateMaintenance({ maintenance }));
};
