import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, type BoxProps } from '../../atoms/Box';
import { Switch } from '../../atoms/Switch';
import { Text } from '../../atoms/Text';
import { HStack } from '../../molecules/HStack';
import { WInfoBox } from '../info/WInfoBox';

export interface WRewardSwitchProps extends BoxProps {
  /** Stands before the balance. */
  label?: string;
  /** In dong. */
  balance: number;
  isUsed: boolean;
  onChange: (isUsed: boolean) => void;
  testIDScreen?: string;
}

/** Lets the reward pay a part of a purchase. */
export const WRewardSwitch = ({
  label,
  balance,
  isUsed,
  onChange,
  testIDScreen = '',
  ...box
}: WRewardSwitchProps) => {
  const { t } = useTranslation();
  return (
    <WInfoBox paddingVertical={12} {...box}>
      <HStack>
        <Box flex={1} marginRight={12}>
          <Text semiBold>{t('common.use_reward')}</Text>
          <Text color={themeColors.text70}>
            {`${label ?? `${t('payment_method_selection.current_reward')}:`} `}
            <Text bold color={themeColors.primary100}>
              {formatNumber(balance, { showCurrency: true })}
            </Text>
          </Text>
        </Box>
        <Switch
          spokenLabel={t('common.use_reward')}
          value={isUsed}
          onChange={onChange}
          testID={`${testIDScreen}.use_reward.switch`}
        />
      </HStack>
    </WInfoBox>
  );
};
