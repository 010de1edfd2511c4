import { ShareNetworkIcon } from 'phosphor-react-native/src/icons/ShareNetwork';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Burst } from '@/assets/animations/Burst';
import { SuccessAnimation } from '@/assets/animations/SuccessAnimation';
import { useStillness } from '@/core/hooks';
import { navigate, replaceSteps, useRouteParams, type RouteName } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fullNameOf } from '@/core/utils';
import {
  Box,
  CircleButton,
  MessageText,
  RichText,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WPlaceholder,
  WSubmitButton,
} from '@/libs/ui';
import { useSharedGroup } from '../../api/groups';
import { GSCover } from '../../components/GSCover';

const ID = 'gs_create_group_success_screen';

const STEPS: readonly RouteName[] = [
  'GSLandingPageScreen',
  'GSGroupFriendsSelectionScreen',
  'GSCreateGroupSuccessScreen',
  'GSAccessPhoneBookGuideScreen',
  'GSCreateGroupScreen',
  'GSInviteFriendToGroupScreen',
];

const BURSTS = [
  { left: '-6%', top: '2%' },
  { left: '52%', top: '8%' },
  { left: '2%', top: '36%' },
  { left: '54%', top: '48%' },
  { left: '4%', top: '68%' },
] as const;

/** Small stars fly all over the screen, again and again; presses go through them. */
const Celebration = () =>
  useStillness() ? null : (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, { overflow: 'hidden' }]}>
      {BURSTS.map((place) => (
        <Box key={place.top} position="absolute" {...place}>
          <Burst size={200} loop />
        </Box>
      ))}
    </View>
  );

/** A new group is there. */
export const GSCreateGroupSuccessScreen = () => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { groupPid = '' } = useRouteParams('GSCreateGroupSuccessScreen');
  const user = useAppSelector((state) => state.user);
  const { data: group, state } = useSharedGroup(groupPid);
  const discovery = () => {
    replaceSteps([...STEPS, 'GSHomeScreen'], 'GSHomeScreen');
    navigate('GSDetailScreen', { groupPid });
  };
  return (
    <Box flex={1} paddingTop={top + 24} backgroundColor={themeColors.background700}>
      <Box flex={1} justifyContent="center" paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <Box alignItems="center" marginBottom={16}>
          <SuccessAnimation size={120} />
        </Box>
        <Box borderRadius={16} overflow="hidden" backgroundColor={themeColors.surfacePrimary}>
          <GSCover image={group?.image} />
          <Box position="absolute" top={12} right={12}>
            <CircleButton
              size={40}
              label="share"
              spokenLabel={t('gs_sharing_social_network.share')}
              backgroundColor={themeColors.surfacePrimary}
              testID={`${ID}.share.touch_area`}
              onPress={() => navigate('GSSharingSocialNetwork', { groupPid })}
            >
              <ShareNetworkIcon size={20} color={themeColors.primary100} />
            </CircleButton>
          </Box>
          <Box padding={16}>
            {state === 'loading' ? (
              <WPlaceholder width="70%" height={26} />
            ) : (
              <Text bold size={18} lineHeight={26}>
                {group?.name}
              </Text>
            )}
            <RichText
              text="create_group.created_by"
              values={{ name: fullNameOf(user) }}
              color={themeColors.text70}
            />
          </Box>
        </Box>
        <MessageText marginTop={24} textAlign="center" color={themeColors.text80}>
          {t('create_group.create_group_success_description')}
        </MessageText>
      </Box>
      <WSubmitButton
        label={t('create_group.discovery')}
        accessibilityLabel="discovery"
        testIDScreen={ID}
        onPress={discovery}
      />
      <Celebration />
    </Box>
  );
};
