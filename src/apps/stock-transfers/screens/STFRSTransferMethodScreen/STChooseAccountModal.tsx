/*
 * Asks in an alert which sub-account is to receive the assets, and hands the whole account object
 * to the caller. The pressed row is kept as an id, and the chosen account is looked up from
 * `accounts` on each render, so the choice follows a list that has been read again. Closing is
 * left to the caller, who owns `visible`; going on doesn't close the alert by itself.
 */
import { useState } from 'react';
import type { PartnerSubAccount } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { Alert, CheckMark, HStack, STButton, STText, TouchArea, WUnread } from '@/libs/ui';
import { nameOfSubAccount } from '../../logic/subAccounts';

interface STChooseAccountModalProps {
  visible: boolean;
  accounts: readonly PartnerSubAccount[];
  /** The accounts could not be read: reads them again. */
  onRetry?: () => void;
  onContinue: (account: PartnerSubAccount) => void;
  onClose: () => void;
}

/** Which of the customer's sub-accounts at the partner receives the assets. */
export const STChooseAccountModal = (props: STChooseAccountModalProps) => {
  const { visible, accounts, onRetry, onContinue, onClose } = props;
  const { t } = useTranslation();
  // Outlives a closing while the caller keeps this component mounted, so the row pressed before is
  // still marked on the next opening.
  const [pressed, setPressed] = useState<string | null>();
  // A lone account counts as chosen without a press. With accounts A and B and B's id pressed, B
  // is found; before a press, or when the pressed id is no longer listed, this is undefined and
  // the button stays disabled.
  const chosen =
    accounts.length === 1 ? accounts[0] : accounts.find(({ sub_account_id: id }) => id === pressed);
  return (
    <Alert visible={visible} onRequestClose={onClose} onBackdropPress={onClose}>
      <STText bold size={18} lineHeight={26} marginBottom={12}>
        {t('stock.transfer_choose_account.choose_account')}
      </STText>
      {onRetry ? <WUnread what={t('common.data')} onRetry={onRetry} testIDScreen="transfer_method" /> : null}
      {accounts.map((account) => (
        <TouchArea
          key={account.sub_account_id}
          // The number takes transfers, so events have no place for it.
          accessibilityLabel={`account_${account.sub_account_type}`}
          label={nameOfSubAccount(account)}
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
