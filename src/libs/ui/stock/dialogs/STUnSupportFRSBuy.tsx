import { WarningIcon } from 'phosphor-react-native/src/icons/Warning';
import { useState, type ReactNode } from 'react';
import { SquareMaveloLogo } from '@/assets/images/SquareMaveloLogo';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { BoxProps } from '../../atoms/Box';
import { HStack } from '../../molecules/HStack';
import { STBottomMenuItem } from '../STBottomMenuItem';
import { STText } from '../STText';
import { STStopSupportAlert } from './STStopSupportAlert';

export interface STUnSupportFRSBuyProps extends Omit<BoxProps, 'children'> {
  /** Texts' keys. */
  title?: string;
  description?: string;
  icon?: ReactNode;
}

/** The own account in a menu whose action it no longer takes, and why. Other properties shape its tag. */
export const STUnSupportFRSBuy = ({
  title = 'stock.stock_order_menu.mavelo_account',
  description = 'stock.unsuport_tag.stop_supporting',
  icon = <SquareMaveloLogo width={36} height={36} />,
  ...tag
}: STUnSupportFRSBuyProps) => {
  const { tx } = useTranslation();
  const [isExplained, setIsExplained] = useState(false);
  return (
    <>
      <STBottomMenuItem
        icon={icon}
        title={tx(title)}
        onPress={() => setIsExplained(true)}
        renderDescription={() => (
          <HStack
            alignSelf="flex-start"
            gap={4}
            marginTop={4}
            paddingHorizontal={8}
            paddingVertical={2}
            borderRadius={12}
            backgroundColor={themeColors.warning10}
            {...tag}
          >
            <WarningIcon size={16} color={themeColors.warning} />
            <STText size={12} lineHeight={16} color={themeColors.warning}>
              {tx(description)}
            </STText>
          </HStack>
        )}
      />
      <STStopSupportAlert visible={isExplained} onClose={() => setIsExplained(false)} />
    </>
  );
};
