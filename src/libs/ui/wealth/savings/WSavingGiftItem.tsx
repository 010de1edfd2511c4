import { CalendarBlankIcon } from 'phosphor-react-native/src/icons/CalendarBlank';
import { themeColors } from '@/core/theme';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';

export interface WSavingGiftItemProps {
  title: string;
  /** As it is shown. */
  interestRate: string;
  onPress?: () => void;
}

/** An offer in one line. */
export const WSavingGiftItem = ({ title, interestRate, onPress }: WSavingGiftItemProps) => (
  <TouchArea label={title} flexDirection="row" alignItems="center" paddingVertical={12} onPress={onPress}>
    <CalendarBlankIcon size={20} color={themeColors.primary100} />
    <Text flex={1} marginLeft={12} marginRight={12}>
      {title}
    </Text>
    <Text bold color={themeColors.positiveSecondary}>
      {interestRate}
    </Text>
  </TouchArea>
);
