import { CalendarBlankIcon } from 'phosphor-react-native/src/icons/CalendarBlank';
import { ChatsIcon } from 'phosphor-react-native/src/icons/Chats';
import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

const NOTES: [typeof ClockIcon, number, TextKey][] = [
  [ClockIcon, 14, 'bank_transfer.after_notice_1'],
  [CalendarBlankIcon, 14, 'bank_transfer.after_notice_2'],
  [ChatsIcon, 16, 'bank_transfer.after_notice_3'],
];

/** What happens once the money is on its way. */
export const WBankTransferNotes = (box: BoxProps) => {
  const { t } = useTranslation();
  return (
    <Box padding={16} gap={12} borderRadius={12} backgroundColor={themeColors.surfacePrimary} {...box}>
      <Text bold size={16} lineHeight={24}>
        {t('bank_transfer.after_notice_title')}
      </Text>
      {NOTES.map(([Icon, size, text]) => (
        <Box key={text} flexDirection="row" alignItems="center" gap={12}>
          <Box
            width={32}
            height={32}
            borderRadius={8}
            alignItems="center"
            justifyContent="center"
            backgroundColor={themeColors.primary10}
          >
            <Icon size={size} color={themeColors.primary100} />
          </Box>
          <Text flex={1} color={themeColors.text80}>
            {t(text)}
          </Text>
        </Box>
      ))}
    </Box>
  );
};
