import { push } from '@/core/navigation';
import type { SavingProductInfo } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { HStack, Text, WLink } from '@/libs/ui';

interface PeriodHeadingProps {
  product?: SavingProductInfo;
  testIDScreen: string;
}

/** Above the choice of a term, with the way to what speaks for the chosen one. */
export const PeriodHeading = ({ product, testIDScreen }: PeriodHeadingProps) => {
  const { t } = useTranslation();
  return (
    <HStack marginBottom={8}>
      <Text>{t('saving_input_screen.choose_period')}</Text>
      {product && product.type !== 'fs' ? (
        <WLink
          label={t('saving_input_screen.about_term')}
          testID={`${testIDScreen}.about_term.touch_area`}
          // The amount stays open below, also when it was reached by an introduction.
          onPress={() => push('TSProductIntroScreen', { product })}
        />
      ) : null}
    </HStack>
  );
};
