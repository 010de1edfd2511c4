import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, WButton, WFriendAvatar } from '@/libs/ui';

interface ReferralFriendProps {
  name?: string;
  code?: string;
  phone?: string;
  onPress: (code: string, phone: string) => void;
  accessibilityLabel?: string;
  testIDScreen: string;
}

const LONGEST = 20;
const shorten = (name: string) => {
  const letters = [...name];
  return letters.length > LONGEST ? `${letters.slice(0, LONGEST - 3).join('')}...` : name;
};

/** Somebody from the phone book who can have invited the customer. */
export const ReferralFriend = (props: ReferralFriendProps) => {
  const { name = '', code = '', phone = '', onPress, accessibilityLabel, testIDScreen } = props;
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" gap={12}>
      <WFriendAvatar size={40} />
      <Box flex={1}>
        <Text bold numberOfLines={1}>
          {shorten(name)}
        </Text>
        <Text size={12} lineHeight={18} color={themeColors.text60} numberOfLines={1}>
          {`${t('input_referral_code.code')}: ${code}`}
        </Text>
      </Box>
      <WButton
        paddingHorizontal={12}
        label={t('input_referral_code.choose_ref_code')}
        accessibilityLabel={accessibilityLabel}
        testID={`${testIDScreen}.choose.touch_area`}
        onPress={() => onPress(code, phone)}
      />
    </Box>
  );
};
