import { useEffect, type ReactNode } from 'react';
import { goBack, useRouteParams } from '@/core/navigation';
import { saveOnboardingStep } from '@/core/onboarding/firstRun';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  CloseButton,
  HStack,
  Loading,
  NavigationBar,
  Text,
  WStepPage,
  WSubmitButton,
  MessageText,
} from '@/libs/ui';
import { ReferrerBox } from '../../components/ReferrerBox';
import { RefSwitch } from '../../components/RefSwitch';
import { Status } from '../../components/Status';
import { takeNextStep } from '../../logic/firstRun';
import { useLogPhoneBookStep, useReferrer } from './useReferrer';

const ID = 'referrer_screen';

const Bar = () => {
  const logPhoneBookStep = useLogPhoneBookStep();
  const leave = () => {
    logPhoneBookStep('close');
    goBack();
  };
  return (
    <NavigationBar
      onBack={leave}
      right={<CloseButton size={24} testID={`${ID}.close.touch_area`} onPress={takeNextStep} />}
      testIDScreen={ID}
    />
  );
};

const Question = ({ label, children }: { label: ReactNode; children: ReactNode }) => (
  <HStack gap={16}>
    <Text flex={1}>{label}</Text>
    {children}
  </HStack>
);

/** What stands between the marks is an aside. */
const withAside = (text: string) =>
  text.split(/<i>(.*?)<\/i>/s).map((run, index) =>
    index % 2 ? (
      <Text key={run} fontStyle="italic" color={themeColors.text60}>
        {run}
      </Text>
    ) : (
      run
    ),
  );

/** The friend who invited the customer is confirmed, and what both may know of each other. */
export const ReferrerScreen = () => {
  const { t } = useTranslation();
  const { code = '', phone = '' } = useRouteParams('ReferrerScreen') ?? {};
  const referrer = useReferrer(code);
  const { isValid, isInvalid, permissions, toggle } = referrer;
  useEffect(() => void saveOnboardingStep('SELECT_PRODUCT_TYPE'), []);
  const hasMark = isValid || isInvalid;

  return (
    <>
      <WStepPage
        bar={<Bar />}
        title={t('user_profile.referrer')}
        footer={
          <WSubmitButton
            label={t('common.continue')}
            accessibilityLabel="continue"
            disabled={isInvalid}
            testIDScreen={ID}
            onPress={referrer.goOn}
          />
        }
      >
        <Text>{t('onboarding_find_referral.referred_by')}</Text>
        <ReferrerBox
          name={referrer.name || (referrer.isValidating ? '' : phone || code)}
          mark={hasMark ? <Status variant={isInvalid ? 'failed' : 'success'} /> : undefined}
        />
        {isInvalid ? <MessageText>{t('onboarding_find_referral.invalid_code')}</MessageText> : null}
        <Question label={t('onboarding_find_referral.receive_info_friend')}>
          <RefSwitch
            value={!permissions.know_friend_investment}
            onChange={() => toggle('know_friend_investment')}
            accessibilityLabel="receive_info_friend"
            testIDScreen={ID}
          />
        </Question>
        <Question label={withAside(t('onboarding_find_referral.share_info_friend'))}>
          <RefSwitch
            value={!permissions.share_my_investment}
            onChange={() => toggle('share_my_investment')}
            accessibilityLabel="share_info_friend"
            testIDScreen={ID}
          />
        </Question>
      </WStepPage>
      <Loading loading={referrer.isBusy} useAsViewLayer testIDScreen={ID} />
    </>
  );
};
