import { AddressBookIcon } from 'phosphor-react-native/src/icons/AddressBook';
import { useHasPhoneBook } from '@/core/contacts';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';
import { permissions } from '@/platform/permissions';

interface RefusedProps {
  onEnterCode: () => void;
  testIDScreen: string;
}

/** The phone book can't be read: its settings may allow it, and the code can be typed. */
export const Refused = ({ onEnterCode, testIDScreen }: RefusedProps) => {
  const { t } = useTranslation();
  const hasPhoneBook = useHasPhoneBook();
  return (
    <Box padding={SCREEN_PADDING_HORIZONTAL} gap={12}>
      <Box alignItems="center" gap={12} marginBottom={12}>
        <AddressBookIcon size={64} weight="duotone" color={themeColors.primary100} />
        <Text bold size={18} lineHeight={26} textAlign="center">
          {t('find_referral_code.refused')}
        </Text>
        <Text textAlign="center" color={themeColors.text70}>
          {t(hasPhoneBook ? 'find_referral_code.can_allow' : 'find_referral_code.can_type')}
        </Text>
      </Box>
      <Button
        label={t('find_referral_code.enter_code')}
        accessibilityLabel="enter_code_instead"
        testIDScreen={testIDScreen}
        onPress={onEnterCode}
      />
      {hasPhoneBook ? (
        <Button
          variation="secondary"
          label={t('find_referral_code.open_settings')}
          accessibilityLabel="open_settings"
          testIDScreen={testIDScreen}
          onPress={() => void permissions.openSettings()}
        />
      ) : null}
    </Box>
  );
};
