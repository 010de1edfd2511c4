import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { ContactOverview } from '../../components/ContactOverview';
import { usePhoneDone } from '../../logic/usePhoneDone';

/** A verified number can't be changed from here. */
export const UpdatePhoneScreen = () => {
  const { t } = useTranslation();
  const endForHome = usePhoneDone();
  const phone = useAppSelector(({ user }) => user?.phone) ?? '';
  const isVerified = useAppSelector(({ user }) => !!user?.phone && !!user.verified_phone);
  const change = {
    accessibilityLabel: 'update_phone',
    onPress: () => navigate('UpdatePhoneInputScreen', {}),
  };
  return (
    <ContactOverview
      title={t('common.phone')}
      value={phone}
      isVerified={isVerified}
      unverifiedNotice={t('update_info.notice_phone_not_verify')}
      field="phone"
      onBack={() => endForHome() || navigate('UserProfileScreen')}
      change={isVerified ? undefined : change}
      verify={{
        accessibilityLabel: 'verify_phone',
        onPress: () => navigate('UpdateInfoInputOTPScreen', { type: 'verify_phone', input: phone }),
      }}
      testIDScreen="update_phone_screen"
    />
  );
};
