import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { GiftIcon } from 'phosphor-react-native/src/icons/Gift';
import { ShareNetworkIcon } from 'phosphor-react-native/src/icons/ShareNetwork';
import type { Icon } from 'phosphor-react-native';
import { useState, type ReactNode } from 'react';
import { CopySuccessIcon } from '@/assets/icons/CopySuccessIcon';
import { DoubleSquaresIcon } from '@/assets/icons/DoubleSquaresIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showSuccessToast } from '@/core/toast';
import { Box, Center, Text, TouchArea, WPlaceholder } from '@/libs/ui';
import { clipboard } from '@/platform/clipboard';

interface StepProps {
  icon: Icon;
  title: string;
  description: string;
  isLast?: boolean;
  children?: ReactNode;
}

const Step = ({ icon: StepIcon, title, description, isLast, children }: StepProps) => (
  <Box flexDirection="row">
    <Box alignItems="center" marginRight={12}>
      <Center width={36} height={36} borderRadius={18} backgroundColor={themeColors.primary10}>
        <StepIcon size={20} weight="fill" color={themeColors.primary100} />
      </Center>
      {isLast ? null : (
        <Box
          flex={1}
          marginVertical={4}
          borderLeftWidth={1}
          borderStyle="dashed"
          borderColor={themeColors.primary30}
        />
      )}
    </Box>
    <Box flex={1} paddingBottom={isLast ? 0 : 20}>
      <Text bold numberOfLines={1}>
        {title}
      </Text>
      <Text marginTop={2} color={themeColors.text70}>
        {description}
      </Text>
      {children}
    </Box>
  </Box>
);

interface BoxItemProps {
  title: string;
  content: string;
  isLoading?: boolean;
  canCopy?: boolean;
  accessibilityLabel?: string;
  testIDScreen: string;
}

const BoxItem = ({ title, content, isLoading, canCopy, ...ids }: BoxItemProps) => {
  const { accessibilityLabel, testIDScreen } = ids;
  const { t } = useTranslation();
  const [isCopied, setIsCopied] = useState(false);
  const copy = async () => {
    setIsCopied(true);
    await clipboard.copy(content);
    showSuccessToast(t('w_box.copy_message'));
  };
  return (
    <Box
      flex={canCopy ? undefined : 1}
      flexDirection="row"
      alignItems="center"
      marginTop={8}
      padding={12}
      borderRadius={8}
      backgroundColor={themeColors.primary5}
    >
      <Box flex={1}>
        <Text size={12} lineHeight={18} color={themeColors.text60}>
          {title}
        </Text>
        {isLoading ? (
          <Box height={22} justifyContent="center">
            <WPlaceholder width="80%" />
          </Box>
        ) : (
          <Text bold numberOfLines={1}>
            {content || '--'}
          </Text>
        )}
      </Box>
      {canCopy && content ? (
        <TouchArea
          marginLeft={12}
          label="copy"
          spokenLabel={t('referral_screen.info_card.copy')}
          tapId={accessibilityLabel}
          testID={`${testIDScreen}.${accessibilityLabel}.touch_area`}
          onPress={copy}
        >
          {isCopied ? (
            <CopySuccessIcon width={18} height={18} color={themeColors.positive100} />
          ) : (
            <DoubleSquaresIcon width={18} height={18} color={themeColors.primary100} />
          )}
        </TouchArea>
      ) : null}
    </Box>
  );
};

interface RewardGuideBoxProps {
  testIDScreen?: string;
  /** Its row is left out when there is none. */
  code?: string;
  link?: string;
  /** The link is being read. */
  isLoading?: boolean;
}

/** From the invitation to the reward, in three steps. */
export const RewardGuideBox = (props: RewardGuideBoxProps) => {
  const { testIDScreen = '', code = '', link = '', isLoading = false } = props;
  const { t } = useTranslation();
  return (
    <Box>
      <Step
        icon={ShareNetworkIcon}
        title={t('invite_friend.invite_friend')}
        description={t('invite_friend.share_invite_link')}
      >
        {code ? (
          <BoxItem
            canCopy
            title={t('invite_friend.invite_code')}
            content={code}
            accessibilityLabel="copy-invite-code"
            testIDScreen={testIDScreen}
          />
        ) : null}
        <BoxItem
          canCopy
          title={t('invite_friend.invite_link')}
          content={link}
          isLoading={isLoading}
          accessibilityLabel="copy-invite-link"
          testIDScreen={testIDScreen}
        />
      </Step>
      <Step
        icon={CheckCircleIcon}
        title={t('invite_friend.verified')}
        description={t('invite_friend.verify_condition')}
      />
      <Step
        icon={GiftIcon}
        isLast
        title={t('invite_friend.double_reward')}
        description={t('invite_friend.double_reward_description')}
      >
        <Box flexDirection="row" gap={8}>
          <BoxItem
            title={t('invite_friend.you_receive')}
            content={t('invite_friend.you_receive_up_to')}
            testIDScreen={testIDScreen}
          />
          <BoxItem
            title={t('invite_friend.your_friend_receive')}
            content={t('invite_friend.your_friend_receive_up_to')}
            testIDScreen={testIDScreen}
          />
        </Box>
      </Step>
    </Box>
  );
};
