import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../atoms/Box';
import { HStack } from '../molecules/HStack';
import { Collapsible } from '../templates/Collapsible';
import { STText } from './STText';

export interface STCollapsibleSectionProps extends BoxProps {
  title: string;
  children: ReactNode;
  defaultOpen?: boolean;
}

/** A part of a stock screen that opens under its title. The last one of a list takes `borderBottomWidth={0}`. */
export const STCollapsibleSection = ({
  title,
  children,
  accessibilityLabel,
  defaultOpen,
  ...box
}: STCollapsibleSectionProps) => (
  <Box borderBottomWidth={1} borderBottomColor={themeColors.borderBottomTabBar} paddingVertical={20} {...box}>
    <Collapsible
      accessibilityLabel={accessibilityLabel}
      defaultOpen={defaultOpen}
      title={(isOpen) => (
        <HStack>
          <STText semiBold flexShrink={1}>
            {title}
          </STText>
          <Box transform={[{ rotate: isOpen ? '180deg' : '0deg' }]}>
            <CaretDownIcon size={14} color={themeColors.text100} />
          </Box>
        </HStack>
      )}
      content={() => <Box paddingTop={16}>{children}</Box>}
    />
  </Box>
);
