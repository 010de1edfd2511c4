import type { Icon } from 'phosphor-react-native';
import { themeColors } from '@/core/theme';
import { Center, Text, TouchArea, type TouchAreaProps } from '@/libs/ui';

interface SideButtonProps extends Omit<TouchAreaProps, 'children'> {
  icon: Icon;
  text: string;
}

/** What can be done with a holding. One that is disabled keeps its place, unseen. */
export const SideButton = ({ icon: Icon, text, disabled, ...area }: SideButtonProps) => (
  <TouchArea label={text} alignItems="center" disabled={disabled} opacity={disabled ? 0 : 1} {...area}>
    <Center width={44} height={44} borderRadius={22} backgroundColor="rgba(255, 255, 255, 0.2)">
      <Icon size={22} color={themeColors.white} />
    </Center>
    <Text bold size={12} lineHeight={18} marginTop={4} color={themeColors.white}>
      {text}
    </Text>
  </TouchArea>
);
