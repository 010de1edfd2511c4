import { useState } from 'react';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { setQrsSelectedBank, store } from '@/core/state';
import { DEEP_LINK_BANKS, type DeepLinkBank } from '../../constants/banks';

const bankNamed = (name?: string | null) => DEEP_LINK_BANKS.find(({ bank_name }) => bank_name === name);

/** The bank that the customer last paid with, else the one that withdrawals go to. */
const findUserBank = () => {
  const { appSetting, user } = store.getState();
  return bankNamed(appSetting.qrSelectedBank || user?.bank_info?.bank_name);
};

/** The customer's own bank in a payment by QR code, and what its app looks like. */
export const useUserBank = () => {
  const [userBank, setUserBank] = useState(findUserBank);
  const { data: slides } = useSubscriberDocument<Record<string, string[]>>(
    DocumentPath.configs_bank_qr_instruction,
  );
  const { data: results } = useSubscriberDocument<Record<string, string>>(
    DocumentPath.configs_bank_success_transfer,
  );
  const chooseBank = (bank: DeepLinkBank) => {
    setUserBank(bank);
    store.dispatch(setQrsSelectedBank(bank.bank_name));
  };
  const own = userBank && slides[userBank.bank_name];
  return {
    userBank,
    chooseBank,
    bankQrInstruction: own?.length ? own : (slides.default ?? []),
    image: (userBank && results[userBank.bank_name]) || results.default || '',
  };
};
