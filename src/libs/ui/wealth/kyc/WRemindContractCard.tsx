import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { RemindContract } from '@/assets/images/RemindContract';
import { openContractStep, useSavingContract } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, useLatest } from '@/core/utils';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { WButton } from '../controls/WButton';
import { ContractReason } from './WSignContractIntro';

const REASONS = [
  'remind_contract_card.sign_contract_desc_1',
  'remind_contract_card.sign_contract_desc_2',
  'remind_contract_card.sign_contract_desc_3',
] as const;

const Amount = ({ amount, isLoading }: { amount: number; isLoading: boolean }) => {
  if (isLoading) return <ActivityIndicator size="small" color={themeColors.primary100} />;
  return (
    <Text bold size={18} lineHeight={26} color={themeColors.primary100}>
      {amount > 0 ? formatNumber(amount, { showCurrency: true }) : '-----'}
    </Text>
  );
};

const Header = (props: { amount: number; isLoading: boolean }) => {
  const { t } = useTranslation();
  return (
    <Box height={78} paddingHorizontal={16} justifyContent="center" backgroundColor={themeColors.primary10}>
      <Box style={[StyleSheet.absoluteFill, styles.picture]}>
        <RemindContract width={96} height={96} />
      </Box>
      <Text size={12} lineHeight={18}>
        {t('remind_contract_card.saving_wait_for_active')}
      </Text>
      <Box alignItems="flex-start">
        <Amount {...props} />
      </Box>
    </Box>
  );
};

const Reminder = (frame: BoxProps) => {
  const { t } = useTranslation();
  const { step, showContractBanner, loading, totalSignContractSavings, syncContractStatus } =
    useSavingContract();
  const sync = useLatest(syncContractStatus);
  useEffect(() => void sync.current(), [sync]);
  if (!showContractBanner) return null;
  return (
    <Box
      marginHorizontal={24}
      marginBottom={24}
      borderRadius={16}
      overflow="hidden"
      backgroundColor={themeColors.surfacePrimary}
      {...frame}
    >
      <Header amount={totalSignContractSavings} isLoading={loading} />
      <Box padding={16}>
        <Text bold size={16} lineHeight={24}>
          {t('remind_contract_card.sign_contract')}
        </Text>
        {REASONS.map((reason) => (
          <ContractReason key={reason} text={t(reason)} />
        ))}
        <WButton
          marginTop={16}
          minHeight={40}
          label={t('remind_contract_card.do_it')}
          onPress={() => openContractStep(step)}
        />
      </Box>
    </Box>
  );
};

/** Shown while saved money waits for the service contract. Whoever has signed is asked about nothing. */
export const WRemindContractCard = (frame: BoxProps) =>
  useAppSelector(({ user }) => user?.confirm_contract) ? null : <Reminder {...frame} />;

const styles = StyleSheet.create({ picture: { alignItems: 'flex-end', justifyContent: 'center' } });
