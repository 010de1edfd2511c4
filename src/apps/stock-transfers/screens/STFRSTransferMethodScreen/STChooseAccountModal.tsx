import { useState } from 'react';
import type { PartnerSubAccount } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { Alert, CheckMark, HStack, STButton, STText, TouchArea } from '@/libs/ui';
import { nameOfSubAccount } from '../../logic/subAccounts';

interface STChooseAccountModalProps {
  visible: boolean;
  accounts: readonly PartnerSubAccount[];
  onContinue: (account: PartnerSubAccount) => void;
  onClose: () => void;
}

/** Which of the customer's sub-accounts at the partner receives the assets. */
export const STChooseAccountModal = (props: STChooseAccountModalProps) => {
  const { visible, accounts, onContinue, onClose } = props;
  const { t } = useTranslation();
  const [pressed, setPressed] = useState<string | null>();
  const chosen =
    accounts.length === 1 ? accounts[0] : accounts.find(({ sub_account_id: id }) => id === pressed);
  return (
    <Alert visible={visible} onRequestClose={onClose}>
      <STText bold size={18} lineHeight={26} marginBottom={12}>
        {t('stock.transfer_choose_account.choose_account')}
      </STText>
      {accounts.map((account) => (
        <TouchArea
          key={account.sub_account_id}
          accessibilityLabel={`account_${account.sub_account_no}`}
          onPress={() => setPressed(account.sub_account_id)}
        >
          <HStack paddingVertical={12}>
            <STText>{nameOfSubAccount(account)}</STText>
            <CheckMark checked={account === chosen} />
          </HStack>
        </TouchArea>
      ))}
      <STButton
        marginTop={12}
        title={t('stock.transfer_choose_account.continue')}
        accessibilityLabel="continue"
        disabled={!chosen}
        onPress={() => chosen && onContinue(chosen)}
      />
    </Alert>
  );
};
