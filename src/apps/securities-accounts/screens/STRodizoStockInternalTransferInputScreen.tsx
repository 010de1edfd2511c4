/*
 * Takes the number of shares to move and hands it, with the stock code and the source sub-account,
 * to the confirm screen. The typed quantity lives in local state and is compared with the limit on
 * each render.
 */
import { useState } from 'react';
import { navigate, useRouteParams } from '@/core/navigation';
import { formatAmount } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { RichText, Text } from '@/libs/ui';
import { KeypadEntry } from '../components/KeypadEntry';

const SCREEN = 'STRodizoStockInternalTransferInputScreen';
const SUGGESTIONS = [10, 100, 1000];

/** How many shares move to another sub-account. */
export const STRodizoStockInternalTransferInputScreen = () => {
  const { t } = useTranslation();
  // The quantity in the route is what can be transferred, so it serves as the upper limit. Moving
  // all of it is allowed: with 150 available, 150 passes and 151 shows the error.
  const { code, quantity: most, subAccountNo } = useRouteParams(SCREEN);
  // Zero is never above the limit of a listed stock, so no error shows before typing.
  const [quantity, setQuantity] = useState(0);
  return (
    <KeypadEntry
      title={t('stock.rodizo_stock_internal_transfer_input.stock_internal_transfer')}
      value={quantity}
      text={formatAmount(quantity)}
      placeholder={t('stock.rodizo_stock_internal_transfer_input.place_holder')}
      error={
        quantity > most
          ? t('stock.rodizo_stock_internal_transfer_input.error_not_enought_balance')
          : undefined
      }
      onChangeValue={setQuantity}
      onConfirm={() =>
        navigate('STRodizoStockInternalTransferConfirmScreen', { code, quantity, subAccountNo })
      }
      suggestionList={SUGGESTIONS}
      minSuggestion={1}
      maxSuggestion={most}
      suggestCurrency=""
      accessibilityLabel="continue"
      testIDScreen={SCREEN}
    >
      <Text bold size={24} lineHeight={32} marginTop={8}>
        {code}
      </Text>
      <RichText
        text={t('stock.rodizo_stock_internal_transfer_input.available_quantity', {
          amount: formatAmount(most),
        })}
      />
    </KeypadEntry>
  );
};
