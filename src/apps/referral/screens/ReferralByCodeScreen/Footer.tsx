import { useTranslation } from '@/core/texts';
import { Button, WFooter } from '@/libs/ui';
import type { CodeEntry } from './useCodeEntry';

interface FooterProps {
  entry: CodeEntry;
  /** After a sign-up the customer may go on without a code. */
  isSignUp: boolean;
  onFinish: () => void;
  testIDScreen: string;
}

const Buttons = ({ entry, isSignUp, onFinish, testIDScreen }: FooterProps) => {
  const { t } = useTranslation();
  if (isSignUp && entry.error) {
    return (
      <>
        <Button
          flex={1}
          variation="secondary"
          label={t('common.retry')}
          accessibilityLabel="retry"
          testIDScreen={testIDScreen}
          onPress={entry.retry}
        />
        <Button
          flex={1}
          label={t('common.skip')}
          accessibilityLabel="skip"
          testIDScreen={testIDScreen}
          onPress={onFinish}
        />
      </>
    );
  }
  return (
    <Button
      flex={1}
      label={t(entry.isApplied ? 'onboarding_referral_input.continue' : 'onboarding_referral_input.apply')}
      accessibilityLabel={entry.isApplied ? 'continue' : 'apply'}
      testIDScreen={testIDScreen}
      disabled={!entry.code}
      loading={entry.isBusy}
      onPress={entry.isApplied ? onFinish : entry.submit}
    />
  );
};

export const Footer = (props: FooterProps) => {
  if (!props.isSignUp && props.entry.isApplied) return null;
  return (
    <WFooter flexDirection="row" gap={12}>
      <Buttons {...props} />
    </WFooter>
  );
};
