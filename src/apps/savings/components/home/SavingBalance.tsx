import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { Box, WBalanceCard, WButton } from '@/libs/ui';

export interface SavingBalanceProps {
  /** In dong; nothing until it is known. */
  totalSavingBalance?: number;
  interestAmount?: number;
  isLoading?: boolean;
  /** Takes the place of the deposit. */
  onOverridePressCard?: () => void;
}

const ID = 'saving_home_screen.total_saving_card';

const deposit = () => navigate('TSSavingInputScreen', { quickFlow: true, source: 'saving_home' });

/** What the customer has saved in all. */
export const SavingBalance = (props: SavingBalanceProps) => {
  const { totalSavingBalance: total, interestAmount, isLoading, onOverridePressCard } = props;
  const { t } = useTranslation();
  const isUnread = total === undefined && !isLoading;
  return (
    <Box marginBottom={16}>
      <WBalanceCard
        label={t('sa_home.total_saving')}
        showLabel={t('sa_home.show_label')}
        hideLabel={t('sa_home.hidden_label')}
        total={total}
        isLoading={isLoading}
        profit={total === undefined ? undefined : (interestAmount ?? 0)}
        signOnZero="positive"
        note={isUnread ? t('sa_home.balance_unknown') : undefined}
        onOpen={() => navigate('SavingPortfolioScreen')}
        openLabel="press-go-to-saving-portfolio"
        openTestID={`${ID}_saving_portfolio_management.touch_area`}
        testID={ID}
      >
        <WButton
          marginTop={16}
          minHeight={46}
          label={t('common.deposit')}
          accessibilityLabel="total_saving_card_saving_deposit"
          onPress={onOverridePressCard ?? deposit}
        />
      </WBalanceCard>
    </Box>
  );
};
