import { navigate } from '@/core/navigation';
import { Trans, useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, Card, Image, SCREEN_PADDING_HORIZONTAL, Section, Text, WLink } from '@/libs/ui';

const PICTURES = 'static/mavelo-apps-v2/referral';

interface PolicyItemProps {
  imageUrl: string;
  title: string;
  description: TextKey;
}

const PolicyItem = ({ imageUrl, title, description }: PolicyItemProps) => (
  <Box flexDirection="row">
    <Image source={{ uri: imageUrl }} width={44} height={44} resizeMode="contain" />
    <Box flex={1} marginLeft={12}>
      <Text semiBold>{title}</Text>
      <Text size={12} lineHeight={18} marginTop={4} color={themeColors.text70}>
        <Trans
          i18nKey={description}
          components={{ boldGreen: <Text bold size={12} lineHeight={18} color={themeColors.positive100} /> }}
        />
      </Text>
    </Box>
  </Box>
);

/** What the customer and the friend get. */
export const Policy = () => {
  const { t } = useTranslation();
  return (
    <Section marginHorizontal={SCREEN_PADDING_HORIZONTAL} title={t('referral_screen.policy.title')}>
      <Card variant="flat" testID="referral_screen_policy_card">
        <PolicyItem
          imageUrl={fromCDN(`${PICTURES}/user_referral_reward.png`)}
          title={t('referral_screen.policy.policy_1.title')}
          description="referral_screen.policy.policy_1.description"
        />
        <Box height={1} marginVertical={16} backgroundColor={themeColors.primary10} />
        <PolicyItem
          imageUrl={fromCDN(`${PICTURES}/referred_user_reward.png`)}
          title={t('referral_screen.policy.policy_3.title')}
          description="referral_screen.policy.policy_3.description"
        />
        <WLink
          alignSelf="center"
          marginTop={16}
          label={t('referral_screen.policy.cta')}
          tapId="go-to-referral-policy"
          testID="referral_screen.go-to-referral-policy.touch_area"
          onPress={() => navigate('ReferralTerm')}
        />
      </Card>
    </Section>
  );
};
