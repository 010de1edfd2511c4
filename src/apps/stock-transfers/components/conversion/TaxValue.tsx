import { FrsPartnerConvertPromotion } from '@/core/constants/stock';
import { themeColors } from '@/core/theme';
import { STText } from '@/libs/ui';
import type { ConversionRequest } from '../../api/conversions';
import { money } from '../../logic/money';

interface TaxValueProps {
  request: Pick<ConversionRequest, 'promotion_type' | 'tax_amount'>;
  /** Whether a promotion counts at all. */
  hasPromotion?: boolean;
}

/** The tax of a sale; struck through when the customer's promotion pays it. */
export const TaxValue = ({ request, hasPromotion = true }: TaxValueProps) => {
  const { promotion_type: type, tax_amount: tax } = request;
  const isPaid = hasPromotion && type === FrsPartnerConvertPromotion.FREE_TAX && !!tax;
  return (
    <STText bold textAlign="right" flexShrink={1}>
      {isPaid && (
        <STText color={themeColors.text40} style={{ textDecorationLine: 'line-through' }}>
          {money(tax)}
        </STText>
      )}
      {isPaid ? `  ${money(0)}` : money(tax)}
    </STText>
  );
};
