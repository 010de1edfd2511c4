import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { dayjs, serverNow } from '@/core/utils';

interface HomeConfig {
  force_sign_new_contract: { enabled?: boolean; date?: string };
}

/** From a configured day on, who signed the service contract earlier must sign the new one. */
export const useNewContract = () => {
  const { data } = useQueryDocument<HomeConfig>(DocumentPath.home_config);
  const { enabled, date } = data.force_sign_new_contract ?? {};
  const isDue = useAppSelector(
    ({ user }) =>
      Boolean(enabled && date && user?.confirm_contract) &&
      dayjs(serverNow()).isAfter(date) &&
      dayjs(user?.contract_signed_at).isBefore(date),
  );
  const isFocused = useIsFocused();
  const [isClosed, setIsClosed] = useState(false);
  // Whoever comes back without having signed is asked again.
  useFocusEffect(useCallback(() => setIsClosed(false), []));

  const onClose = () => setIsClosed(true);
  const onSignNewContract = () => {
    onClose();
    navigate('ContractScreen', { preventGoBack: false, backToScreen: 'HomeScreen' });
  };
  return { isVisible: isDue && isFocused && !isClosed, dateForce: date, onClose, onSignNewContract };
};
