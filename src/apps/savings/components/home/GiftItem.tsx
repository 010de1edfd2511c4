import { InfinityIcon } from 'phosphor-react-native/src/icons/Infinity';
import { themeColors } from '@/core/theme';
import { Box, Caption, Image, Text, TouchArea } from '@/libs/ui';

interface GiftItemProps {
  title: string;
  /** As it is shown. */
  interestRate: string;
  description: string;
  /** The address of a picture. */
  icon?: string;
  onPress: () => void;
}

/** A personal offer in one row. */
export const GiftItem = ({ title, interestRate, description, icon, onPress }: GiftItemProps) => (
  <TouchArea
    label={title}
    flexDirection="row"
    alignItems="center"
    padding={12}
    borderWidth={1}
    borderRadius={12}
    borderColor={themeColors.primary20}
    backgroundColor={themeColors.primary5}
    onPress={onPress}
  >
    {icon ? (
      <Image source={{ uri: icon }} width={26} height={22} resizeMode="contain" useFastImage />
    ) : (
      <InfinityIcon size={24} color={themeColors.primary100} />
    )}
    <Box flex={1} marginHorizontal={12}>
      <Text bold>{title}</Text>
      <Caption>{description}</Caption>
    </Box>
    <Text bold color={themeColors.positiveSecondary}>
      {interestRate}
    </Text>
  </TouchArea>
);
