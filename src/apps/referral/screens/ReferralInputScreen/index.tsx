import { FriendShip } from '@/assets/icons/FriendShip';
import { useBackHandler } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  CloseButton,
  Box,
  Button,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WLink,
  WFooter,
} from '@/libs/ui';
import { useLeaveQuestion } from '../../logic/useLeaveQuestion';

const ID = 'referral_input_screen';

/** Asks, right after a sign-up, whether somebody invited the customer. */
export const ReferralInputScreen = () => {
  const { t } = useTranslation();
  const leave = useLeaveQuestion();
  const skip = () => leave();
  useBackHandler(skip);

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        left={null}
        shadow={false}
        testIDScreen={ID}
        right={<CloseButton testID={`${ID}.close.touch_area`} onPress={skip} />}
      />
      <Box flex={1} alignItems="center" justifyContent="center" padding={SCREEN_PADDING_HORIZONTAL}>
        <FriendShip width={180} height={180} />
        <Text bold size={24} lineHeight={32} textAlign="center" marginTop={24}>
          {t('onboarding_referral.title')}
        </Text>
        <Text textAlign="center" marginTop={8} color={themeColors.text70}>
          {t('onboarding_referral.description')}
        </Text>
        <WLink
          marginTop={16}
          label={t('onboarding_referral.find')}
          testID={`${ID}.find.touch_area`}
          onPress={() => navigate('FindReferralCodeScreen')}
        />
      </Box>
      <WFooter flexDirection="row" gap={12}>
        <Button
          flex={1}
          variation="secondary"
          label={t('onboarding_referral.submit_option_1')}
          accessibilityLabel="input_code"
          testIDScreen={ID}
          onPress={() => navigate('ReferralByCodeScreen')}
        />
        <Button
          flex={1}
          label={t('onboarding_referral.submit_option_2')}
          accessibilityLabel="skip"
          testIDScreen={ID}
          onPress={skip}
        />
      </WFooter>
    </Box>
  );
};
