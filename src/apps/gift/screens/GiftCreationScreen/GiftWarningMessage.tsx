import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { SparkleIcon } from 'phosphor-react-native/src/icons/Sparkle';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text } from '@/libs/ui';

interface GiftWarningMessageProps {
  /** The number belongs to a customer. */
  phoneUsed?: boolean;
  /** The number is the sender's own. */
  isOwner?: boolean;
  style?: StyleProp<ViewStyle>;
  testIDScreen: string;
}

const wordsFor = ({ isOwner, phoneUsed }: Pick<GiftWarningMessageProps, 'isOwner' | 'phoneUsed'>) => {
  if (isOwner) return ['gift_waning.this_is_your_phone_number', 'gift_waning.owner_phone_message'] as const;
  return phoneUsed
    ? (['gift_waning.mavelo_user', 'gift_waning.mavelo_user_message'] as const)
    : (['gift_waning.non_mavelo_user', 'gift_waning.non_mavelo_user_message'] as const);
};

/** What the receiver's number means for the gift. */
export const GiftWarningMessage = (props: GiftWarningMessageProps) => {
  const { phoneUsed = false, isOwner = false, style, testIDScreen } = props;
  const { t } = useTranslation();
  const [title, body] = wordsFor({ phoneUsed, isOwner });
  const color = isOwner ? themeColors.warning100 : themeColors.primary100;
  const Icon = isOwner ? InfoIcon : SparkleIcon;
  return (
    <Box
      padding={12}
      borderRadius={12}
      backgroundColor={isOwner ? themeColors.warning10 : themeColors.primary10}
      style={style}
      testID={`${testIDScreen}.notice.box`}
    >
      <Box flexDirection="row" alignItems="center" gap={8}>
        <Icon size={18} weight="fill" color={color} />
        <Text flex={1} bold color={color}>
          {t(title)}
        </Text>
      </Box>
      <Text marginTop={4} size={12} lineHeight={18}>
        {t(body)}
      </Text>
    </Box>
  );
};
