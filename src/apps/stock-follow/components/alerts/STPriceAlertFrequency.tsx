import { BellIcon } from 'phosphor-react-native/src/icons/Bell';
import { BellRingingIcon } from 'phosphor-react-native/src/icons/BellRinging';
import { useState } from 'react';
import { STAngleDownIcon } from '@/assets/icons/STAngleDownIcon';
import { StockPricingAlertFrequency } from '@/core/constants/stock';
import { useDisclosure } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STBottomMenuItem, STBottomSheet, STText, TouchArea } from '@/libs/ui';

const CHOICES = [
  { frequency: StockPricingAlertFrequency.EVERYDAY, name: 'everyday', Icon: BellRingingIcon },
  { frequency: StockPricingAlertFrequency.ONCE, name: 'once', Icon: BellIcon },
] as const;

interface STPriceAlertFrequencyProps {
  setAlertFrequencyValue: (frequency: StockPricingAlertFrequency) => void;
}

/** How often the customer wants to hear of it. */
export const STPriceAlertFrequency = ({ setAlertFrequencyValue }: STPriceAlertFrequencyProps) => {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<(typeof CHOICES)[number]>(CHOICES[0]);
  const { isVisible, onShow, onHide } = useDisclosure();
  const choose = (choice: typeof chosen) => {
    setAlertFrequencyValue(choice.frequency);
    setChosen(choice);
    onHide();
  };
  return (
    <Box marginTop={8} gap={8}>
      <STText color={themeColors.text80}>{t('stock.stock_price_alert.alert_frequency')}</STText>
      <TouchArea
        accessibilityLabel="choose-alert-frequency"
        flexDirection="row"
        alignItems="center"
        minHeight={48}
        padding={12}
        borderRadius={16}
        borderWidth={1}
        borderColor={themeColors.inputBorder}
        backgroundColor={themeColors.inputBackground}
        onPress={onShow}
      >
        <STText flex={1}>{t(`stock.stock_price_alert.title_${chosen.name}`)}</STText>
        <STAngleDownIcon width={16} height={16} fill={themeColors.text40} />
      </TouchArea>
      <STBottomSheet
        visible={isVisible}
        title={t('stock.stock_price_alert.alert_frequency')}
        onClose={onHide}
      >
        {CHOICES.map((choice) => (
          <STBottomMenuItem
            key={choice.name}
            isCheckbox
            checked={choice === chosen}
            icon={<choice.Icon size={20} color={themeColors.primary100} />}
            title={t(`stock.stock_price_alert.title_${choice.name}`)}
            description={t(`stock.stock_price_alert.description_${choice.name}`)}
            onPress={() => choose(choice)}
          />
        ))}
      </STBottomSheet>
    </Box>
  );
};
