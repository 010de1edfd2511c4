import type { Icon } from 'phosphor-react-native';
import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { HandCoinsIcon } from 'phosphor-react-native/src/icons/HandCoins';
import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  BottomSheet,
  Box,
  Center,
  Loading,
  RequirePincodeAlert,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  WSubmitButton,
  WUpdateKycModal,
  type BottomSheetRef,
} from '@/libs/ui';
import type { SavingsContract } from '../../api/contracts';
import { useTakeOut } from './useTakeOut';

const ID = 'savings_kafi_contract_detail_screen';

interface WayProps {
  icon: Icon;
  title: string;
  description: string;
  accessibilityLabel: string;
  onPress: () => void;
}

const Way = ({ icon: WayIcon, title, description, ...area }: WayProps) => (
  <TouchArea
    flexDirection="row"
    alignItems="center"
    gap={12}
    padding={16}
    borderRadius={12}
    backgroundColor={themeColors.primary5}
    {...area}
  >
    <Center width={40} height={40} borderRadius={20} backgroundColor={themeColors.primary10}>
      <WayIcon size={20} color={themeColors.primary100} />
    </Center>
    <Box flex={1}>
      <Text bold>{title}</Text>
      <Text color={themeColors.text70}>{description}</Text>
    </Box>
  </TouchArea>
);

/** Takes a part of the contract out, or all of it. */
export const TakeOut = ({ contract }: { contract: SavingsContract }) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  const { begin, kycUpdate, pinAlert, withdraw, settle, isChecking, notice } = useTakeOut(contract);
  const choose = (start: () => void) => () => {
    sheet.current?.close();
    start();
  };
  return (
    <>
      <WSubmitButton
        label={t('saving_kafi_contract.take_out')}
        accessibilityLabel="take-out"
        testIDScreen={ID}
        onPress={() => begin(() => sheet.current?.present())}
      />
      <BottomSheet ref={sheet}>
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingBottom={24 + bottom} gap={12}>
          <Text bold size={18} lineHeight={26} marginTop={8} marginBottom={8}>
            {t('saving_kafi_contract.method_title')}
          </Text>
          <Way
            icon={HandCoinsIcon}
            title={t('saving_kafi_contract.method_withdraw')}
            description={t('saving_kafi_contract.method_withdraw_description')}
            accessibilityLabel="withdraw-part"
            onPress={choose(withdraw)}
          />
          <Way
            icon={CheckCircleIcon}
            title={t('saving_kafi_contract.method_settle')}
            description={t('saving_kafi_contract.method_settle_description')}
            accessibilityLabel="settle"
            onPress={choose(settle)}
          />
        </Box>
      </BottomSheet>
      <Loading loading={isChecking} useAsViewLayer testIDScreen={ID} />
      {notice}
      <RequirePincodeAlert visible={pinAlert.isVisible} onClose={pinAlert.onHide} />
      <WUpdateKycModal isVisible={kycUpdate.isVisible} onCloseModal={kycUpdate.onHide} />
    </>
  );
};
