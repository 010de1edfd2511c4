import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { WarningIcon } from 'phosphor-react-native/src/icons/Warning';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WLink,
  WSubmitButton,
  WTextInput,
} from '@/libs/ui';
import { usePhoneDone } from '../../logic/usePhoneDone';

const ID = 'update_phone_screen';

/** The customer's phone number, and what is left to do about it. */
export const UpdatePhoneScreen = () => {
  const { t } = useTranslation();
  const endForHome = usePhoneDone();
  const phone = useAppSelector((state) => state.user?.phone) ?? '';
  const isVerified = useAppSelector((state) => Boolean(state.user?.phone && state.user.verified_phone));
  const mustVerify = Boolean(phone) && !isVerified;
  const StateIcon = isVerified ? CheckCircleIcon : WarningIcon;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('common.phone')}
        onBack={() => endForHome() || navigate('UserProfileScreen')}
        right={
          isVerified ? null : (
            <WLink
              label={t('update_info.change')}
              accessibilityLabel="update_phone"
              onPress={() => navigate('UpdatePhoneInputScreen', {})}
            />
          )
        }
        testIDScreen={ID}
      />
      <Box flex={1} padding={SCREEN_PADDING_HORIZONTAL} gap={16}>
        <WTextInput
          label={t('common.phone')}
          value={phone}
          editable={false}
          accessibilityLabel="phone"
          right={
            phone ? (
              <StateIcon
                size={20}
                weight="fill"
                color={isVerified ? themeColors.interestColor : themeColors.warning}
              />
            ) : null
          }
          testIDScreen={ID}
        />
        <Box padding={16} borderRadius={12} backgroundColor={themeColors.surfacePrimary}>
          <Text color={themeColors.text70}>
            {t(mustVerify ? 'update_info.notice_phone_not_verify' : 'update_info.notice')}
          </Text>
        </Box>
      </Box>
      {mustVerify ? (
        <WSubmitButton
          label={t('update_info.verify_by_otp')}
          accessibilityLabel="verify_phone"
          onPress={() => navigate('UpdateInfoInputOTPScreen', { type: 'verify_phone', input: phone })}
          testIDScreen={ID}
        />
      ) : null}
    </Box>
  );
};
