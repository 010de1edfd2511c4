import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import { XIcon } from 'phosphor-react-native/src/icons/X';
import { themeColors } from '@/core/theme';
import { Center } from '@/libs/ui';

/** Tells whether a referral code was accepted. */
export const Status = ({ variant }: { variant: 'success' | 'failed' }) => {
  const isSuccess = variant === 'success';
  const Mark = isSuccess ? CheckIcon : XIcon;
  return (
    <Center
      width={20}
      height={20}
      borderRadius={10}
      backgroundColor={isSuccess ? themeColors.positive100 : themeColors.destructive}
    >
      <Mark size={12} weight="bold" color={themeColors.white} />
    </Center>
  );
};
