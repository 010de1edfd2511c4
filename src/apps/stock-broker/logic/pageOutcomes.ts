// The broker's pages tell by their addresses how the customer's work there has ended.
import { EKYCStatus } from '@/core/constants/stock';

const { MANUAL, APPROVED, REJECTED } = EKYCStatus;

const ENDS = [
  ['/completed/manual', MANUAL],
  ['/completed/approved', APPROVED],
  ['/completed/reject', REJECTED],
] as const;

/** How the identity check has ended; nothing as long as it goes on. */
export const checkOutcomeOf = (address: string) => ENDS.find(([part]) => address.includes(part))?.[1];

const ID = 'ekyc_id=';

/** The id of a signature that was given; nothing before that. */
export const signatureIn = (address: string) => {
  if (!address.includes('ket-qua')) return undefined;
  const part = address.split('&').find((piece) => piece.includes(ID));
  return part?.slice(part.indexOf(ID) + ID.length).split('#')[0] || undefined;
};

/** Pages that change their address without loading another one say so, too. */
export const TELL_ADDRESS = `(() => {
  const tell = () => window.ReactNativeWebView.postMessage(location.href);
  for (const name of ['pushState', 'replaceState']) {
    const change = history[name];
    history[name] = function () {
      const answer = change.apply(this, arguments);
      tell();
      return answer;
    };
  }
  window.addEventListener('popstate', tell);
})();
true;`;
