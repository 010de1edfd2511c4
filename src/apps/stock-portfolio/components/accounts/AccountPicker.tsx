import { useEffect } from 'react';
import { StockAccount } from '@/core/constants/stock';
import { useHideBalance } from '@/core/hooks';
import { subAccountWorth, useFRSAccountBalance, useRodizoAssets, useWSAssets } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { getHeight, ScrollView, STBottomSheet, type STAccountOption } from '@/libs/ui';
import { STBottomMenuAccountItem } from './STBottomMenuAccountItem';

interface AccountPickerProps {
  visible: boolean;
  accounts: readonly STAccountOption[];
  onChoose: (account: STAccountOption) => void;
  onClose: () => void;
}

const Rows = ({ accounts, onChoose }: Pick<AccountPickerProps, 'accounts' | 'onChoose'>) => {
  const { isHidden } = useHideBalance();
  const own = useFRSAccountBalance();
  const partner = useRodizoAssets();
  const broker = useWSAssets();
  const { fetchData: readOwn } = own;
  const { fetchData: readPartner } = partner;
  const { fetchData: readBroker } = broker;
  useEffect(() => {
    if (accounts.some(({ type }) => type === StockAccount.FRS)) void readOwn();
    if (accounts.some(({ type }) => type === StockAccount.WS)) void readBroker();
    void readPartner();
  }, [accounts, readOwn, readPartner, readBroker]);
  const figuresOf = ({ id, type }: STAccountOption) => {
    if (type === StockAccount.FRS) {
      const { total_account_balance, growth_amount } = own.balance;
      return own.isRead ? { money: total_account_balance, growthValue: growth_amount } : {};
    }
    if (type === StockAccount.WS)
      return { hasNoGrowth: true, money: broker.isRead ? broker.totalAmount : undefined };
    const account = partner.listAccount.find(({ sub_account_no }) => sub_account_no === id);
    if (!account) return {};
    return { money: subAccountWorth(account), growthValue: account.gain_loss_value };
  };
  return accounts.map((account) => (
    <STBottomMenuAccountItem
      key={account.id}
      type={account.type}
      title={account.name}
      {...figuresOf(account)}
      hide={isHidden}
      onPress={() => onChoose(account)}
    />
  ));
};

/** The choice of the account that a screen tells of. */
export const AccountPicker = ({ visible, onClose, onChoose, accounts }: AccountPickerProps) => {
  const { t } = useTranslation();
  return (
    <STBottomSheet visible={visible} title={t('stock.history_screen.sub_account')} onClose={onClose}>
      {visible && (
        <ScrollView showsVerticalScrollIndicator={false} style={{ flexGrow: 0, maxHeight: getHeight(50) }}>
          <Rows
            accounts={accounts}
            onChoose={(account) => {
              onClose();
              onChoose(account);
            }}
          />
        </ScrollView>
      )}
    </STBottomSheet>
  );
};
