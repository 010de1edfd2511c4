import { HeadsetIcon } from 'phosphor-react-native/src/icons/Headset';
import { useStartChat } from '@/core/support-chat';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';

interface WTransactionSupportProps {
  /** In place of the usual question. */
  title?: string;
  testIDScreen?: string;
  /** In place of the usual one. */
  testID?: string;
  tapId?: string;
}

/** Under a transaction: the way to somebody who helps with it. */
export const WTransactionSupport = (props: WTransactionSupportProps) => {
  const { title, testIDScreen = '', testID, tapId } = props;
  const { t } = useTranslation();
  const startChat = useStartChat();
  return (
    <Box marginTop={24}>
      <Text textAlign="center" color={themeColors.text70}>
        {title ?? t('common.trouble_title')}
      </Text>
      <TouchArea
        label="Chat"
        tapId={tapId}
        testID={testID ?? `${testIDScreen}.transaction_contact_customer_support.touch_area`}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap={8}
        paddingVertical={12}
        onPress={() => startChat()}
      >
        <HeadsetIcon size={20} color={themeColors.primary100} />
        <Text semiBold color={themeColors.primary100}>
          {t('transaction.chat_with_mavelo')}
        </Text>
      </TouchArea>
    </Box>
  );
};
