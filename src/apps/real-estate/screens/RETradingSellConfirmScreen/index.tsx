import { replaceSteps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { deductedDong, formatNumber, inDong } from '@/core/utils';
import { createSellRequest } from '../../api/resale';
import { TradingConfirmation } from '../../components/TradingConfirmation';
import { askingPrice, proceedsOf } from '../../logic/prices';

const STEPS = ['RETradingSellInputScreen', 'RETradingSellConfirmScreen'] as const;

/** What the customer gets for the shares, before they are put up for sale. */
export const RETradingSellConfirmScreen = () => {
  const { t } = useTranslation();
  const sale = useAppSelector(({ re }) => re.tradingSellInfo);
  const canBePaid = useAppSelector(
    ({ user }) => !!user?.bank_info?.verified && !!user.bank_info.bank_support,
  );
  const { id, offer, netAmount = 0, sellingShare = 1, profitAmount = 0 } = sale ?? {};
  const { fee, tax, net } = proceedsOf(netAmount, sellingShare);
  const profit = Math.round(((sale?.interest_amount ?? 0) * sellingShare) / (sale?.num_of_shares || 1));
  const whereTo = t(canBePaid ? 'trading_sell_confirm.note_bank' : 'trading_sell_confirm.note_no_bank');
  return (
    <TradingConfirmation
      texts="trading_sell_confirm"
      facts={[
        [t('trading_sell_confirm.row_1'), offer?.property?.name],
        [t('trading_sell_confirm.row_2'), inDong(netAmount)],
        [t('trading_sell_confirm.row_3'), formatNumber(sellingShare)],
        [t('trading_sell_confirm.row_4'), deductedDong(fee), themeColors.destructiveText],
        [t('trading_sell_confirm.row_5'), deductedDong(tax), themeColors.destructiveText],
        [t('trading_sell_confirm.row_6'), inDong(net)],
      ]}
      note={[
        t('trading_sell_confirm.note'),
        t('trading_sell_confirm.note_profit', { amount: inDong(profit) }),
        whereTo,
      ].join(' ')}
      create={() =>
        createSellRequest({
          investmentPackage: id ?? '',
          numOfShares: sellingShare,
          wholeSale: sellingShare === sale?.num_of_shares,
          openPrice: askingPrice(sale ?? {}, profitAmount),
        })
      }
      onCreated={(request) => () => replaceSteps(STEPS, 'RETradingSellSuccessScreen', { id: request })}
      steps={STEPS}
      testIDScreen="re_trading_sell_confirm_screen"
    />
  );
};
