import { MF_DC_CONTACT_INFO, useGetBankInfoDc } from '@/core/funds';
import { goBack, navigate, popTo, useRouteParams } from '@/core/navigation';
import { useUserBankInfo } from '@/core/session';
import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WButton,
  TextLink,
} from '@/libs/ui';
import { openUrl } from '@/platform/open-url';
import { BankItem } from './BankItem';
import { BankSection } from './BankSection';
import { Hotline } from './Hotline';
import { SecuritiesBanks } from './SecuritiesBanks';

const ID = 'update_bank_done_screen';

const BACK = {
  withdraw_conditions: 'WithdrawConditionsScreen',
  home: 'HomeTabBar',
  st_withdraw_success: 'STFRSWithdrawalSuccess',
  real_estate: 'REPackageListingScreen',
  update_info: 'UserProfileScreen',
} as const;

/** The fund partner keeps an account of its own, and changes it itself. */
const FundPartnerBank = () => {
  const { t } = useTranslation();
  const bank = useGetBankInfoDc();
  if (!bank) return null;
  const { phone: hotline, email } = MF_DC_CONTACT_INFO;
  return (
    <BankSection title={t('update_bank.dc_bank_title')} description={t('update_bank.dc_bank_description')}>
      <BankItem bankName={bank.bank_name} accountNumber={bank.account_number} />
      <Text>{t('update_bank.update_dc_bank_info')}</Text>
      <Hotline number={hotline} />
      <Text>
        <Trans
          i18nKey="update_bank.email"
          values={{ email }}
          components={{ value: <TextLink onPress={() => void openUrl(`mailto:${email}`)} /> }}
        />
      </Text>
    </BankSection>
  );
};

/** The bank accounts to which the customer's money goes. */
export const UpdateBankDoneScreen = () => {
  const { t } = useTranslation();
  const { fromScreen } = useRouteParams('UpdateBankDoneScreen');
  const bank = useUserBankInfo();
  const update = () => navigate('UpdateBankScreen', { fromScreen });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('update_bank.title')}
        onBack={() => (fromScreen === 'default' ? goBack() : popTo(BACK[fromScreen ?? 'update_info']))}
        testIDScreen={ID}
      />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 32 }}>
        <BankSection
          title={t('update_bank.mavelo_bank_title')}
          description={t('update_bank.mavelo_bank_description')}
        >
          {bank ? (
            <BankItem bankName={bank.bank_name} accountNumber={bank.account_number}>
              <Button
                label={t('update_bank.update')}
                accessibilityLabel="update_bank"
                minHeight={36}
                paddingHorizontal={16}
                onPress={update}
                testIDScreen={ID}
              />
            </BankItem>
          ) : (
            <WButton
              variation="secondary"
              minHeight={46}
              borderWidth={1}
              borderColor={themeColors.primary100}
              label={t('update_bank.add_bank')}
              accessibilityLabel="add_bank"
              onPress={update}
            />
          )}
        </BankSection>
        <SecuritiesBanks />
        <FundPartnerBank />
      </ScrollView>
    </Box>
  );
};
