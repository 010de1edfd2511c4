import { ChatsIcon } from 'phosphor-react-native/src/icons/Chats';
import { HeadsetIcon } from 'phosphor-react-native/src/icons/Headset';
import { openUrl } from '@/platform/open-url';
import { Config } from '@/core/config';
import { useStartChat } from '@/core/support-chat';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';

/** Call or write: for customers whose money is on its way. */
export const SupportLinks = (box: BoxProps) => {
  const { t } = useTranslation();
  const startChat = useStartChat();
  const ways = [
    {
      id: 'contact-via-hotline',
      Icon: HeadsetIcon,
      label: t('bank_transfer.contact_via_hotline'),
      open: () => openUrl(`tel:${Config.SUPPORT_HOTLINE}`),
    },
    {
      id: 'contact-via-chat',
      Icon: ChatsIcon,
      label: t('bank_transfer.contact_via_chat'),
      open: () => startChat(),
    },
  ];
  return (
    <Box flexDirection="row" justifyContent="center" gap={32} {...box}>
      {ways.map(({ id, Icon, label, open }) => (
        <TouchArea
          key={id}
          testID={id}
          label={label}
          flexDirection="row"
          alignItems="center"
          gap={8}
          paddingVertical={8}
          onPress={open}
        >
          <Icon size={18} color={themeColors.primary100} />
          <Text semiBold color={themeColors.primary100}>
            {label}
          </Text>
        </TouchArea>
      ))}
    </Box>
  );
};
