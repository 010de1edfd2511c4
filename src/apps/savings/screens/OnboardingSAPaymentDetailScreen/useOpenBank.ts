import { Platform } from 'react-native';
import { openUrl } from '@/platform/open-url';
import { useTranslation } from '@/core/texts';
import { showToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { openBankApp, STORE_URL_BY_PLATFORM, type DeepLinkBank } from '@/libs/ui';

const storePageOf = ({ androidStoreId, iOSStoreId }: DeepLinkBank) => {
  const isAndroid = Platform.OS === 'android';
  const id = isAndroid ? androidStoreId : iOSStoreId;
  return id && (isAndroid ? STORE_URL_BY_PLATFORM.ANDROID : STORE_URL_BY_PLATFORM.IOS) + id;
};

/** Opens a bank's app, else its page in the phone's store. `location` names the screen in the events. */
export const useOpenBank = (location: string) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const tellFailure = ({ bank_name }: DeepLinkBank, error_type: string) => {
    logEvent('open_bank_error', { bank_name, error_type, location });
    showToast(t('bank_transfer.bank_app_not_supported'));
  };

  const openStore = async (bank: DeepLinkBank) => {
    const page = storePageOf(bank);
    if (!page) tellFailure(bank, 'can find storeId of the bank');
    else if (!(await openUrl(page))) tellFailure(bank, `can not open store on bank ${page}`);
  };

  return async (bank: DeepLinkBank) => {
    if (!bank.deeplink) {
      tellFailure(bank, `can not open ${bank.deeplink}`);
      void openStore(bank);
    } else if (!(await openBankApp(bank.deeplink))) {
      await openStore(bank);
    }
  };
};
