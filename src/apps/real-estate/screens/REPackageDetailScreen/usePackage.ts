import { useFocusedRead, useWhile } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { store, useAppDispatch, useAppSelector } from '@/core/state';
import { clearInvestmentPackageDetail, saveInvestmentPackageDetail } from '@/core/state/slices/re';
import { useTranslation } from '@/core/texts';
import { openTransactions, readPackage } from '../../api/packages';
import { isOnSale } from '../../api/requests';
import { currentFee } from '../../logic/dues';

/** The package, read on each visit, and kept for the screens behind this one. */
export const usePackage = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { id } = useRouteParams('REPackageDetailScreen');
  const shown = useAppSelector(({ re }) => re.investmentPackageDetail);
  const words = { paid: t('re_package_detail.fee_paid'), unpaid: t('re_package_detail.fee_unpaid') };

  const { data, ...read } = useFocusedRead(async (isRepeated) => {
    const [detail, hasOffer] = await Promise.all([readPackage(id, isRepeated), isOnSale(id)]);
    // The customer may have opened another package since.
    const isOpen = store.getState().re.investmentPackageDetail?.id === id;
    if (detail && isOpen) {
      const current_management_fee = currentFee(detail.management_fee_schedule, words);
      // What the package no longer has must not stay.
      dispatch(clearInvestmentPackageDetail());
      dispatch(saveInvestmentPackageDetail({ ...detail, current_management_fee }));
    }
    return detail && { detail, hasOffer };
  });

  useWhile(openTransactions(data?.detail.transactions).length > 0, read.repeat);

  return { ...read, shown, ...data, fee: shown?.current_management_fee };
};
