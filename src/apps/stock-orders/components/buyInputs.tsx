import { memo } from 'react';
import { formatAmount, formatDong, shareUnitOf, withShareUnit } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { STInputNumberWithKeyboard, type STInputNumberWithKeyboardProps } from '@/libs/ui';

const SHARES = [25, 50, 99];
const AMOUNTS = [200_000, 500_000, 1_000_000];

type Change = STInputNumberWithKeyboardProps['onChangeText'];
type Limits = Pick<STInputNumberWithKeyboardProps, 'minValue' | 'maxValue'>;

/** How many shares to buy. */
export const STFRSBuyQtyInput = memo(
  ({ qtyError, onChangeQty, ...limits }: Limits & { qtyError?: string; onChangeQty: Change }) => {
    // The unit follows the language.
    useTranslation();
    return (
      <STInputNumberWithKeyboard
        {...limits}
        unit={shareUnitOf}
        suggestionData={SHARES}
        formatSuggestionData={(shares) => withShareUnit(formatAmount(shares))}
        error={qtyError}
        onChangeText={onChangeQty}
      />
    );
  },
);

/** For how much to buy. @public */
export const STFRSBuyAmountInput = memo(
  ({
    amountError,
    onChangeAmount,
    ...input
  }: Limits & { amountError?: string; focused?: boolean; onChangeAmount: Change }) => (
    <STInputNumberWithKeyboard
      {...input}
      onlyInteger
      unit="đ"
      suggestionData={AMOUNTS}
      formatSuggestionData={formatDong}
      error={amountError}
      onChangeText={onChangeAmount}
    />
  ),
);
