import { useEffect, useState } from 'react';
import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import { GIFT_BANNER_HIDE, loadStorage, saveStorage } from '@/core/config';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import {
  Box,
  CloseButton,
  getHeight,
  Image,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  type BoxProps,
} from '@/libs/ui';

const ID = 'gift_home_screen';
const PICTURE = fromCDN('static/mavelo-apps-v2/gift/gift_home_banner.png');

interface GiftBannerHomeProps extends BoxProps {
  imageStyle?: StyleProp<ImageStyle>;
}

/** Explains gifts on a page of the web, until the customer closes it. */
export const GiftBannerHome = ({ imageStyle, ...box }: GiftBannerHomeProps) => {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    void loadStorage(GIFT_BANNER_HIDE).then((hidden) => setIsShown(!hidden));
  }, []);
  const close = () => {
    setIsShown(false);
    void saveStorage(GIFT_BANNER_HIDE, 'true');
  };
  if (!isShown) return null;
  return (
    <Box
      minHeight={getHeight(17)}
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      padding={16}
      justifyContent="center"
      alignItems="flex-start"
      borderRadius={16}
      overflow="hidden"
      {...box}
    >
      <Image
        source={{ uri: PICTURE }}
        resizeMode="cover"
        style={[StyleSheet.absoluteFill, { width: '100%', height: '100%' }, imageStyle]}
      />
      <Text
        bold
        size={18}
        lineHeight={24}
        marginBottom={12}
        color={themeColors.white}
        style={{ maxWidth: '62%' }}
      >
        {t('gifting_home.banner_title')}
      </Text>
      <TouchArea
        testID={`${ID}.banner.touch_area`}
        label={t('gifting_home.find_out_gifting')}
        paddingHorizontal={16}
        paddingVertical={6}
        borderRadius={16}
        backgroundColor={themeColors.background700}
        onPress={() =>
          navigate('WebViewScreen', {
            url: t('gift_banner_home.web_url'),
            title: t('gifting_home.find_out_gifting'),
          })
        }
      >
        <Text semiBold size={12} lineHeight={18} color={themeColors.primary100}>
          {t('gifting_home.find_out_gifting')}
        </Text>
      </TouchArea>
      <CloseButton
        position="absolute"
        top={12}
        right={12}
        color={themeColors.white}
        testID={`${ID}.close_banner.touch_area`}
        onPress={close}
      />
    </Box>
  );
};
