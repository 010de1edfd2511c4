import type { ComponentType } from 'react';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../atoms/Box';
import { Text, type TextProps } from '../atoms/Text';

export interface ComparisonSection {
  title?: string;
  left?: string;
  right?: string;
  isBigTitle?: boolean;
  /** A bar across the table in place of a title and two cells. */
  separateLine?: boolean;
}

export interface ComparisonTableProps extends BoxProps {
  productNames: string[];
  productIcons: ComponentType[];
  columnBackgroundColors?: (string | undefined)[];
  sections: ComparisonSection[];
  titleProps?: (Partial<TextProps> | undefined)[];
  productProps?: (BoxProps | undefined)[];
  labelProps?: Partial<TextProps>;
  contentWrapperProps?: BoxProps;
  contentsProps?: (Partial<TextProps> | undefined)[];
  testIDScreen?: string;
}

const RADIUS = 6;
/** The two cells of a row meet without a gap and are rounded on their outer side. */
const OUTER_CORNERS: BoxProps[] = [
  { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
];

export const ComparisonTable = ({
  productNames,
  productIcons,
  columnBackgroundColors = [],
  sections,
  titleProps = [],
  productProps = [],
  labelProps,
  contentWrapperProps,
  contentsProps = [],
  testIDScreen = '',
  accessibilityLabel = '',
  ...others
}: ComparisonTableProps) => {
  const id = `${testIDScreen}.comparison_table_${accessibilityLabel}`;
  const columnColor = (index: number) => columnBackgroundColors[index] ?? themeColors.primary5;

  const drawProduct = (name: string, index: number) => {
    const Icon = productIcons[index];
    return (
      <Box
        key={index}
        flex={1}
        alignItems="center"
        borderRadius={12}
        paddingVertical={16}
        marginLeft={index ? 12 : 0}
        backgroundColor={columnColor(index)}
        testID={`${id}_product_name_${index}.box`}
        {...productProps[index]}
      >
        {Icon && <Icon />}
        <Text
          bold
          marginTop={12}
          textAlign="center"
          testID={`${id}_product_name_${index}.text`}
          {...titleProps[index]}
        >
          {name}
        </Text>
      </Box>
    );
  };

  const drawCell = (text: string | undefined, index: number) => (
    <Box
      key={index}
      width="50%"
      justifyContent="center"
      paddingVertical={8}
      paddingHorizontal={10}
      backgroundColor={columnColor(index)}
      {...OUTER_CORNERS[index]}
      testID={`${id}_section_${index}.box`}
    >
      <Text
        semiBold
        size={12}
        lineHeight={18}
        color={themeColors.text80}
        textAlign="center"
        testID={`${id}_section_content_${index}.text`}
        {...contentsProps[index]}
      >
        {text}
      </Text>
    </Box>
  );

  const drawSection = ({ title, left, right, isBigTitle, separateLine }: ComparisonSection, index: number) =>
    separateLine ? (
      <Box key={index} marginTop={16} height={12} width="100%" backgroundColor={themeColors.primary10} />
    ) : (
      <Box key={index} marginTop={16} testID={`${id}_section_label.box`}>
        <Text
          bold={isBigTitle}
          semiBold
          size={isBigTitle ? 16 : 12}
          lineHeight={isBigTitle ? 24 : 16}
          color={themeColors.text40}
          textAlign="center"
          testID={`${id}_section_label.text`}
          {...labelProps}
        >
          {title}
        </Text>
        <Box flexDirection="row" marginTop={8} testID={`${id}_section_wrapper.box`} {...contentWrapperProps}>
          {[left, right].map(drawCell)}
        </Box>
      </Box>
    );

  return (
    <Box testID={`${id}_wrapper.box`} {...others}>
      <Box flexDirection="row" testID={`${id}_row_wrapper.box`}>
        {productNames.map(drawProduct)}
      </Box>
      {sections.map(drawSection)}
    </Box>
  );
};
