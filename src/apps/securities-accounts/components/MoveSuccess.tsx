import type { ReactNode } from 'react';
import { RodizoRoundLogo } from '@/assets/icons/RodizoRoundLogo';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, Text, WFacts, WInfoBoxItem, WResultScreen, type Fact } from '@/libs/ui';
import { leaveMove } from '../logic/steps';

interface MoveSuccessProps {
  title: string;
  /** What has moved. */
  amount: string;
  description?: string;
  facts: readonly (Fact | false)[];
  /** What using money costs that has not come in yet. */
  advance?: { label: string; note: string; fee: number };
  /** Of the way out; to the account's assets unless given. */
  buttonLabel?: string;
  onLeave?: () => void;
  /** The cross's name in the events of its taps. */
  closeTapId?: string;
  /** What can be done next. */
  children?: ReactNode;
  testIDScreen: string;
}

/** The sub-account that has received it. */
export const Receiver = ({ accountNo, kind }: { accountNo: string; kind: string }) => (
  <Box alignItems="flex-end">
    <Text bold>{accountNo}</Text>
    <Text size={12} lineHeight={18} color={themeColors.text60}>
      {kind}
    </Text>
  </Box>
);

/** What has left a sub-account. */
export const MoveSuccess = (props: MoveSuccessProps) => {
  const { facts, advance, buttonLabel, onLeave = leaveMove, children, testIDScreen, ...outcome } = props;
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
      <WFacts facts={facts}>
        {advance?.fee ? (
          <WInfoBoxItem
            leftComponent={{ top: { text: advance.label }, bottom: { text: advance.note } }}
            rightComponent={{ top: { text: inDong(advance.fee) } }}
          />
        ) : null}
      </WFacts>
      {children}
    </WResultScreen>
  );
};
