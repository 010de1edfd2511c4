import { SAProductIcon } from '@/assets/icons/SAProductIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, ScrollView } from '@/libs/ui';
import { ProductGroupComparison } from './ProductGroupComparison';

const ID = 'product_comparison_screen';
const SECTIONS = [1, 2, 3, 4] as const;

/** Helps a new customer to choose between the two ways of saving. */
export const ProductComparisonScreen = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('product_comparison.title')} centerTitle={false} testIDScreen={ID} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <ProductGroupComparison
          paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
          paddingTop={12}
          paddingBottom={40}
          title={t('product_comparison.fixed_profit_group_title')}
          definitionTitle={t('product_comparison.fixed_profit_definition_title')}
          definitionDescription={t('product_comparison.fixed_profit_definition_description')}
          productNames={[
            t('product_comparison.fixed_profit_left_product_name'),
            t('product_comparison.fixed_profit_right_product_name'),
          ]}
          productIcons={[SAProductIcon, SAProductIcon]}
          sections={SECTIONS.map((number) => ({
            title: t(`product_comparison.fixed_profit_section_${number}_title`),
            left: t(`product_comparison.fixed_profit_section_${number}_left_content`),
            right: t(`product_comparison.fixed_profit_section_${number}_right_content`),
          }))}
          testIDScreen={ID}
          accessibilityLabel="fixed_profit"
        />
      </ScrollView>
    </Box>
  );
};
