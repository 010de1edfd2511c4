import type { Icon as PhosphorIcon } from 'phosphor-react-native';
import { themeColors } from '@/core/theme';
import { Box, Center, Text } from '@/libs/ui';

interface GuidingItemProps {
  type: 'allow' | 'ban';
  Icon: PhosphorIcon;
  text: string;
}

const SIZE = 36;

const Stroke = () => (
  <Box
    position="absolute"
    width={SIZE}
    height={2}
    backgroundColor={themeColors.destructive}
    transform={[{ rotate: '-45deg' }]}
  />
);

export const GuidingItem = ({ type, Icon, text }: GuidingItemProps) => {
  const colour = type === 'allow' ? themeColors.positive100 : themeColors.destructive;
  return (
    <Box flexDirection="row" alignItems="center" gap={12}>
      <Center width={SIZE} height={SIZE} borderRadius={SIZE / 2} borderWidth={2} borderColor={colour}>
        <Icon size={20} color={themeColors.text100} />
        {type === 'ban' ? <Stroke /> : null}
      </Center>
      <Text flex={1}>{text}</Text>
    </Box>
  );
};
