import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { RichText } from '@/libs/ui';
import { OpeningResult } from '../../components/OpeningResult';
import { startTrading } from '../../logic/openingResult';

/** The account at the fund partner is open. */
export const MFOpenDCAccountSuccess = () => {
  const { t } = useTranslation();
  const accountId = useAppSelector(({ dcAccount }) => dcAccount.user?.partner_account_number) ?? '--';
  return (
    <OpeningResult
      badge={<CheckCircleIcon size={32} weight="fill" color={themeColors.positive100} />}
      title={t('mf_open_dc_success.title')}
      description={
        <RichText
          text="mf_open_dc_success.description"
          values={{ accountId }}
          size={16}
          lineHeight={24}
          textAlign="center"
          color={themeColors.text70}
        />
      }
      label={t('mf_open_dc_success.trading')}
      testIDScreen="mf_open_dc_account_success_screen"
      onPress={startTrading}
    />
  );
};
