import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import Animated from 'react-native-reanimated';
import { RedGiftBox } from '@/assets/icons/RedGiftBox';
import { ReminderIcon } from '@/assets/icons/ReminderIcon';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { SCREEN_PADDING_HORIZONTAL, Text, TouchArea, type TouchAreaProps } from '@/libs/ui';

interface GiftRemindCardProps extends Omit<TouchAreaProps, 'children' | 'onPress'> {
  id: string;
  /** The receiver's. */
  name: string;
  /** What the gift waits for. */
  variant: 'buy' | 'claim';
}

const PICTURES = { buy: ReminderIcon, claim: RedGiftBox };
const NOD = { from: { transform: [{ rotate: '-8deg' }] }, to: { transform: [{ rotate: '8deg' }] } };

/** Reminds of a gift that waits to be paid or to be claimed. */
export const GiftRemindCard = ({ id, name, variant, ...area }: GiftRemindCardProps) => {
  const { t } = useTranslation();
  const Picture = PICTURES[variant];
  return (
    <TouchArea
      testID={`gift_home_screen.remind_${variant}.touch_area`}
      accessibilityLabel={`remind_${variant}`}
      flexDirection="row"
      alignItems="center"
      gap={12}
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      marginBottom={12}
      padding={12}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
      {...area}
      onPress={() => navigate('GiftStatusTrackingScreen', { id })}
    >
      <Animated.View
        style={{
          animationName: NOD,
          animationDuration: 700,
          animationIterationCount: 'infinite',
          animationDirection: 'alternate',
          animationTimingFunction: 'ease-in-out',
        }}
      >
        <Picture width={40} height={40} />
      </Animated.View>
      <Text flex={1} semiBold numberOfLines={2}>
        {t(`gift_remind_card.${variant}`, { receiverName: name })}
      </Text>
      <CaretRightIcon size={16} color={themeColors.text60} />
    </TouchArea>
  );
};
