import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import type { ReactNode } from 'react';
import { HIDDEN, HIDDEN_SHORT, useHideBalance } from '@/core/hooks';
import { t } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, inDong, type NumberOptions } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { CircleButton } from '../../atoms/CircleButton';
import { Text } from '../../atoms/Text';
import { WHideSwitch } from '../controls/WHideSwitch';
import { WPlaceholderAmounts } from './WPlaceholderAmounts';
import { WRaisedCard } from './WRaisedCard';

export interface WBalanceCardProps {
  label: string;
  showLabel: string;
  hideLabel: string;
  /** In dong; nothing until it is known. */
  total?: number;
  /** The first amounts are on their way. */
  isLoading?: boolean;
  /** Below 0 for a loss. */
  profit?: number;
  /** The sign of a profit of 0; none unless given. */
  signOnZero?: NumberOptions['signOnZero'];
  /** Stands in the profit's place. */
  note?: string;
  /** The way to what makes up the total. */
  onOpen: () => void;
  openTestID: string;
  openLabel: string;
  testID: string;
  /** Of the button that hides the amounts, in place of the usual one. */
  eyeTestID?: string;
  /** What the customer can do with it. */
  children?: ReactNode;
}

type ProfitProps = Pick<WBalanceCardProps, 'profit' | 'signOnZero' | 'testID'> & { isHidden: boolean };

const Profit = ({ profit, signOnZero, isHidden, testID }: ProfitProps) => {
  const text =
    profit === undefined
      ? '--'
      : formatNumber(profit, { showCurrency: true, showSign: 'always', signOnZero });
  return (
    <Text
      bold
      size={16}
      lineHeight={24}
      color={(profit ?? 0) < 0 ? themeColors.destructiveText : themeColors.interestColor}
      testID={testID}
    >
      {isHidden ? HIDDEN_SHORT : text}
    </Text>
  );
};

const Amounts = ({ total, profit, signOnZero, note, testID, ...way }: WBalanceCardProps) => {
  const { isHidden } = useHideBalance();
  return (
    <>
      <Box flexDirection="row" alignItems="center" gap={12} marginTop={4}>
        <Text
          bold
          size={28}
          lineHeight={40}
          flexShrink={1}
          numberOfLines={1}
          adjustsFontSizeToFit
          testID={`${testID}_balance.text`}
        >
          {isHidden && total !== undefined ? HIDDEN : inDong(total)}
        </Text>
        <CircleButton
          size={28}
          backgroundColor={themeColors.primary10}
          accessibilityLabel={way.openLabel}
          spokenLabel={t('common.detail')}
          testID={way.openTestID}
          onPress={way.onOpen}
        >
          <CaretRightIcon size={14} weight="bold" color={themeColors.primary100} />
        </CircleButton>
      </Box>
      {note ? (
        <Text lineHeight={24}>{note}</Text>
      ) : (
        <Profit
          profit={profit}
          signOnZero={signOnZero}
          isHidden={isHidden && total !== undefined}
          testID={`${testID}_interest.text`}
        />
      )}
    </>
  );
};

/** What the customer holds of a product, and what it has earned. */
export const WBalanceCard = (props: WBalanceCardProps) => {
  const { label, showLabel, hideLabel, total, isLoading, testID, children } = props;
  const eyeTestID = props.eyeTestID ?? `${testID}_eye.touch_area`;
  return (
    <WRaisedCard>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Text color={themeColors.text60}>{label}</Text>
        <WHideSwitch showLabel={showLabel} hideLabel={hideLabel} testID={eyeTestID} />
      </Box>
      {total === undefined && isLoading ? <WPlaceholderAmounts /> : <Amounts {...props} />}
      {children}
    </WRaisedCard>
  );
};
