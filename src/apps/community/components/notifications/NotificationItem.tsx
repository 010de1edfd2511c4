import { BellIcon } from 'phosphor-react-native/src/icons/Bell';
import { useIsPremium } from '@/core/state';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  HStack,
  Image,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  type BoxProps,
} from '@/libs/ui';

export interface NotificationItemProps extends BoxProps {
  id: string;
  /** A bell before the texts, or the message's own icon. */
  variant?: 'notification' | 'app-inbox';
  icon?: string;
  coverImage?: string;
  heading?: string;
  content?: string;
  /** Ready-made: "5 phút trước". */
  createdAt?: string;
  read?: boolean;
  onPress?: () => void;
  testIDScreen: string;
}

const BADGE = 40;

const Bell = ({ testID }: { testID: string }) => (
  <Center
    width={BADGE}
    height={BADGE}
    borderRadius={BADGE / 2}
    borderWidth={1}
    marginRight={12}
    borderColor={themeColors.bellBorderColor}
    backgroundColor={themeColors.bellBackgroundColor}
  >
    <BellIcon size={20} color={themeColors.bellColor} testID={testID} />
  </Center>
);

export const NotificationItem = ({
  id,
  variant = 'notification',
  icon,
  coverImage,
  heading,
  content,
  createdAt,
  read = false,
  onPress,
  testIDScreen,
  ...row
}: NotificationItemProps) => {
  const isPremium = useIsPremium();
  const testID = (part: string, kind: string) => `${testIDScreen}.notification${part}_${id}.${kind}`;
  return (
    <TouchArea
      accessibilityLabel={`notification${id}`}
      testID={testID('', 'touch_area')}
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      borderRadius={16}
      overflow="hidden"
      backgroundColor={read ? themeColors.containerBackgroundRead : themeColors.containerBackgroundUnRead}
      borderWidth={isPremium ? 1 : 0}
      borderColor={themeColors.breakLine}
      onPress={onPress}
    >
      {coverImage ? (
        <Image
          source={{ uri: coverImage }}
          width="100%"
          height={100}
          testID={testID('_cover_image', 'image')}
        />
      ) : null}
      <HStack alignItems="flex-start" padding={16} {...row}>
        {variant === 'notification' ? <Bell testID={testID('_icon_bell', 'icon')} /> : null}
        {variant === 'app-inbox' && icon ? (
          <Box marginRight={12}>
            <Image source={{ uri: icon }} width={24} height={24} testID={testID('_icon', 'image')} />
          </Box>
        ) : null}
        <Box flex={1}>
          <Text bold testID={testID('_heading', 'text')}>
            {heading}
          </Text>
          <Text marginTop={2} color={themeColors.text80} testID={testID('_content', 'text')}>
            {content}
          </Text>
          <Text
            size={12}
            lineHeight={18}
            marginTop={4}
            color={themeColors.text60}
            testID={testID('_created_at', 'text')}
          >
            {createdAt}
          </Text>
        </Box>
        {read ? null : (
          <Box
            width={8}
            height={8}
            marginTop={6}
            marginLeft={8}
            borderRadius={4}
            backgroundColor={themeColors.destructive}
          />
        )}
      </HStack>
    </TouchArea>
  );
};
