import { useRef, useState } from 'react';
import type { ApiError } from '@/core/graphql';
import { useDisclosure, useSending } from '@/core/hooks';
import { initFS } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showApiError, showError, showFailure, showToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import type { BottomSheetRef } from '@/libs/ui';
import type { TSAccount } from '../../api/accounts';
import { useRolloverSettlement, type RolloverProduct } from '../../api/rollover';
import {
  flexibleOption,
  nameWithRate,
  settlementOptions,
  withOffer,
  type SettlementOption,
} from '../../logic/settlement';

/** One overlay has to be gone before the next one opens. */
const BETWEEN_OVERLAYS = 400;

const useAccountOption = (account?: TSAccount): SettlementOption | undefined => {
  const { t, tx } = useTranslation();
  const offerId = useAppSelector(({ fs }) => fs.latestOffer?.id);
  if (!account) return undefined;
  const { settlementType, settlementProductPid: pid, settlementProduct, product } = account;
  if (settlementType !== 'term_savings' || !pid) return flexibleOption(offerId, t);
  const interestRate = settlementProduct?.matureInterestRate?.interestRate ?? 0;
  return {
    pid,
    settlementType,
    name:
      pid === product?.pid
        ? t('ts_confirm_purchase_screen.auto_renew')
        : nameWithRate(tx(settlementProduct?.name ?? ''), interestRate, t),
    matureInterestRate: { interestRate },
  };
};

const isChosen = ({ settlementType, settlementProductPid }: TSAccount, option: SettlementOption) =>
  settlementType === option.settlementType &&
  (settlementType !== 'term_savings' || settlementProductPid === option.pid);

const useLogOption = (account?: TSAccount) => {
  const logEvent = useLogEvent();
  return (event: string, option?: SettlementOption) => {
    if (!account?.product) return;
    logEvent(event, {
      product_id: account.product.pid,
      product_name: account.product.name,
      account_code: account.code,
      rollover_option: option?.pid ?? '',
    });
  };
};

/** Lets the customer change what happens at the end of an account's term; `readAccount` tells what holds now. */
export const useSettlementChange = (
  account: TSAccount | undefined,
  readAccount: () => Promise<TSAccount | undefined>,
) => {
  const { t } = useTranslation();
  const offer = useAppSelector(({ fs }) => fs.latestOffer);
  const logOption = useLogOption(account);
  const current = useAccountOption(account);
  const { getRolloverProducts, updateRolloverProduct, fetchingGetRolloverProducts } = useRolloverSettlement();
  const sheet = useRef<BottomSheetRef>(null);
  const [products, setProducts] = useState<readonly RolloverProduct[]>([]);
  const [picked, setPicked] = useState<SettlementOption>();
  const options = settlementOptions(products, { offer, t });
  const chosen = withOffer(picked, offer);
  const changeWarning = useDisclosure();
  const productEnded = useDisclosure();

  const openOptions = async () => {
    const productPid = account?.product?.pid;
    if (!productPid) return;
    if (!offer?.id) await initFS();
    const { data, error } = await getRolloverProducts({ variables: { input: { productPid } } });
    if (error) return showFailure(error);
    setProducts(data?.ts_rollover_products ?? []);
    setPicked(current);
    sheet.current?.present();
  };

  const choose = (option: SettlementOption) => {
    setPicked(option);
    logOption('select_settlement_option', option);
  };

  const takeRefusal = (error: ApiError) => {
    const isEnded = error.graphQLErrors?.[0]?.key === 'product_not_found';
    if (isEnded) setTimeout(productEnded.onShow, BETWEEN_OVERLAYS);
    else showApiError(error);
  };

  /** Whatever was answered, the account tells what holds. */
  const [save, isSaving] = useSending(async () => {
    changeWarning.onHide();
    if (!account?.pid || !chosen) return;
    const { settlementType, pid: settlementProductPid } = chosen;
    const input = { accountPid: account.pid, settlementType, settlementProductPid };
    const refusal = await updateRolloverProduct({ variables: { input } }).then(
      () => undefined,
      (error: ApiError) => error.graphQLErrors && error,
    );
    const now = await readAccount();
    if (refusal) takeRefusal(refusal);
    else if (!now) showError(t('ts_account_detail.change_unclear'));
    else if (isChosen(now, chosen)) showToast(t('ts_account_detail.change_rollover_method_success'));
    else showError(t('ts_account_detail.change_failed'));
  });

  /** Whoever leaves an option that is not offered any more cannot come back to it. */
  const confirm = () => {
    sheet.current?.close();
    logOption('confirm_settlement_option', chosen);
    if (options.some(({ pid }) => pid === current?.pid)) void save();
    else setTimeout(changeWarning.onShow, BETWEEN_OVERLAYS);
  };

  const chooseAgain = () => {
    productEnded.onHide();
    setTimeout(() => void openOptions(), BETWEEN_OVERLAYS);
  };

  return {
    sheet,
    options,
    current,
    chosen,
    choose,
    confirm,
    save: () => void save(),
    openOptions: () => void openOptions(),
    isBusy: fetchingGetRolloverProducts || isSaving,
    changeWarning,
    productEnded,
    chooseAgain,
  };
};
