import { BellRingingIcon } from 'phosphor-react-native/src/icons/BellRinging';
import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { Collapsible } from '../templates/Collapsible';

/** What a customer has to know who holds funds with us while the partner offers its own. */
export const MFWarningCollapsible = (box: BoxProps) => {
  const { t } = useTranslation();
  return (
    <Box padding={16} marginBottom={16} borderRadius={12} backgroundColor={themeColors.warning10} {...box}>
      <Collapsible
        accessibilityLabel="mf_warning"
        title={(isOpen) => (
          <Box flexDirection="row" alignItems="center" gap={12}>
            <BellRingingIcon size={24} color={themeColors.warning} />
            <Text semiBold flex={1}>
              {t('mf_listing_warning.title')}
            </Text>
            <Box transform={[{ rotate: isOpen ? '180deg' : '0deg' }]}>
              <CaretDownIcon size={14} color={themeColors.text80} />
            </Box>
          </Box>
        )}
        content={() => <Text marginTop={12}>{t('mf_listing_warning.description')}</Text>}
      />
    </Box>
  );
};
