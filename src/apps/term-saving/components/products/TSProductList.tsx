import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { useInterestRateString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, TouchArea, useIsLow } from '@/libs/ui';
import { PeriodHeading } from './PeriodHeading';
import { PeriodSheet, usePeriodSheet } from './PeriodSheet';
import { ProductTag } from './ProductTag';
import { usePeriodLabel } from './usePeriodLabel';
import { useProposedProduct, type ProductChoice } from './useProposedProduct';

/** The chosen term; a press opens the list of all. */
export const TSProductList = (choice: ProductChoice) => {
  const { selectedProduct, testIDScreen = '' } = choice;
  const { t } = useTranslation();
  const products = useProposedProduct(choice);
  const labelOf = usePeriodLabel();
  const { sheet, open, close } = usePeriodSheet();
  // On a low screen the keypad covers the rate below the amount.
  const isLow = useIsLow();
  const rate = useInterestRateString(selectedProduct?.matureInterestRate?.interestRate);
  return (
    <Box marginBottom={20}>
      <PeriodHeading product={selectedProduct} testIDScreen={testIDScreen} />
      <TouchArea
        testID={`${testIDScreen}.choose_period.touch_area`}
        label={t('saving_input_screen.choose_period')}
        flexDirection="row"
        alignItems="center"
        height={56}
        paddingHorizontal={16}
        borderWidth={1}
        borderRadius={8}
        borderColor={themeColors.inputBorder}
        backgroundColor={themeColors.inputBackground}
        onPress={open}
      >
        <Box flex={1} flexDirection="row" alignItems="center" gap={8}>
          <Text bold>{selectedProduct ? labelOf(selectedProduct) : t('saving_input_screen.select')}</Text>
          {selectedProduct ? <ProductTag product={selectedProduct} /> : null}
        </Box>
        {isLow && selectedProduct ? (
          <Text bold marginRight={8} color={themeColors.interestColor} testID={`${testIDScreen}.rate.text`}>
            {rate}
          </Text>
        ) : null}
        <CaretDownIcon size={16} color={themeColors.text60} />
      </TouchArea>
      <PeriodSheet {...choice} ref={sheet} products={products} onClose={close} />
    </Box>
  );
};
