import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { getROVOVAccount, readDCContract, useGetDCContract, useROVOVAccount } from '@/core/funds';
import { useLazyWQuery } from '@/core/graphql';
import { useDisclosure, useOpening, useVisits } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { store, updateUserInfo, useAppDispatch } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showApiError, showError, showToast } from '@/core/toast';
import { GET_USER_CONTRACT } from '../../api/user';

/** Opens the customer's contracts, or what has to come before them. */
export const useContracts = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const kycAlert = useDisclosure();
  const [read] = useLazyWQuery(GET_USER_CONTRACT, {
    onCompleted: ({ me }) => dispatch(updateUserInfo(me)),
    onError: showApiError,
  });
  useFocusEffect(
    useCallback(() => {
      void read();
    }, [read]),
  );

  const view = (uri: string, filename: string) =>
    navigate('PDFViewerScreen', {
      uri,
      title: t('contract.title'),
      filename,
      downloadAccessibilityLabel: 'download_contract',
    });

  const openOwn = () => {
    const { kyc, confirm_contract, documents } = store.getState().user ?? {};
    const url = documents?.[0]?.url;
    if (kyc?.status !== 'approved') kycAlert.onShow();
    else if (!confirm_contract) navigate('ContractScreen');
    else if (url) view(url, 'Mavelo Contract');
    else showToast(t('user_profile.waiting_generate_contract'));
  };

  // The partner may have made the account active by now.
  useVisits(getROVOVAccount);
  const { completedCreatedAccount } = useROVOVAccount();
  const { getContract, url: partnerUrl } = useGetDCContract();
  useEffect(() => {
    if (completedCreatedAccount) getContract();
  }, [completedCreatedAccount, getContract]);
  const [openPartners] = useOpening(async () => {
    const url = partnerUrl ?? (await readDCContract());
    if (url) return () => view(url, 'Dragon Capital Register Contract');
    return () => showError(t('common.error'));
  });

  return { openOwn, openPartners: completedCreatedAccount ? openPartners : undefined, kycAlert };
};
