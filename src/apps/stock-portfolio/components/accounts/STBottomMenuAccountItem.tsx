import { BankIcon } from 'phosphor-react-native/src/icons/Bank';
import { MaveloRoundLogo } from '@/assets/icons/MaveloRoundLogo';
import { RodizoRoundLogo } from '@/assets/icons/RodizoRoundLogo';
import { StockAccount } from '@/core/constants/stock';
import { themeColors } from '@/core/theme';
import { STBottomMenuItem } from '@/libs/ui';
import { Figures, type AccountFigures } from './AccountCard';

const AccountLogo = ({ type }: { type: StockAccount }) => {
  if (type === StockAccount.WS) return <BankIcon size={24} color={themeColors.primary100} />;
  const Logo = type === StockAccount.FRS ? MaveloRoundLogo : RodizoRoundLogo;
  return <Logo width={40} height={40} />;
};

interface STBottomMenuAccountItemProps extends AccountFigures {
  type: StockAccount;
  title: string;
  onPress: () => void;
}

/** One account among those to choose from. */
export const STBottomMenuAccountItem = (props: STBottomMenuAccountItemProps) => {
  const { type, title, onPress, ...figures } = props;
  return (
    <STBottomMenuItem
      icon={<AccountLogo type={type} />}
      title={title}
      figures={<Figures {...figures} isSigned />}
      onPress={onPress}
    />
  );
};
