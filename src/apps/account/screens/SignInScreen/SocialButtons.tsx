import { AppleCircleIcon } from '@/assets/icons/AppleCircleIcon';
import { GoogleCircleIcon } from '@/assets/icons/GoogleCircleIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, CircleButton, Text } from '@/libs/ui';
import type { useSocialSignIn } from './useSocialSignIn';

const Line = () => <Box flex={1} height={1} backgroundColor={themeColors.breakLine} />;

export interface SocialButtonsProps {
  social: ReturnType<typeof useSocialSignIn>;
  testIDScreen: string;
}

/** The ways in that need no account of ours yet. */
export const SocialButtons = ({ social, testIDScreen }: SocialButtonsProps) => {
  const { t } = useTranslation();
  return (
    <>
      <Box flexDirection="row" alignItems="center" marginTop={40} gap={12}>
        <Line />
        <Text color={themeColors.text70}>{t('sign_in.method_separator_text')}</Text>
        <Line />
      </Box>
      <Box flexDirection="row" justifyContent="center" marginTop={24} gap={16}>
        <CircleButton
          size={48}
          testID={`${testIDScreen}.google.touch_area`}
          spokenLabel="Google"
          onPress={social.handleGoogleSignIn}
        >
          <GoogleCircleIcon />
        </CircleButton>
        {social.isAppleOffered ? (
          <CircleButton
            size={48}
            testID={`${testIDScreen}.apple.touch_area`}
            spokenLabel="Apple"
            onPress={social.handleAppleSignIn}
          >
            <AppleCircleIcon color={themeColors.text100} />
          </CircleButton>
        ) : null}
      </Box>
    </>
  );
};
