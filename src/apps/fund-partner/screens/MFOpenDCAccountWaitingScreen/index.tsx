import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import { useEffect } from 'react';
import { getROVOVAccount, MFDCRegisterAction } from '@/core/funds';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Text } from '@/libs/ui';
import { OpeningResult } from '../../components/OpeningResult';
import { goOnWithOpening, leaveOpening } from '../../logic/openingResult';

/** The fund partner still looks at who asks for an account. With its decision the opening goes on. */
export const MFOpenDCAccountWaitingScreen = () => {
  const { t } = useTranslation();
  const { data: account, retry } = useFocusedRead(getROVOVAccount);
  const isDecided = !!account?.id && account.register_action !== MFDCRegisterAction.PENDING;
  useWhile(!isDecided, retry);
  useEffect(() => {
    if (isDecided) goOnWithOpening();
  }, [isDecided]);
  return (
    <OpeningResult
      badge={<ClockIcon size={32} weight="fill" color={themeColors.warning} />}
      title={t('mf_open_dc_waiting.title')}
      description={
        <Text size={16} lineHeight={24} textAlign="center" color={themeColors.text70}>
          {t('mf_open_dc_waiting.description')}
        </Text>
      }
      label={t('mf_open_dc_waiting.understood')}
      testIDScreen="mf_open_dc_account_waiting_screen"
      onPress={leaveOpening}
    />
  );
};
