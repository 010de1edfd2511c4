import { navigate, returnTo } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { ContactOverview } from '../../components/ContactOverview';

export const UpdateEmailScreen = () => {
  const { t } = useTranslation();
  const email = useAppSelector(({ user }) => user?.email) ?? '';
  const isVerified = useAppSelector(({ user }) => !!user?.email && !!user.verified_email);
  return (
    <ContactOverview
      title="Email"
      value={email}
      isVerified={isVerified}
      unverifiedNotice={t('update_info.notice_email_not_verify')}
      field="email"
      onBack={() => returnTo('UserProfileScreen')}
      change={{
        accessibilityLabel: 'update-email',
        onPress: () => navigate('UpdateEmailInputScreen'),
      }}
      verify={{
        accessibilityLabel: 'verify_email',
        onPress: () => navigate('UpdateInfoInputOTPScreen', { type: 'verify_email', input: email }),
      }}
      testIDScreen="update_email_screen"
    />
  );
};
