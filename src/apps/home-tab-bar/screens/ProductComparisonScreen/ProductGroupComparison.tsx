import { LightbulbOnIcon } from '@/assets/icons/LightbulbOnIcon';
import { themeColors } from '@/core/theme';
import { Box, ComparisonTable, HStack, Text, type BoxProps, type ComparisonTableProps } from '@/libs/ui';

interface ProductGroupComparisonProps
  extends BoxProps, Pick<ComparisonTableProps, 'productNames' | 'productIcons' | 'sections'> {
  title: string;
  definitionTitle: string;
  definitionDescription: string;
  testIDScreen?: string;
}

/** What a group of products is, and two of them side by side. */
export const ProductGroupComparison = ({
  title,
  definitionTitle,
  definitionDescription,
  productNames,
  productIcons,
  sections,
  testIDScreen = '',
  accessibilityLabel = '',
  ...others
}: ProductGroupComparisonProps) => (
  <Box {...others}>
    <Text bold size={16} lineHeight={24}>
      {title}
    </Text>
    <HStack
      gap={12}
      alignItems="flex-start"
      marginTop={12}
      marginBottom={16}
      padding={16}
      borderRadius={12}
      borderWidth={1}
      borderColor={themeColors.primary10}
    >
      <LightbulbOnIcon width={24} height={24} fill={themeColors.primary100} />
      <Box flex={1} gap={4}>
        <Text bold>{definitionTitle}</Text>
        <Text color={themeColors.text80}>{definitionDescription}</Text>
      </Box>
    </HStack>
    <ComparisonTable
      productNames={productNames}
      productIcons={productIcons}
      sections={sections}
      testIDScreen={testIDScreen}
      accessibilityLabel={accessibilityLabel}
    />
  </Box>
);
