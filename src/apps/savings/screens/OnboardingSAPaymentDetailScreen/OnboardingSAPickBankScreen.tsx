import { useTranslation } from '@/core/texts';
import type { DeepLinkBank } from '@/libs/ui';
import { BackAndOn } from './BackAndOn';
import { BankGrid } from './BankGrid';
import { RoadScreen } from './RoadScreen';
import type { RoadScreenProps } from './roads';
import { useOpenBank } from './useOpenBank';

/** Opens the banking app; the details to copy wait here for the way back. */
export const OnboardingSAPickBankScreen = ({
  navigation,
  route: { params },
}: RoadScreenProps<'OnboardingSAPickBankScreen'>) => {
  const { t } = useTranslation();
  const openBank = useOpenBank('OnboardingSAPickBankScreen');
  const goOn = () => navigation.navigate('OnboardingSABankInfoScreen', params);
  const pick = async (bank: DeepLinkBank) => {
    await openBank(bank);
    goOn();
  };
  return (
    <RoadScreen
      step={1}
      title={t('onboarding_sa_payment_detail.pick_bank.open_your_bank_app')}
      footer={
        <BackAndOn
          backLabel={t('onboarding_sa_payment_detail.pick_bank.back')}
          onBack={navigation.goBack}
          label={t('onboarding_sa_payment_detail.pick_bank.continue')}
          accessibilityLabel="continue"
          tapId="continue"
          onPress={goOn}
        />
      }
    >
      <BankGrid onPick={pick} />
    </RoadScreen>
  );
};
