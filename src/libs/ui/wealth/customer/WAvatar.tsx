import { CameraIcon } from 'phosphor-react-native/src/icons/Camera';
import { StyleSheet } from 'react-native';
import { DefaultAvatarIcon } from '@/assets/icons/DefaultAvatarIcon';
import { HomeAvatarPremiumIcon } from '@/assets/icons/HomeAvatarPremiumIcon';
import { SVipPremiumIcon } from '@/assets/icons/SVipPremiumIcon';
import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { getResizedLink } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { LinearGradientBorder } from '../../atoms/LinearGradientBorder';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { Center } from '../../molecules/Center';
import { useNewAvatar } from './useNewAvatar';

const SIZE = 72;
const RESIZED_WIDTH = 150;

export interface WAvatarProps {
  avatar?: string | null;
  /** Told of the new picture's address. */
  onUpdate?: (avatar: string) => void;
  testIDScreen?: string;
}

/** The server draws the picture of customers who have chosen none. */
const isDrawn = (address: string) => address.endsWith('svg');

const Picture = ({ avatar }: { avatar: string }) => {
  const isPremium = useIsPremium();
  const address = getResizedLink(avatar, RESIZED_WIDTH);
  const Default = isPremium ? HomeAvatarPremiumIcon : DefaultAvatarIcon;
  if (isDrawn(address)) return <Default width="100%" height="100%" />;
  return address ? <Image source={{ uri: address }} width="100%" height="100%" resizeMode="cover" /> : null;
};

const EditStrip = () => {
  const { t } = useTranslation();
  return (
    <Box position="absolute" bottom={0} left={0} right={0} backgroundColor={themeColors.black5}>
      <Text size={10} lineHeight={16} textAlign="center" color={themeColors.white}>
        {t('side_menu.edit')}
      </Text>
    </Box>
  );
};

const Progress = ({ percentage }: { percentage: number }) => (
  <Center style={StyleSheet.absoluteFill} backgroundColor={themeColors.black5}>
    <Text bold color={themeColors.white}>{`${percentage}%`}</Text>
  </Center>
);

const CameraBadge = () => (
  <Center
    position="absolute"
    right={0}
    bottom={0}
    width={24}
    height={24}
    borderRadius={12}
    backgroundColor={themeColors.primary100}
  >
    <CameraIcon size={14} weight="fill" color={themeColors.iconInButton} />
  </Center>
);

/** The customer's picture; a press replaces it. */
export const WAvatar = ({ avatar, onUpdate, testIDScreen = '' }: WAvatarProps) => {
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  const { progress, replace } = useNewAvatar(onUpdate);
  const address = avatar ?? '';
  const circle = (
    <Box
      width={SIZE}
      height={SIZE}
      borderRadius={SIZE / 2}
      borderWidth={1}
      borderColor={themeColors.primary30}
      overflow="hidden"
    >
      <Picture avatar={address} />
      {isPremium ? null : <EditStrip />}
      {progress === undefined ? null : <Progress percentage={progress} />}
    </Box>
  );
  return (
    <TouchArea
      testID={`${testIDScreen}.avatar.touch_area`}
      label="avatar"
      spokenLabel={t('side_menu.edit_avatar')}
      alignSelf="flex-start"
      onPress={replace}
    >
      {isPremium ? <LinearGradientBorder borderWidth={2}>{circle}</LinearGradientBorder> : circle}
      {isDrawn(address) ? null : <CameraBadge />}
      {isPremium ? (
        <Box position="absolute" right={-4} bottom={-4}>
          <SVipPremiumIcon width={28} height={28} />
        </Box>
      ) : null}
    </TouchArea>
  );
};
