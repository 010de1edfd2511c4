import { GlobeIcon } from 'phosphor-react-native/src/icons/Globe';
import { ThumbsUpIcon } from 'phosphor-react-native/src/icons/ThumbsUp';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FBIcon } from '@/assets/icons/FBIcon';
import { SquareMaveloLogo } from '@/assets/images/SquareMaveloLogo';
import { ABOUT_MAVELO_URL, ANDROID_APP_URL, IOS_APP_URL, MAVELO_WEBPAGE_URL } from '@/core/constants';
import { navigate } from '@/core/navigation';
import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { openFacebook } from '@/core/utils';
import {
  Box,
  Button,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TouchArea,
} from '@/libs/ui';
import { device } from '@/platform/device';
import { openUrl } from '@/platform/open-url';
import { Contacts } from './Contacts';

const ID = 'about_app_screen';
const Identity = () => {
  const { t } = useTranslation();
  const { appVersion, buildNumber, model, osVersion } = device;
  const lines = [
    [`${t('about_app.version')} ${appVersion}.${buildNumber}`, `(Build ${buildNumber})`],
    [`${t('about_app.device')} ${model}`, `(${t('about_app.os_ver')} ${osVersion})`],
  ];
  return (
    <Box alignItems="center" gap={4}>
      <SquareMaveloLogo width={72} height={72} />
      <Text bold size={18} lineHeight={26} marginTop={12}>
        {t('about_app.app_name')}
      </Text>
      {lines.map(([text, detail]) => (
        <Text key={text} textAlign="center">
          {text} <Text color={themeColors.text60}>{detail}</Text>
        </Text>
      ))}
    </Box>
  );
};

interface TileProps {
  icon: ReactNode;
  label: string;
  accessibilityLabel: string;
  onPress: () => unknown;
}

const Tile = ({ icon, label, ...touch }: TileProps) => (
  <TouchArea
    flex={1}
    alignItems="center"
    justifyContent="center"
    gap={8}
    minHeight={96}
    padding={8}
    borderRadius={16}
    backgroundColor={useIsPremium() ? themeColors.lead100 : themeColors.primary10}
    testID={`${ID}.${touch.accessibilityLabel}.touch_area`}
    {...touch}
  >
    {icon}
    <Text semiBold size={12} lineHeight={18} textAlign="center">
      {label}
    </Text>
  </TouchArea>
);

/** Which app this is, and the ways to its makers. */
export const AboutAppScreen = () => {
  const { t } = useTranslation();
  const icon = { size: 28, color: themeColors.primary100 };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('about_app.title')} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 20 }}>
        <Identity />
        <Box flexDirection="row" gap={12}>
          <Tile
            icon={<ThumbsUpIcon {...icon} />}
            label={t('about_app.rating_app')}
            accessibilityLabel="rating_app"
            onPress={() => openUrl(Platform.OS === 'ios' ? IOS_APP_URL : ANDROID_APP_URL)}
          />
          <Tile
            icon={<GlobeIcon {...icon} />}
            label={t('about_app.official_web')}
            accessibilityLabel="official_web"
            onPress={() => navigate('WebViewScreen', { url: MAVELO_WEBPAGE_URL, title: 'Mavelo' })}
          />
          <Tile
            icon={<FBIcon width={28} height={28} />}
            label={t('about_app.fanpage')}
            accessibilityLabel="fanpage"
            onPress={openFacebook}
          />
        </Box>
        <Button
          variation="secondary"
          label={t('about_app.about_mavelo')}
          accessibilityLabel="go_to_mavelo_info"
          onPress={() =>
            navigate('WebViewScreen', { url: ABOUT_MAVELO_URL, title: t('about_app.about_mavelo') })
          }
          testIDScreen={ID}
        />
        <Box>
          <Text bold size={16} lineHeight={24}>
            {t('about_app.contact')}
          </Text>
          <Contacts testIDScreen={ID} />
        </Box>
      </ScrollView>
    </Box>
  );
};
