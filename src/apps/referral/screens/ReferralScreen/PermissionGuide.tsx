import type { Ref } from 'react';
import { Platform } from 'react-native';
import { useTranslation } from '@/core/texts';
import { Button, SCREEN_PADDING_HORIZONTAL, type BottomSheetRef } from '@/libs/ui';
import { permissions } from '@/platform/permissions';
import { SlidesSheet, type Slide } from '../../components/SlidesSheet';

const PICTURES = 'static/mavelo-apps-v2/referral';

interface GuideProps {
  ref: Ref<BottomSheetRef>;
  onClose: () => void;
}

interface LayoutProps extends GuideProps {
  title: string;
  slides: Slide[];
  closeLabel: string;
}

const Guide = (layout: LayoutProps) => {
  const { t } = useTranslation();
  return (
    <SlidesSheet {...layout}>
      <Button
        marginTop={24}
        marginHorizontal={SCREEN_PADDING_HORIZONTAL}
        label={t('referral_screen.contact.allow_permission.allow_ios.cta')}
        accessibilityLabel="referral-allow-contact-book-access.open-setting"
        testIDScreen="referral_screen"
        onPress={() => void permissions.openSettings()}
      />
    </SlidesSheet>
  );
};

const AndroidGuide = (props: GuideProps) => {
  const { t } = useTranslation();
  const slides = ([1, 2, 3] as const).map((step) => ({
    picture: `${PICTURES}/android-guide-${step}.png`,
    title: t(`referral_screen.contact.allow_permission.allow_android.step_${step}.title`),
    description: t(`referral_screen.contact.allow_permission.allow_android.step_${step}.description`),
  }));
  return (
    <Guide
      {...props}
      title={t('referral_screen.contact.allow_permission.allow_android.header')}
      slides={slides}
      closeLabel="close-android-allow-contact-book-permission"
    />
  );
};

const IOSGuide = (props: GuideProps) => {
  const { t } = useTranslation();
  const slide = {
    picture: `${PICTURES}/iOS-guide.png`,
    title: t('referral_screen.contact.allow_permission.allow_ios.title'),
    description: t('referral_screen.contact.allow_permission.allow_ios.description'),
  };
  return (
    <Guide
      {...props}
      title={t('referral_screen.contact.allow_permission.allow_ios.header')}
      slides={[slide]}
      closeLabel="close-ios-allow-contact-book-permission"
    />
  );
};

/** How to allow the phone book in the phone's settings. */
export const PermissionGuide = Platform.OS === 'ios' ? IOSGuide : AndroidGuide;
