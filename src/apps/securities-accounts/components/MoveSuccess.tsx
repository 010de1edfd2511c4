import type { ReactNode } from 'react';
import { RodizoRoundLogo } from '@/assets/icons/RodizoRoundLogo';
import { useTranslation } from '@/core/texts';
import { WFacts, WResultScreen, type Fact } from '@/libs/ui';
import { leaveMove } from '../logic/steps';

interface MoveSuccessProps {
  title: string;
  /** What has moved. */
  amount: string;
  description?: string;
  facts: readonly (Fact | false)[];
  /** Of the way out; to the account's assets unless given. */
  buttonLabel?: string;
  onLeave?: () => void;
  /** What can be done next. */
  children?: ReactNode;
  testIDScreen: string;
}

/** What has left a sub-account. */
export const MoveSuccess = (props: MoveSuccessProps) => {
  const { facts, buttonLabel, onLeave = leaveMove, children, testIDScreen, ...outcome } = props;
  const { t } = useTranslation();
  return (
    <WResultScreen
      {...outcome}
      status="success"
      logo={<RodizoRoundLogo width={56} height={56} />}
      button={{
        label: buttonLabel ?? t('stock.rodizo_withdraw_success.see_assets'),
        accessibilityLabel: 'see-assets',
        onPress: onLeave,
      }}
      onClose={onLeave}
      testIDScreen={testIDScreen}
    >
      <WFacts facts={facts} />
      {children}
    </WResultScreen>
  );
};
