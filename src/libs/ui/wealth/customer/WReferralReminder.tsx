import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, type BoxProps } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { Text } from '../../atoms/Text';

const PICTURE = 'static/mavelo-apps-v2/referral/referral_reward.png';

export const WReferralReminder = (box: BoxProps) => {
  const { t } = useTranslation();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
      {...box}
    >
      <Image source={{ uri: fromCDN(PICTURE) }} width={64} height={64} resizeMode="contain" useFastImage />
      <Box flex={1} marginLeft={16}>
        <Text bold>{t('referral_reminder.title')}</Text>
        <Text color={themeColors.text70}>{t('referral_reminder.content')}</Text>
      </Box>
    </Box>
  );
};
