import type { Icon } from 'phosphor-react-native';
import { ArrowUpIcon } from 'phosphor-react-native/src/icons/ArrowUp';
import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';
import { inUnits } from '@/core/funds';
import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, type BoxProps } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { TouchArea, type TouchAreaProps } from '../atoms/TouchArea';
import { Center } from '../molecules/Center';
import { HStack } from '../molecules/HStack';
import { WPlaceholder } from '../wealth/info/WPlaceholder';

interface HeaderBoxProps extends BoxProps {
  label: string;
  value: string;
  valueColor?: string;
}

/** A figure on the dark header. */
const HeaderBox = ({ label, value, valueColor = themeColors.white, ...box }: HeaderBoxProps) => (
  <Box
    alignItems="center"
    justifyContent="center"
    padding={12}
    borderRadius={12}
    borderWidth={1}
    borderColor="rgba(255, 255, 255, 0.3)"
    backgroundColor="rgba(255, 255, 255, 0.12)"
    {...box}
  >
    <Text size={12} lineHeight={18} textAlign="center" color={themeColors.white}>
      {label}
    </Text>
    <Text bold size={18} lineHeight={26} numberOfLines={1} adjustsFontSizeToFit color={valueColor}>
      {value}
    </Text>
  </Box>
);

interface SideButtonProps extends Omit<TouchAreaProps, 'children'> {
  icon: Icon;
  text: string;
}

/** What can be done with a holding. One that is disabled keeps its place, unseen. */
const SideButton = ({ icon: Icon, text, disabled, ...area }: SideButtonProps) => (
  <TouchArea label={text} alignItems="center" disabled={disabled} opacity={disabled ? 0 : 1} {...area}>
    <Center width={44} height={44} borderRadius={22} backgroundColor="rgba(255, 255, 255, 0.2)">
      <Icon size={22} color={themeColors.white} />
    </Center>
    <Text bold size={12} lineHeight={18} marginTop={4} color={themeColors.white}>
      {text}
    </Text>
  </TouchArea>
);

export interface MFHoldingHeaderProps {
  name?: string | null;
  /** In dong. */
  value?: number | null;
  profit?: number | null;
  units?: number | null;
  buy: () => void;
  sell: () => void;
  canSell: boolean;
}

/** What a holding of a fund is worth, and the ways to more and to less of it. */
export const MFHoldingHeader = ({ name, value, profit, units, buy, sell, canSell }: MFHoldingHeaderProps) => {
  const { t } = useTranslation();
  const background = useIsPremium() ? themeColors.surfacePrimary : colorSet.opulentBlue100;
  const profitColor = (profit ?? 0) < 0 ? colorSet.destructive30Hard : undefined;
  return (
    <Box padding={16} borderRadius={16} gap={12} backgroundColor={background}>
      <Text textAlign="center" color={themeColors.white}>
        {name}
      </Text>
      <HStack gap={8}>
        <SideButton icon={ArrowUpIcon} text={t('mf_holding.sell')} disabled={!canSell} onPress={sell} />
        <HeaderBox flex={1} label={t('mf_holding.value')} value={inDong(value)} />
        <SideButton icon={PlusIcon} text={t('mf_holding.buy')} onPress={buy} />
      </HStack>
      <Box flexDirection="row" gap={8}>
        <HeaderBox
          flex={1}
          label={t('mf_holding.profit')}
          value={inDong(profit, 'always')}
          valueColor={profitColor}
        />
        <HeaderBox flex={1} label={t('mf_holding.units')} value={inUnits(units)} />
      </Box>
    </Box>
  );
};

/** A holding while it loads: its header, and the orders below. */
export const MFHoldingPlaceholder = () => (
  <Box gap={24}>
    <WPlaceholder height={216} radius={16} />
    <WPlaceholder width="45%" height={24} />
    <WPlaceholder height={64} radius={12} />
    <WPlaceholder height={64} radius={12} />
  </Box>
);
