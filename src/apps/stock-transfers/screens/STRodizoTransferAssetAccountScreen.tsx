/*
 * Tells a customer without a partner account that one is needed, and leads to opening it. The
 * screen reads nothing and makes no check of its own, so whoever navigates here has to know that
 * the account is missing.
 */
import { RodizoSquareLogo } from '@/assets/icons/RodizoSquareLogo';
import { navigate } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { setStartRodizoOpenAccountFrom } from '@/core/state/slices/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, NavigationBar, STText, WSubmitButton } from '@/libs/ui';

/** Assets can only move to whoever has an account at the partner. */
export const STRodizoTransferAssetAccountScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const text = 'stock.rodizo_transfer_asset_account_screen';
  // Stores this screen's name as the starting point before navigating, so that it is already in
  // place when the introduction opens. The name is a plain string and has to change along with the
  // route.
  const openAccount = () => {
    dispatch(setStartRodizoOpenAccountFrom('STRodizoTransferAssetAccountScreen'));
    navigate('STRodizoIntroductionScreen');
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t(`${text}.title`)} centerTitle={false} testIDScreen="transfer_account" />
      <Center flex={1} padding={32} gap={12}>
        <RodizoSquareLogo width={80} height={80} />
        <STText bold size={16} lineHeight={24} textAlign="center" marginTop={12}>
          {t(`${text}.open_account_rodizo`)}
        </STText>
        <STText textAlign="center" color={themeColors.text60}>
          {t(`${text}.open_account_rodizo_description`)}
        </STText>
      </Center>
      <WSubmitButton
        label={t(`${text}.open_account`)}
        accessibilityLabel="open-account"
        onPress={openAccount}
      />
    </Box>
  );
};
