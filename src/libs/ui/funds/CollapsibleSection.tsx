import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { SCREEN_PADDING_HORIZONTAL } from '../constants/layout';
import { HStack } from '../molecules/HStack';
import { Collapsible } from '../templates/Collapsible';

export interface CollapsibleSectionProps extends BoxProps {
  title: string;
  defaultOpen?: boolean;
  children: ReactNode;
}

/** A part of a fund's page that opens under its title. */
export const CollapsibleSection = ({
  title,
  defaultOpen,
  accessibilityLabel = '',
  children,
  ...box
}: CollapsibleSectionProps) => (
  <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} {...box}>
    <Collapsible
      accessibilityLabel={accessibilityLabel}
      defaultOpen={defaultOpen}
      title={(isOpen) => (
        <HStack>
          <Text bold size={16} lineHeight={24} flexShrink={1}>
            {title}
          </Text>
          <Box transform={[{ rotate: isOpen ? '180deg' : '0deg' }]}>
            <CaretDownIcon size={16} color={themeColors.text60} />
          </Box>
        </HStack>
      )}
      content={() => <Box paddingTop={16}>{children}</Box>}
    />
  </Box>
);
