import { InfinityIcon } from 'phosphor-react-native/src/icons/Infinity';
import { ArrowDownIcon } from 'phosphor-react-native/src/icons/ArrowDown';
import { useEffect, useState } from 'react';
import { CircleInfo } from '@/assets/icons/CircleInfo';
import { useDisclosure, useInterestRateString } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useSuggestedAmounts } from '@/core/onboarding/config';
import { initFS } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  HStack,
  LoadingDots,
  RichText,
  Text,
  TouchArea,
  TSPopupMessage,
  WStepPage,
  WSubmitButton,
} from '@/libs/ui';
import { CloseBar } from '../../components/CloseBar';
import { OtherAmount } from '../../components/OtherAmount';
import { SuggestAmountSelection } from '../../components/SuggestAmountSelection';

const ID = 'deposit_fs_flow_screen';

/** The product that the money goes to, with what it is. */
const Product = () => {
  const { t } = useTranslation();
  const { isVisible, onShow, onHide } = useDisclosure();
  const rate = useInterestRateString(useAppSelector(({ fs }) => fs.latestOffer?.interest_rate));
  return (
    <Box alignItems="center" gap={12}>
      <ArrowDownIcon size={24} color={themeColors.primary100} />
      <HStack
        gap={8}
        paddingHorizontal={16}
        paddingVertical={8}
        borderRadius={100}
        backgroundColor={themeColors.primary5}
      >
        <InfinityIcon size={24} color={themeColors.primary100} />
        <Text semiBold>{t('onboarding_deposit_fs_flow.flexible_saving')}</Text>
        <TouchArea
          label="information"
          spokenLabel={t('onboarding_deposit_fs_flow.information_title')}
          testID={`${ID}.information.touch_area`}
          onPress={onShow}
        >
          <CircleInfo width={20} height={20} fill={themeColors.primary100} />
        </TouchArea>
      </HStack>
      <TSPopupMessage
        visible={isVisible}
        title={t('onboarding_deposit_fs_flow.information_title')}
        description={
          <RichText
            text="onboarding_deposit_fs_flow.information_content"
            values={{ rate }}
            color={themeColors.text80}
          />
        }
        buttonLabel={t('common.understood')}
        onPressButton={onHide}
        onClose={onHide}
      />
    </Box>
  );
};

/** The first deposit of a new customer, into flexible savings. */
export const DepositFSFlowScreen = () => {
  const { t } = useTranslation();
  const [isLoading, setIsLoading] = useState(true);
  const [amount, setAmount] = useState(0);
  const suggestions = useSuggestedAmounts('fs');
  useEffect(() => void initFS().finally(() => setIsLoading(false)), []);

  return (
    <WStepPage
      bar={<CloseBar leadsHome testIDScreen={ID} />}
      title={t('onboarding_deposit_fs_flow.deposit_to_mavelo')}
      isTitleCentred
      footer={
        <WSubmitButton
          label={t('deposit.confirm')}
          accessibilityLabel="confirm"
          disabled={!amount}
          testIDScreen={ID}
          onPress={() =>
            navigate('FSDepositConfirmScreen', { amount, inputFromScreen: 'DepositFSFlowScreen' })
          }
        />
      }
    >
      {isLoading ? (
        <Center height={300}>
          <LoadingDots />
        </Center>
      ) : (
        <>
          <Product />
          <Text bold size={16} lineHeight={24} marginTop={8}>
            {t('onboarding_deposit_fs_flow.choose_your_deposit_amount')}
          </Text>
          <SuggestAmountSelection data={suggestions} onValueChange={setAmount} testIDScreen={ID} />
          <OtherAmount
            label={t('onboarding_deposit_fs_flow.input_another_amount')}
            onPress={() => navigate('FSDepositInputScreen', { fromScreen: 'DepositFSFlowScreen' })}
            testIDScreen={ID}
          />
        </>
      )}
    </WStepPage>
  );
};
