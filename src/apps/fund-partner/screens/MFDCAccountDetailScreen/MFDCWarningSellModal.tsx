import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WarningIcon } from 'phosphor-react-native/src/icons/Warning';
import { sellableUnits } from '@/core/funds';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import {
  Box,
  CloseButton,
  ModalPanel,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WFacts,
  WSubmitButton,
} from '@/libs/ui';

const ID = 'mf_dc_warning_sell_modal';

interface MFDCWarningSellModalProps {
  isVisible: boolean;
  /** Units at the partner, and with us. */
  dcUnit: number;
  maveloUnit: number;
  fundCode: string;
  onChangeIsVisible: (isVisible: boolean) => void;
  onPressConfirm: () => void;
}

/** Tells whoever has units of a fund in two places that only those at the partner are sold here. */
export const MFDCWarningSellModal = ({
  isVisible,
  dcUnit,
  maveloUnit,
  fundCode,
  onChangeIsVisible,
  onPressConfirm,
}: MFDCWarningSellModalProps) => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const quantity = (units: number) => {
    const count = sellableUnits(units);
    return t('mf_account_detail.mf_quantity', { quantity: formatNumber(count), count });
  };
  const close = () => onChangeIsVisible(false);
  return (
    <ModalPanel isVisible={isVisible} onBackButtonPress={close} style={styles.wholeScreen}>
      <Box flex={1} paddingTop={top} backgroundColor={themeColors.background700}>
        <Box alignItems="flex-end" padding={SCREEN_PADDING_HORIZONTAL}>
          <CloseButton size={24} onPress={close} />
        </Box>
        <Box flex={1} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
          <WarningIcon size={40} weight="fill" color={themeColors.warning} />
          <Text bold size={18} lineHeight={26} marginTop={16}>
            {t('mf_account_detail.note_label')}
          </Text>
          <Text marginTop={8} marginBottom={24} color={themeColors.text70}>
            {t('mf_account_detail.note_content')}
          </Text>
          <Text bold marginBottom={8}>
            {fundCode}
          </Text>
          <WFacts
            facts={[
              [t('mf_account_detail.buy_from_mavelo'), quantity(maveloUnit)],
              [t('mf_account_detail.buy_from_dc'), quantity(dcUnit)],
              [t('mf_account_detail.total_quantity'), quantity(dcUnit + maveloUnit)],
            ]}
          />
        </Box>
        <WSubmitButton
          label={t('common.continue')}
          accessibilityLabel="press-continue"
          testIDScreen={ID}
          onPress={onPressConfirm}
        />
      </Box>
    </ModalPanel>
  );
};

const styles = StyleSheet.create({ wholeScreen: { justifyContent: 'flex-end' } });
