import { EyeIcon } from 'phosphor-react-native/src/icons/Eye';
import { EyeSlashIcon } from 'phosphor-react-native/src/icons/EyeSlash';
import { useImperativeHandle, useState, type Ref } from 'react';
import { HiddenBalanceIndicator } from '@/assets/icons/HiddenBalanceIndicator';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, TouchArea } from '@/libs/ui';
import { formatHeaderFirstName } from '../../logic/formatHeaderFirstName';
import { useBalance } from '../../logic/useBalance';

export interface HeaderTextHandle {
  setShowBalance: (isShown: boolean) => void;
}

interface BalanceLineProps {
  id: string;
  color?: string;
  switchID?: string;
}

/** The total balance in one row, with the switch that hides it. */
export const BalanceLine = ({
  id,
  color = themeColors.text100,
  switchID = `${id}.header_hide_balance.touch_area`,
}: BalanceLineProps) => {
  const { t } = useTranslation();
  const { totalText, isHidden, toggleHideBalance, without } = useBalance();
  const Icon = isHidden ? EyeSlashIcon : EyeIcon;
  return (
    <Box flexDirection="row" alignItems="center">
      {isHidden ? (
        <HiddenBalanceIndicator fill={color} testID={`${id}.header_hide_balance_indicator.icon`} />
      ) : (
        <Text bold size={16} lineHeight={24} color={color} testID={`${id}.header_total_balance.text`}>
          {totalText}
        </Text>
      )}
      {without && !isHidden ? (
        <Text size={12} lineHeight={24} color={color} marginLeft={8}>
          {t('home.so_far')}
        </Text>
      ) : null}
      <TouchArea
        testID={switchID}
        accessibilityLabel="hide-balance"
        spokenLabel={t(isHidden ? 'home.show' : 'home.hide')}
        marginLeft={8}
        onPress={toggleHideBalance}
      >
        <Icon size={18} color={color} testID={`${id}.header_hide_balance.icon`} />
      </TouchArea>
    </Box>
  );
};

const Greeting = ({ id }: { id: string }) => {
  const { t, tx } = useTranslation();
  const firstName = useAppSelector((state) => state.user?.first_name);
  const { tier, customerTieringEnableFlag: showsTier } = useAppSelector((state) => state.userTier);
  const small = (
    <Text size={12} lineHeight={18} color={themeColors.text60} testID={`${id}.header_hello.text`}>
      {showsTier ? tier?.name && tx(`tier_name.${tier.name}`) : t('home.hello')}
    </Text>
  );
  return (
    <>
      {showsTier ? null : small}
      <Text bold size={16} lineHeight={24} numberOfLines={1} testID={`${id}.header_name.text`}>
        {formatHeaderFirstName(firstName)}
      </Text>
      {showsTier ? small : null}
    </>
  );
};

interface HeaderTextProps {
  testIDScreen: string;
  ref?: Ref<HeaderTextHandle>;
}

/** Greets the customer; in its place the balance, while its owner says so. */
export const HeaderText = ({ testIDScreen: id, ref }: HeaderTextProps) => {
  const [showsBalance, setShowBalance] = useState(false);
  useImperativeHandle(ref, () => ({ setShowBalance }));
  return showsBalance ? <BalanceLine id={id} /> : <Greeting id={id} />;
};
