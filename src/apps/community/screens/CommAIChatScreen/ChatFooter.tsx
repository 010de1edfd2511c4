/*
 * Chooses the single thing shown below the latest message from two inputs, the state of the last
 * question and the quota for the day. The cases are tested in a fixed order and the first that
 * fits wins, so the loading dots, the notes and the count never appear together.
 */
import { ChatCircleSlashIcon } from 'phosphor-react-native/src/icons/ChatCircleSlash';
import { LinearGradient } from 'expo-linear-gradient';
import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, LINEAR_GRADIENT_HORIZONTAL, RichText, Text, LoadingDots } from '@/libs/ui';
import type { useNewsChat } from '../../logic/useNewsChat';

/** With this many questions left the customer is told so. */
const FEW = 5;

const Note = ({ text }: { text: string }) => (
  <Center flexDirection="row" padding={16}>
    <ChatCircleSlashIcon size={18} color={themeColors.text60} />
    <Text marginLeft={8} flexShrink={1} color={themeColors.text60}>
      {text}
    </Text>
  </Center>
);

/** Under the latest message: the bot at work, or how many questions are left. */
export const ChatFooter = ({
  question,
  quota,
}: Pick<ReturnType<typeof useNewsChat>, 'question' | 'quota'>) => {
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  // Waiting comes first: after the last question of the day the credit may already be 0, and the
  // dots must still show that an answer is due.
  if (question === 'waiting')
    return (
      <Box
        alignSelf="flex-start"
        marginVertical={8}
        paddingVertical={12}
        paddingHorizontal={16}
        borderRadius={16}
        backgroundColor={themeColors.surfacePrimary}
      >
        <LoadingDots />
      </Box>
    );
  // A quota that is not known yet gives undefined here, not 0, so it does not pass for a used-up
  // one.
  if (quota?.credit === 0) return <Note text={t('comm_ai_chat.run_out_credit_for_today')} />;
  if (question === 'overdue') return <Note text={t('comm_ai_chat.no_answer')} />;
  // With `FEW` at 5, a credit of 6 shows nothing, while 5 out of 20 is shown as "5/20".
  if (!quota || quota.credit > FEW) return null;
  return (
    <LinearGradient
      colors={isPremium ? themeColors.premiumLinear : [themeColors.primary100, '#0E86FE']}
      {...LINEAR_GRADIENT_HORIZONTAL}
      style={{ marginVertical: 12, padding: 12, borderRadius: 12 }}
    >
      <RichText
        text="comm_ai_chat.quota_credit_left_today"
        values={{ credit: `${quota.credit}/${quota.maxCredit}` }}
        textAlign="center"
        color={themeColors.iconInButton}
      />
    </LinearGradient>
  );
};
