import { useEffect } from 'react';
import { FSProductIcon } from '@/assets/icons/FSProductIcon';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { goBack } from '@/core/navigation';
import { saveAppSetting, useAppDispatch } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import {
  Box,
  NavigationBar,
  RemoteDrawing,
  RichText,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WSubmitButton,
} from '@/libs/ui';
import { BUILT_IN_NEWS, type News } from './news';

const ID = 'saving_onboarding_screen';

/** What the document tells, in the order in which it arrives; the built-in list while there is none. */
const useNews = () => {
  const { data } = useQueryDocument<Record<string, News>>(DocumentPath.saving_onboarding);
  return Array.isArray(data) ? BUILT_IN_NEWS : Object.values(data).filter((news) => news !== undefined);
};

const Icon = ({ icon: Drawing }: Pick<News, 'icon'>) => {
  if (typeof Drawing === 'string') return <RemoteDrawing url={fromCDN(Drawing)} size={22} />;
  return Drawing ? <Drawing size={22} color={themeColors.primary100} /> : null;
};

const NewsRow = ({ icon, title, content }: News) => {
  const { tx } = useTranslation();
  return (
    <Box flexDirection="row" marginTop={24}>
      <Box
        width={40}
        height={40}
        borderRadius={8}
        alignItems="center"
        justifyContent="center"
        backgroundColor={themeColors.primary10}
      >
        <Icon icon={icon} />
      </Box>
      <Box flex={1} marginLeft={12}>
        <Text bold>{tx(title)}</Text>
        <RichText text={content} marginTop={4} color={themeColors.text70} />
      </Box>
    </Box>
  );
};

/** Tells once what is new in savings. */
export const SavingsOnboardingScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const news = useNews();

  useEffect(
    () => () => {
      dispatch(saveAppSetting({ isSeenSAOnboarding: true }));
    },
    [dispatch],
  );

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('sa_onboarding.title')} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        <Box alignItems="center" marginTop={8}>
          <FSProductIcon width={48} height={48} />
          <Text bold size={20} lineHeight={28} marginTop={12} textAlign="center">
            {t('sa_onboarding.what_new')}
          </Text>
          <Text marginTop={4} textAlign="center" color={themeColors.text70}>
            {t('sa_onboarding.description')}
          </Text>
        </Box>
        {news.map((one) => (
          <NewsRow key={`onboarding_${one.title}`} {...one} />
        ))}
      </ScrollView>
      <WSubmitButton
        label={t('sa_onboarding.find_out_now')}
        accessibilityLabel="find_out_now"
        testIDScreen={ID}
        onPress={goBack}
      />
    </Box>
  );
};
