import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import type { ReactNode } from 'react';
import { useIsPremium } from '@/core/state';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea, type TouchAreaProps } from '../../atoms/TouchArea';
import { Center } from '../../molecules/Center';
import { WTag } from '../controls/WTag';

export interface WMenuItemProps extends Omit<TouchAreaProps, 'label' | 'right'> {
  icon?: ReactNode;
  iconSize?: number;
  label?: ReactNode;
  /** The row's end; a chevron when not given. */
  right?: ReactNode;
  tag?: string;
  tagColors?: readonly string[];
  tagTextColor?: string;
  testIDScreen?: string;
}

const premiumRow = () => ({
  backgroundColor: themeColors.dreamlessSleep100,
  borderBottomWidth: 1,
  borderBottomColor: themeColors.lacqueredLiquorice100,
});

/** One row of a menu. */
export const WMenuItem = ({
  icon,
  iconSize = 16,
  label,
  right = <CaretRightIcon size={16} color={themeColors.text40} />,
  tag = '',
  tagColors = [],
  tagTextColor = themeColors.background700,
  accessibilityLabel = '',
  testIDScreen = '',
  ...row
}: WMenuItemProps) => {
  const isPremium = useIsPremium();
  const text = typeof label === 'string' ? label : undefined;
  return (
    <TouchArea
      testID={`${testIDScreen}.${accessibilityLabel}.touch_area`}
      label={text}
      flexDirection="row"
      alignItems="center"
      paddingVertical={16}
      {...(isPremium && premiumRow())}
      {...row}
    >
      <Center testID={`${testIDScreen}.menu_item_icon_container.box`} width={iconSize} height={iconSize}>
        {icon}
      </Center>
      <Box flex={1} flexDirection="row" alignItems="center" marginLeft={12} marginRight={8}>
        {text === undefined ? (
          label
        ) : (
          <Text semiBold flexShrink={1} testID={`${testIDScreen}.menu_item_label.text`}>
            {text}
          </Text>
        )}
        {tag ? (
          <Box marginLeft={8}>
            <WTag label={tag} linearColors={tagColors} uppercase={false} color={tagTextColor} />
          </Box>
        ) : null}
      </Box>
      {right}
    </TouchArea>
  );
};
