import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ROVOVLogo } from '@/assets/icons/ROVOVLogo';
import { getROVOVAccount, MFDCRegisterAction } from '@/core/funds';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { WResultScreen } from '@/libs/ui';
import { goOnWithOpening, leaveOpening } from '../../logic/openingResult';

/** The fund partner still looks at who asks for an account. With its decision the opening goes on. */
export const MFOpenDCAccountWaitingScreen = () => {
  const { t } = useTranslation();
  const { data: account, retry } = useFocusedRead(getROVOVAccount);
  const isDecided = !!account?.id && account.register_action !== MFDCRegisterAction.PENDING;
  useWhile(!isDecided, retry);
  // Nobody is called away from what they have opened meanwhile.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isDecided && isFocused) goOnWithOpening();
  }, [isDecided, isFocused]);
  return (
    <WResultScreen
      status="pending"
      logo={<ROVOVLogo width={64} height={64} />}
      title={t('mf_open_dc_waiting.title')}
      description={t('mf_open_dc_waiting.description')}
      button={{
        label: t('mf_open_dc_waiting.understood'),
        accessibilityLabel: 'go_on',
        onPress: leaveOpening,
      }}
      testIDScreen="mf_open_dc_account_waiting_screen"
    />
  );
};
