import type { ReactNode } from 'react';
import { RodizoLogoNoBG } from '@/assets/icons/RodizoLogoNoBG';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, CheckMark, GroupTitle, Image, Text, TouchArea } from '@/libs/ui';
import type { Transfer } from '../api/outcome';

interface STRodizoAccountSelectionProps {
  accountNo?: string | null;
  /** Names the choice in reports, which don't hear of a number that takes transfers. */
  name: string;
  selected: boolean;
  accountDescription?: string | null;
  /** A picture's address, or what is drawn; the partner's logo unless given. */
  accountLogo?: ReactNode;
  onPress: () => void;
}

/** An account that can be chosen: of the customer at the partner, or at a bank. */
export const STRodizoAccountSelection = (props: STRodizoAccountSelectionProps) => {
  const { accountNo, name, selected, accountDescription, onPress } = props;
  const { accountLogo = <RodizoLogoNoBG width={32} height={32} /> } = props;
  return (
    <TouchArea
      accessibilityLabel={`select-bank-${name}`}
      label={name}
      spokenLabel={[accountNo, accountDescription].join(' ')}
      isChosen={selected}
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={12}
      borderRadius={12}
      borderWidth={1}
      borderColor={selected ? themeColors.primary100 : themeColors.inputBorder}
      backgroundColor={themeColors.surfacePrimary}
      onPress={() => !selected && onPress()}
    >
      <Center
        width={44}
        height={44}
        borderRadius={22}
        overflow="hidden"
        backgroundColor={themeColors.background700}
      >
        {typeof accountLogo === 'string' ? (
          <Image source={{ uri: accountLogo }} width={32} height={32} resizeMode="contain" />
        ) : (
          accountLogo
        )}
      </Center>
      <Box flex={1}>
        <Text bold>{accountNo ?? '---'}</Text>
        <Text size={12} lineHeight={18} color={themeColors.text70}>
          {accountDescription ?? '---'}
        </Text>
      </Box>
      <CheckMark checked={selected} />
    </TouchArea>
  );
};

/** What the customer chooses among. */
export const Choice = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box gap={8}>
    <GroupTitle>{title}</GroupTitle>
    {children}
  </Box>
);

/** The customer's other sub-accounts, one of which receives what leaves this one. */
export const ReceiverChoice = ({
  transfer,
  accounts,
  chosen,
  onChoose,
}: {
  transfer: Transfer;
  accounts: readonly string[];
  chosen?: string;
  onChoose: (accountNo: string) => void;
}) => {
  const { t } = useTranslation();
  return (
    <Choice title={t(`stock.${transfer}.receive_account`)}>
      {accounts.map((accountNo, place) => (
        <STRodizoAccountSelection
          key={accountNo}
          accountNo={accountNo}
          name={`internal-${place + 1}`}
          accountDescription={t(`stock.${transfer}.internal_account`)}
          selected={accountNo === chosen}
          onPress={() => onChoose(accountNo)}
        />
      ))}
    </Choice>
  );
};
