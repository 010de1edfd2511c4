import { useState } from 'react';
import { useWQuery } from '@/core/graphql';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  Dialog,
  NavigationBar,
  RichText,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WListState,
  WPlaceholder,
} from '@/libs/ui';
import { GET_REFERRER_NAME } from '@/core/referrals';
import { ReferrerBox } from '../../components/ReferrerBox';
import { Status } from '../../components/Status';

const ID = 'referrer_referral_screen';

/** The customer has a referrer; a link with another code changes nothing, and says so. */
const useReferrer = () => {
  const { refCode, fromDeepLink } = useAppSelector(({ auth }) => auth);
  const applied = useAppSelector(({ user }) => user?.referred_code) ?? '';
  const { data, loading, refetch } = useWQuery(GET_REFERRER_NAME, {
    variables: { input: { referral_code: applied || refCode } },
  });
  const [seenCode, setSeenCode] = useState<string>();
  const isOtherCode = fromDeepLink && applied !== '' && applied !== refCode;
  return {
    // A friend who has left has no name any more.
    name: data && (data.get_referrer?.name || '--'),
    loading,
    retry: () => void refetch(),
    hasNotice: isOtherCode && seenCode !== refCode,
    hideNotice: () => setSeenCode(refCode),
  };
};

interface NoticeProps {
  name?: string;
  isVisible: boolean;
  onClose: () => void;
}

const Notice = ({ name, isVisible, onClose }: NoticeProps) => {
  const { t } = useTranslation();
  return (
    <Dialog
      isVisible={isVisible}
      picture={
        <Center width={64} height={64} borderRadius={32} backgroundColor={themeColors.destructive10}>
          <Status variant="failed" />
        </Center>
      }
      title={t('referral.applied_referral')}
      content={
        <RichText
          textAlign="center"
          color={themeColors.text80}
          text={t('referral.applied_referral_desciption', { name })}
        />
      }
      onClose={onClose}
      closesBeside
      main={{ label: t('common.understood'), accessibilityLabel: 'understood', onPress: onClose }}
      testIDScreen={ID}
    />
  );
};

/** Who invited the customer. */
export const ReferrerReferralScreen = () => {
  const { t } = useTranslation();
  const { name, loading, retry, hasNotice, hideNotice } = useReferrer();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('user_profile.title')} testIDScreen={ID} />
      <Box padding={SCREEN_PADDING_HORIZONTAL}>
        <Text marginBottom={8} color={themeColors.text70}>
          {t('user_profile.referrer')}
        </Text>
        {name ? (
          <ReferrerBox name={name} mark={<Status variant="success" />} />
        ) : (
          <WListState
            state={loading ? 'loading' : 'failed'}
            onRetry={retry}
            placeholder={<WPlaceholder height={52} radius={12} />}
            testIDScreen={ID}
          />
        )}
        <Box marginTop={16} padding={16} borderRadius={12} backgroundColor={themeColors.primary5}>
          <Text color={themeColors.text60}>{t('referral.referrer_description')}</Text>
        </Box>
      </Box>
      <Notice name={name} isVisible={hasNotice && !!name && !loading} onClose={hideNotice} />
    </Box>
  );
};
