import { startKyc } from '@/core/kyc';
import { goBack, navigate, replaceSteps, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  CloseButton,
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WSubmitButton,
} from '@/libs/ui';
import { ConditionItem } from './ConditionItem';
import { useConditions } from './useConditions';

const ID = 'withdraw_conditions_screen';

/** Shows what is left to do before money can be paid out, and then makes way for what the customer wanted. */
export const WithdrawConditionsScreen = () => {
  const { t } = useTranslation();
  const { nextScreen, otherParams, hideSignContract } = useRouteParams('WithdrawConditionsScreen');
  const { kyc, bank, contract, areMet } = useConditions(hideSignContract);

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('withdraw_conditions.title')}
        left={null}
        right={<CloseButton testID={`${ID}.close.touch_area`} onPress={goBack} />}
        testIDScreen={ID}
      />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 12 }}>
        <Text marginBottom={8} color={themeColors.text70}>
          {t('withdraw_conditions.brief')}
        </Text>
        <ConditionItem
          variation="kyc"
          accessibilityLabel="kyc"
          isDone={kyc.isDone}
          isHalfDone={kyc.isHalfDone}
          warningVariation={kyc.warning}
          onPress={() => startKyc('WithdrawConditionsScreen')}
          testIDScreen={ID}
        />
        <ConditionItem
          variation="bank"
          accessibilityLabel="bank"
          isDone={bank.isDone}
          isDisabled={bank.isDisabled}
          alternateBtn={bank.isAnother}
          warningVariation={bank.warning}
          onPress={() => navigate('UpdateBankScreen', { fromScreen: 'withdraw_conditions' })}
          testIDScreen={ID}
        />
        {hideSignContract ? null : (
          <ConditionItem
            variation="contract"
            accessibilityLabel="contract"
            isDone={contract.isDone}
            isDisabled={contract.isDisabled}
            onPress={() => navigate('ContractScreen')}
            testIDScreen={ID}
          />
        )}
      </ScrollView>
      <WSubmitButton
        label={t('common.continue')}
        accessibilityLabel="continue"
        disabled={!areMet}
        onPress={() => replaceSteps(['WithdrawConditionsScreen'], nextScreen, otherParams)}
        testIDScreen={ID}
      />
    </Box>
  );
};
