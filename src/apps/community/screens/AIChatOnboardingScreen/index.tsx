import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { LinkIcon } from 'phosphor-react-native/src/icons/Link';
import { useEffect } from 'react';
import { ChatColors } from '@/assets/icons/ChatColors';
import { HandLensColors } from '@/assets/icons/HandLensColors';
import { MoneyColors } from '@/assets/icons/MoneyColors';
import { NewsColors } from '@/assets/icons/NewsColors';
import { Sparking } from '@/assets/icons/Sparking';
import { ZaloLogoColors } from '@/assets/icons/ZaloLogoColors';
import { AIChatCollectionPath, DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { IS_SEEN_AI_INTRODUCTION, saveStorage } from '@/core/config';
import { goBack, navigate } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { setSeenIntro } from '@/core/state/slices/aiChat';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  Dialog,
  GradientText,
  HStack,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TouchArea,
  WSubmitButton,
} from '@/libs/ui';
import { PictureHeader } from '../../components/assistant/PictureHeader';
import { Points } from '../../components/assistant/Points';
import { useTry } from './useTry';

const ID = 'ai_onboarding_screen';
const GUIDE = AIChatCollectionPath.INTRODUCTION_GUIDE_LINK;
const BADGE = 40;

const POINTS = [
  { Icon: HandLensColors, text: 'ai_onboarding_screen.ai_can_do_1' },
  { Icon: NewsColors, text: 'ai_onboarding_screen.ai_can_do_2' },
  { Icon: ChatColors, text: 'ai_onboarding_screen.ai_can_do_3' },
  { Icon: MoneyColors, text: 'ai_onboarding_screen.ai_can_do_4' },
] as const;

const OBSTACLES = {
  night: ['ai_onboarding_screen.error_time_title', 'ai_onboarding_screen.error_time_description'],
  'no account': ['ai_onboarding_screen.no_zalo_title', 'ai_onboarding_screen.no_zalo_description'],
} as const;

const ChatAppCard = () => {
  const { t } = useTranslation();
  const { data } = useSubscriberDocument<{ [GUIDE]: string }>(DocumentPath.configs_ai_chat);
  const title = t('ai_onboarding_screen.guide_to_link');
  const url = data[GUIDE];
  return (
    <Center
      marginTop={BADGE}
      padding={16}
      paddingTop={BADGE / 2 + 12}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
    >
      <Center
        position="absolute"
        top={-BADGE / 2}
        width={BADGE}
        height={BADGE}
        borderRadius={BADGE / 2}
        backgroundColor={themeColors.primary100}
      >
        <LinkIcon size={20} color={themeColors.iconInButton} />
      </Center>
      <ZaloLogoColors width={48} height={48} />
      <Text bold marginTop={12} textAlign="center">
        {t('ai_onboarding_screen.use_zalo_to_chat_with_ai')}
      </Text>
      <Text marginTop={4} textAlign="center" color={themeColors.text70}>
        {t('ai_onboarding_screen.use_zalo_to_chat_with_ai_description')}
      </Text>
      <TouchArea
        flexDirection="row"
        alignItems="center"
        marginTop={12}
        accessibilityLabel="guide_to_link"
        // Its place stays until there is an address.
        disabled={!url}
        opacity={url ? 1 : 0}
        onPress={() => navigate('WebViewScreen', { url: url ?? '', title })}
      >
        <Text semiBold marginRight={4} color={themeColors.primary100}>
          {title}
        </Text>
        <CaretRightIcon size={16} color={themeColors.primary100} />
      </TouchArea>
    </Center>
  );
};

/** Introduces the assistant that lives in the chat app, and leads there. */
export const AIChatOnboardingScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { tryIt, isTrying, obstacle } = useTry();
  useEffect(() => {
    void saveStorage(IS_SEEN_AI_INTRODUCTION, 'true');
    dispatch(setSeenIntro(true));
  }, [dispatch]);
  const [title, description] = OBSTACLES[obstacle ?? 'no account'];
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <PictureHeader picture="ai-banner.png" testIDScreen={ID} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}
      >
        <HStack justifyContent="flex-start" marginBottom={12}>
          <GradientText bold size={20} lineHeight={28}>
            {t('ai_onboarding_screen.what_ai_can_do')}
          </GradientText>
          <Box marginLeft={8}>
            <Sparking />
          </Box>
        </HStack>
        <Points points={POINTS} />
        <ChatAppCard />
      </ScrollView>
      <WSubmitButton
        label={t('ai_onboarding_screen.try_on_zalo')}
        accessibilityLabel="try_on_zalo"
        loading={isTrying}
        onPress={tryIt}
        testIDScreen={ID}
      />
      <Dialog
        isVisible={!!obstacle}
        title={t(title)}
        content={t(description)}
        onClose={goBack}
        closesBeside
        main={{
          label: t('ai_onboarding_screen.back_to_home'),
          accessibilityLabel: 'back_to_home',
          tapId: 'back_to_home',
          onPress: goBack,
        }}
      />
    </Box>
  );
};
