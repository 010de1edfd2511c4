import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, useAnnounced, WPinCheck } from '@/libs/ui';
import { NewPinPad } from '../../components/NewPinPad';
import { useUpdatePin } from './useUpdatePin';

const ID = 'update_pin_code_screen';
const PAD_ID = 'update_pin_code.screen';

export const UpdatePinCodeScreen = () => {
  const { t } = useTranslation();
  const { check, entry, isChecked } = useUpdatePin();
  useAnnounced(isChecked && !entry.isRepeating ? t('update_pin_code.input_new_pin') : undefined);

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      {check.isBlocked ? null : <NavigationBar title={t('update_pin_code.header')} testIDScreen={ID} />}
      {isChecked ? (
        <NewPinPad
          entry={entry}
          title={
            entry.isRepeating ? t('update_pin_code.confirm_new_pin') : t('update_pin_code.input_new_pin')
          }
          testIDScreen={PAD_ID}
        />
      ) : (
        <WPinCheck check={check} title={t('update_pin_code.input_current_pin')} testIDScreen={PAD_ID} />
      )}
    </Box>
  );
};
