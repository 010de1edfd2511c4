import { useState } from 'react';
import { usePlacing } from '@/core/hooks';
import { replaceSteps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showFailure } from '@/core/toast';
import { formatNumber, inDong } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WFacts,
  WSubmitButton,
  WUnclearResult,
} from '@/libs/ui';
import { createSellRequest } from '../../api/resale';
import { askingPrice, proceedsOf } from '../../logic/prices';

const ID = 're_trading_sell_confirm_screen';

/** What is over once the shares are on sale. */
const STEPS = ['RETradingSellInputScreen', 'RETradingSellConfirmScreen'] as const;

/** What the customer gets for the shares, before they are put up for sale. */
export const RETradingSellConfirmScreen = () => {
  const { t } = useTranslation();
  const sale = useAppSelector(({ re }) => re.tradingSellInfo);
  const canBePaid = useAppSelector(
    ({ user }) => !!user?.bank_info?.verified && !!user.bank_info.bank_support,
  );
  const [isUnclear, setIsUnclear] = useState(false);
  const { id, offer, netAmount = 0, sellingShare = 1, profitAmount = 0 } = sale ?? {};
  const { fee, tax, net } = proceedsOf(netAmount, sellingShare);

  const [placeOnce, isPlacing] = usePlacing(async () => {
    const { answer, refusal } = await createSellRequest({
      investmentPackage: id ?? '',
      numOfShares: sellingShare,
      wholeSale: sellingShare === sale?.num_of_shares,
      openPrice: askingPrice(sale ?? {}, profitAmount),
    });
    if (answer) return () => replaceSteps(STEPS, 'RETradingSellSuccessScreen', { id: answer });
    if (refusal) showFailure(refusal);
    else setIsUnclear(true);
  });

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('trading_sell_confirm.title')} testIDScreen={ID} />
      {isUnclear ? (
        <WUnclearResult
          title={t('trading_sell_confirm.unclear_title')}
          description={t('trading_sell_confirm.unclear_description')}
          label={t('trading_buy_confirm.see_requests')}
          accessibilityLabel="see_requests"
          onPress={() => replaceSteps(STEPS, 'RETradingManagementScreen')}
          testIDScreen={ID}
        />
      ) : (
        <>
          <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 16 }}>
            <WFacts
              facts={[
                [t('trading_sell_confirm.row_1'), offer?.property?.name],
                [t('trading_sell_confirm.row_2'), inDong(netAmount)],
                [t('trading_sell_confirm.row_3'), formatNumber(sellingShare)],
                [t('trading_sell_confirm.row_4'), inDong(-fee), themeColors.destructiveText],
                [t('trading_sell_confirm.row_5'), inDong(-tax), themeColors.destructiveText],
                [t('trading_sell_confirm.row_6'), inDong(net)],
              ]}
            />
            <Text color={themeColors.text70}>
              {t('trading_sell_confirm.note')}{' '}
              {t(canBePaid ? 'trading_sell_confirm.note_bank' : 'trading_sell_confirm.note_no_bank')}
            </Text>
          </ScrollView>
          <WSubmitButton
            separateLine
            label={t('common.confirm')}
            accessibilityLabel="confirm"
            testIDScreen={ID}
            disabled={isPlacing}
            onPress={placeOnce}
          />
        </>
      )}
    </Box>
  );
};
