import { FrsPartnerConvertPromotion } from '@/core/constants/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { SpokenText, STText } from '@/libs/ui';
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
  const { t } = useTranslation();
  if (!isPaid)
    return (
      <STText bold textAlign="right" flexShrink={1}>
        {money(tax)}
      </STText>
    );
  const spoken = `${money(0)} ${t('common.instead_of', { what: money(tax) })}`;
  return (
    <SpokenText spoken={spoken} bold textAlign="right" flexShrink={1}>
      <STText color={themeColors.text40} style={{ textDecorationLine: 'line-through' }}>
        {money(tax)}
      </STText>
      {`  ${money(0)}`}
    </SpokenText>
  );
};
