import { RodizoLogo } from '@/assets/icons/RodizoLogo';
import { goBack } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { WResultScreen } from '@/libs/ui';

/** The sub-account that trades with a loan is there. */
export const STRodizoCreateMarginSubAccountSuccessScreen = () => {
  const { t } = useTranslation();
  return (
    <WResultScreen
      status="success"
      logo={<RodizoLogo />}
      title={t('stock.rodizo_open_margin_account.open_account_success')}
      description={t('stock.rodizo_open_margin_account.open_account_success_description')}
      button={{
        label: t('stock.rodizo_open_margin_account.complete'),
        accessibilityLabel: 'complete',
        onPress: goBack,
      }}
      testIDScreen="STRodizoCreateMarginSubAccountSuccessScreen"
    />
  );
};
