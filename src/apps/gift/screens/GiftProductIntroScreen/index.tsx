import { LinearGradient } from 'expo-linear-gradient';
import { DoubleHeart } from '@/assets/icons/DoubleHeart';
import { Family } from '@/assets/icons/Family';
import { FriendShip } from '@/assets/icons/FriendShip';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { SUPPORT_URL } from '@/core/constants';
import { goBack, navigate } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { setPickedPhone } from '@/core/state/slices/gift';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  CloseCircle,
  Box,
  getWidth,
  Image,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WLink,
  WSubmitButton,
} from '@/libs/ui';
import { beginGift } from '../../logic/beginGift';
import type { GiftProductConfig } from '../../logic/productSwitch';
import { GuideStep } from './GuideStep';

const ID = 'gift_product_intro_screen';
const TERMS = `${SUPPORT_URL}/dau-tu/dieu-khoan-su-dung-tang-qua/`;
const COVER_HEIGHT = (getWidth(100) * 7) / 8;

const Cover = () => {
  const { t } = useTranslation();
  const { data } = useSubscriberDocument<GiftProductConfig>(DocumentPath.config_gift_product);
  return (
    <Box height={COVER_HEIGHT} justifyContent="flex-end">
      {data.intro_cover ? (
        <Box position="absolute" top={0}>
          <Image
            source={{ uri: data.intro_cover }}
            width={getWidth(100)}
            height={COVER_HEIGHT}
            resizeMode="cover"
          />
        </Box>
      ) : null}
      <LinearGradient
        colors={['transparent', '#1A1A1A99']}
        style={{ paddingTop: 60, paddingBottom: 20, paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
      >
        <Text semiBold size={16} lineHeight={24} color="#FFFFFFB3">
          {t('gift_product_intro.description')}
        </Text>
        <Text bold size={20} lineHeight={28} color={themeColors.white}>
          {t('gift_product_intro.title')}
        </Text>
      </LinearGradient>
    </Box>
  );
};

/** What a gift of savings is, before the first one is made. */
export const GiftProductIntroScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const begin = () => {
    dispatch(setPickedPhone({ name: '', phone: '' }));
    beginGift();
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        isOver
        transparent
        left={null}
        right={<CloseCircle isLight onPress={goBack} testIDScreen={ID} />}
        testIDScreen={ID}
      />
      <ScrollView showsVerticalScrollIndicator={false}>
        <Cover />
        <Box padding={SCREEN_PADDING_HORIZONTAL} gap={20}>
          <Text bold size={18} lineHeight={26}>
            {t('gift_product_intro.slogan')}
          </Text>
          <GuideStep
            title={t('gift_product_intro.step_1_title')}
            description="gift_product_intro.step_1_description"
            icon={<DoubleHeart width={28} height={28} />}
          />
          <GuideStep
            title={t('gift_product_intro.step_2_title')}
            description="gift_product_intro.step_2_description"
            icon={<Family width={26} height={24} />}
          />
          <GuideStep
            title={t('gift_product_intro.step_3_title')}
            description="gift_product_intro.step_3_description"
            icon={<FriendShip width={26} height={24} />}
          />
          <WLink
            alignSelf="center"
            label={t('gift_product_intro.term')}
            testID={`${ID}.term.touch_area`}
            onPress={() => navigate('WebViewScreen', { url: TERMS, title: t('gift_product_intro.term') })}
          />
        </Box>
      </ScrollView>
      <WSubmitButton
        separateLine
        label={t('common.continue')}
        accessibilityLabel="continue"
        testIDScreen={ID}
        onPress={begin}
      />
    </Box>
  );
};
