import { useInterestRateString } from '@/core/hooks';
import type { SavingProductInfo } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { BetterText, Box, getTierTag, HStack, Text, TouchArea } from '@/libs/ui';
import { productTapParams } from './productTapParams';
import { ProductTag } from './ProductTag';

interface TSExpandProductListItemProps {
  label: string;
  data: SavingProductInfo;
  selectedProduct?: SavingProductInfo;
  onSelectItem: (product: SavingProductInfo) => void;
  testIDScreen?: string;
}

/** Tells that the customer's tier brings this offer; the regular tier brings none. */
const TierTag = () => {
  const { t } = useTranslation();
  const tag = getTierTag(useAppSelector(({ userTier }) => userTier.tier?.name));
  if (!tag) return null;
  return (
    <HStack gap={4} paddingHorizontal={8} borderRadius={100} backgroundColor={tag.bgColor}>
      <Text bold size={10} lineHeight={18} textTransform="uppercase" color={themeColors.white}>
        {t('tier.rank', { name: t(tag.label) })}
      </Text>
      <tag.icon width={12} height={12} />
    </HStack>
  );
};

/** One term in the list of all. */
export const TSExpandProductListItem = ({
  label,
  data,
  selectedProduct,
  onSelectItem,
  testIDScreen = '',
}: TSExpandProductListItemProps) => {
  const { t } = useTranslation();
  const { pid, oldInterestRate = 0, matureInterestRate, isCustomerTierProduct } = data;
  const isSelected = selectedProduct?.pid === pid;
  const rate = useInterestRateString(matureInterestRate?.interestRate);
  const oldRate = useInterestRateString(oldInterestRate);
  return (
    <TouchArea
      isChosen={isSelected}
      testID={`${testIDScreen}.product_${pid}.touch_area`}
      label="Sản phẩm tích lũy"
      extraLogParams={productTapParams(data)}
      marginBottom={8}
      paddingVertical={12}
      paddingHorizontal={16}
      borderRadius={12}
      borderWidth={1}
      borderColor={isSelected ? themeColors.bottomSheetCardBorderSeleted : themeColors.bottomSheetCardBorder}
      backgroundColor={isSelected ? themeColors.bottomSheetCardSeleted : themeColors.bottomSheetCard}
      onPress={() => onSelectItem(data)}
    >
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap={8} rowGap={4}>
        <Text bold>{label}</Text>
        <ProductTag product={data} showsRate />
        {isCustomerTierProduct ? <TierTag /> : null}
      </Box>
      <BetterText
        label={t('saving_input_screen.profit', { additionalString: ': ' })}
        replaced={oldInterestRate > 0 ? oldRate : undefined}
        marginTop={2}
      >
        {rate}
      </BetterText>
    </TouchArea>
  );
};
