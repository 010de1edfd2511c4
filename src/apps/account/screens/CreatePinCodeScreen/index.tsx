import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useBackHandler } from '@/core/hooks';
import { UpdateSuccessIcon } from '@/assets/icons/UpdateSuccessIcon';
import { goBack } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar } from '@/libs/ui';
import { enterScreen } from '@/platform/dialogs';
import { MessagePage } from '../../components/MessagePage';
import { NewPinPad } from '../../components/NewPinPad';
import { useCreatePin } from './useCreatePin';

const ID = 'create_pin_code_screen';

/** After a sign-up there is no way back to its steps: the account exists, and its code is used up. */
const useWayBack = ({ entry, isSigningUp }: ReturnType<typeof useCreatePin>) => {
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: !isSigningUp }), [navigation, isSigningUp]);
  useBackHandler(() => entry.back() || isSigningUp);
};

export const CreatePinCodeScreen = () => {
  const { t } = useTranslation();
  const creation = useCreatePin();
  const { entry, entrance, isSigningUp } = creation;
  useWayBack(creation);
  // Whoever has mistyped the first entry begins anew.
  const hasWayBack = !isSigningUp || (entry.isRepeating && !entrance.hasFailed);

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        testIDScreen={ID}
        {...(!hasWayBack && { left: null })}
        onBack={() => (entry.back() ? enterScreen() : goBack())}
      />
      {entrance.hasFailed ? (
        <MessagePage
          picture={<UpdateSuccessIcon width={160} height={160} />}
          title={t('create_pin_code.created')}
          text={t('create_pin_code.created_but_not_entered')}
          button={{ label: t('common.retry'), loading: entrance.isEntering, onPress: entrance.enter }}
          testIDScreen={ID}
        />
      ) : (
        <NewPinPad
          entry={entry}
          title={t('create_pin_code.title')}
          subtitle={entry.isRepeating ? t('create_pin_code.subtitle_confirm') : t('create_pin_code.subtitle')}
          testIDScreen={ID}
        />
      )}
    </Box>
  );
};
