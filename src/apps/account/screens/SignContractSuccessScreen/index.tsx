import { SuccessAnimation } from '@/assets/animations/SuccessAnimation';
import { popTo, useRouteParams, useWayOut } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CloseButton, Box, NavigationBar } from '@/libs/ui';
import { MessagePage } from '../../components/MessagePage';
import { useContractBack } from '../../logic/useContractBack';

const ID = 'sign_contract_success_screen';

/** The contract is signed; the customer goes back to where it was asked for. */
export const SignContractSuccessScreen = () => {
  const { t } = useTranslation();
  const { preventGoBack = false, backToScreen = 'HomeScreen' } = useRouteParams('SignContractSuccessScreen');
  useContractBack(preventGoBack);
  const wayOut = useWayOut();
  const leave = () => void wayOut(() => popTo(backToScreen));
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('sign_contract_success.title')}
        left={null}
        right={<CloseButton testID={`${ID}.close.touch_area`} onPress={leave} />}
        testIDScreen={ID}
      />
      <MessagePage
        picture={<SuccessAnimation />}
        title={t('sign_contract_success.sign_contract_success_title')}
        text={t('sign_contract_success.sign_contract_success_desc')}
        button={{
          label: t('sign_contract_success.done'),
          accessibilityLabel: 'show_confirm',
          onPress: leave,
        }}
        testIDScreen={ID}
      />
    </Box>
  );
};
