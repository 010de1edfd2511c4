import { useIsPremium } from '@/core/state';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import type { PaymentBankInfo } from '../../constants/receivingAccounts';
import { SCREEN_WIDTH } from '../../sizing';

/** The logo of a bank that receives transfers. */
export const receivingBankLogo = (bankName: string, isPremium = false) =>
  fromCDN(`static/mavelo-apps-v2/payment-bank-info/${bankName}${isPremium ? '-premium' : ''}.png`);

export interface ReceivingAccountProps {
  accounts: readonly PaymentBankInfo[];
  selected?: PaymentBankInfo;
  onSelect: (account: PaymentBankInfo) => void;
  /** Accounts that bring a logo of their own show it. */
  usesOwnLogos?: boolean;
  /** Under the banks. */
  note?: string;
  ownerLabel?: TextKey;
}

/** The banks that a transfer can go to, to choose from when there are several. */
const AccountTiles = ({ accounts, selected, onSelect, usesOwnLogos }: ReceivingAccountProps) => {
  const isPremium = useIsPremium();
  const isChoice = accounts.length > 1;
  const frameOf = ({ accountNumber }: PaymentBankInfo) =>
    accountNumber === selected?.accountNumber ? themeColors.primary100 : themeColors.inputBorder;
  return (
    <Box flexDirection="row" flexWrap="wrap" gap={12}>
      {accounts.map((account, index) => (
        <TouchArea
          key={account.accountNumber}
          // Names the tap in events, where an account number has no place.
          testID={`bank-${index + 1}`}
          label={account.bankName}
          spokenLabel={account.bankName}
          paddingVertical={4}
          paddingHorizontal={12}
          borderRadius={12}
          backgroundColor={themeColors.background700}
          {...(isChoice && {
            width: SCREEN_WIDTH / 2.6,
            alignItems: 'center',
            borderWidth: 1,
            borderColor: frameOf(account),
          })}
          onPress={() => onSelect(account)}
        >
          <Image
            source={{
              uri:
                usesOwnLogos && account.bankUrl
                  ? account.bankUrl
                  : receivingBankLogo(account.bankName, isPremium),
            }}
            width={SCREEN_WIDTH / 4}
            height={SCREEN_WIDTH / 8}
            resizeMode="contain"
            useFastImage
            accessibilityLabel={account.bankName}
          />
        </TouchArea>
      ))}
    </Box>
  );
};

/** Where a transfer goes: the bank and the name on the account. */
export const ReceivingAccount = (props: ReceivingAccountProps) => {
  const { note, ownerLabel = 'bank_transfer.account_owner' } = props;
  const { t } = useTranslation();
  return (
    <>
      <Box gap={8}>
        <Text size={12} lineHeight={18} color={themeColors.text60}>
          {t('bank_transfer.receiver_bank')}
        </Text>
        <AccountTiles {...props} />
        {note ? (
          <Text size={12} lineHeight={18} color={themeColors.text60}>
            {note}
          </Text>
        ) : null}
      </Box>
      <Box>
        <Text size={12} lineHeight={18} color={themeColors.text60}>
          {t(ownerLabel)}
        </Text>
        <Text bold size={16} lineHeight={24}>
          {props.selected?.accountName}
        </Text>
      </Box>
    </>
  );
};
