import { Image } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, CheckMark, STSelect, STText } from '@/libs/ui';
import type { DepositBank, DepositBranch } from '../../api/banks';

interface RowProps {
  /** The picture in Base64. */
  logo?: string | null;
  name?: string | null;
  isChosen: boolean;
}

const Row = ({ logo, name, isChosen }: RowProps) => (
  <Box flexDirection="row" alignItems="center" gap={12} paddingVertical={12}>
    {logo ? (
      <Center width={40} height={40} borderRadius={20} backgroundColor={themeColors.white}>
        <Image source={{ uri: `data:image/png;base64,${logo}` }} style={{ width: 18, height: 18 }} />
      </Center>
    ) : null}
    <STText flex={1}>{name}</STText>
    <CheckMark checked={isChosen} />
  </Box>
);

interface BankChoiceProps {
  banks: readonly DepositBank[];
  chosen?: DepositBank;
  onChoose: (bank: DepositBank) => void;
}

export const BankChoice = ({ banks, chosen, onChoose }: BankChoiceProps) => {
  const { t } = useTranslation();
  return (
    <STSelect
      data={banks}
      keyExtractor={({ code }, index) => code ?? `${index}`}
      label={chosen?.name}
      placeholder={t('stock.ws_deposit.choose_bank')}
      selectionPopUpTitle="stock.ws_deposit.choose_bank"
      renderItem={({ item }) => (
        <Row logo={item.base64Logo} name={item.name} isChosen={item.code === chosen?.code} />
      )}
      onSelect={onChoose}
    />
  );
};

interface BranchChoiceProps {
  bank?: DepositBank;
  chosen?: DepositBranch;
  onChoose: (branch: DepositBranch) => void;
}

export const BranchChoice = ({ bank, chosen, onChoose }: BranchChoiceProps) => {
  const { t } = useTranslation();
  return (
    <STSelect
      disabled={!bank}
      data={bank?.branch ?? []}
      keyExtractor={({ bankAccount }, index) => bankAccount ?? `${index}`}
      label={chosen?.branchName}
      placeholder={t('stock.ws_deposit.choose_branch')}
      selectionPopUpTitle="stock.ws_deposit.choose_branch"
      renderItem={({ item }) => (
        <Row name={item.branchName} isChosen={item.branchName === chosen?.branchName} />
      )}
      onSelect={onChoose}
    />
  );
};
