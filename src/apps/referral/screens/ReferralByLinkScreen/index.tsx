import { useState } from 'react';
import { goBack, navigate, replaceSteps } from '@/core/navigation';
import { handleOpenOnboarding } from '@/core/onboarding';
import { store, useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  CloseButton,
  Box,
  Loading,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WLink,
  WSubmitButton,
  MessageText,
} from '@/libs/ui';
import { ReferrerBox } from '../../components/ReferrerBox';
import { Status } from '../../components/Status';
import { useLinkedCode } from './useLinkedCode';

const ID = 'referral_by_link_screen';

const leave = ({ hasTrial, name }: { hasTrial: boolean; name: string }) => {
  const { userTier, navigator } = store.getState();
  if (hasTrial && userTier.customerTieringEnableFlag) {
    return replaceSteps(['ReferralByLinkScreen'], 'TierTrialScreen', {
      fromScreen: 'ReferralByLinkScreen',
      referrerName: name,
    });
  }
  goBack();
  return navigator.firstTimeLogged ? navigate('SignUpSuccessScreen') : handleOpenOnboarding();
};

const LinkedCode = ({ refCode }: { refCode: string }) => {
  const { t, tx } = useTranslation();
  const { name, isLoading, isApplied, hasFailed, hasTrial, error, retry } = useLinkedCode(refCode);
  const goOn = () => leave({ hasTrial, name });
  const hasMark = refCode && (isApplied || hasFailed);
  const canRetry = refCode && hasFailed && !error && !isLoading;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        left={null}
        right={<CloseButton testID={`${ID}.close.touch_area`} onPress={goOn} />}
        testIDScreen={ID}
      />
      <Box flex={1} padding={SCREEN_PADDING_HORIZONTAL}>
        <Text bold size={24} lineHeight={32} marginBottom={16}>
          {t('user_profile.referrer')}
        </Text>
        <ReferrerBox
          name={name}
          mark={hasMark ? <Status variant={isApplied ? 'success' : 'failed'} /> : undefined}
        />
        {isApplied || error ? (
          <MessageText marginTop={12} color={error ? themeColors.destructiveText : themeColors.positive100}>
            {error ? tx(error) : t('referer_from_deeplink.success')}
          </MessageText>
        ) : null}
        {canRetry ? (
          <Box flexDirection="row" flexWrap="wrap" columnGap={8} marginTop={12}>
            <Text color={themeColors.text70}>{t('referer_from_deeplink.failed')}</Text>
            <WLink label={t('common.retry')} testID={`${ID}.retry.touch_area`} onPress={retry} />
          </Box>
        ) : null}
        {/* Over what it is about alone: whoever doesn't want to wait goes on. */}
        <Loading loading={isLoading} useAsViewLayer testIDScreen={ID} />
      </Box>
      <WSubmitButton
        label={t('common.continue')}
        accessibilityLabel="continue"
        testIDScreen={ID}
        onPress={goOn}
      />
    </Box>
  );
};

/** A referral link was opened: its code is applied to the customer. The next link starts anew, unless one has counted. */
export const ReferralByLinkScreen = () => {
  const linked = useAppSelector(({ auth }) => auth.refCode);
  const applied = useAppSelector(({ user }) => user?.referred_code);
  const [refCode, setRefCode] = useState(linked);
  if (refCode !== linked && !applied) setRefCode(linked);
  return <LinkedCode key={refCode} refCode={refCode} />;
};
