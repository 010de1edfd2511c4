import { useState, type ReactNode } from 'react';
import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { themeColors } from '@/core/theme';
import { Box, Collapsible, shadowSmall, Text, TouchArea } from '@/libs/ui';

export interface CollapsibleCardProps {
  /** Told before the card closes (true) or opens (false). */
  onCollapse?: (isCollapsed: boolean) => void;
}

interface Props extends CollapsibleCardProps {
  title: string;
  /** The arrow turns with the card. */
  hasTurningArrow?: boolean;
  children: ReactNode;
}

/** A card that is open at first. */
export const CollapsibleCard = ({ title, hasTurningArrow = false, onCollapse, children }: Props) => {
  const [isCollapsed, setIsCollapsed] = useState(false);
  const toggle = () => {
    onCollapse?.(!isCollapsed);
    setIsCollapsed(!isCollapsed);
  };
  return (
    <Box
      marginBottom={16}
      borderRadius={12}
      backgroundColor={themeColors.wFSCardContainerBackground}
      {...shadowSmall}
    >
      <TouchArea label={title} flexDirection="row" alignItems="center" padding={16} onPress={toggle}>
        <Text bold size={16} lineHeight={24} flex={1}>
          {title}
        </Text>
        <Box transform={[{ rotate: hasTurningArrow && !isCollapsed ? '180deg' : '0deg' }]}>
          <CaretDownIcon size={16} color={themeColors.text100} />
        </Box>
      </TouchArea>
      <Collapsible
        open={!isCollapsed}
        duration={200}
        content={() => (
          <Box paddingHorizontal={16} paddingBottom={16}>
            {children}
          </Box>
        )}
      />
    </Box>
  );
};
