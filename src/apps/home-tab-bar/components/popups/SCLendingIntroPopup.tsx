import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { fromCDN } from '@/core/utils';
import { Alert, Box, Button, getWidth, Image, Text } from '@/libs/ui';
import { CloseButton } from './CloseButton';

const PICTURE = fromCDN('static/mavelo-apps-v2/home/lending/product_intro_banner.png');
const WIDTH = getWidth(100) - 48;

export interface PopupProps {
  visible: boolean;
  onClose: () => void;
}

/** Introduces the account at the savings partner. */
export const SCLendingIntroPopup = ({ visible, onClose }: PopupProps) => {
  const { t } = useTranslation();
  const goOn = () => {
    onClose();
    navigate('SCLendingHomeScreen');
  };
  return (
    <Alert
      visible={visible}
      onRequestClose={onClose}
      containerStyle={{ paddingHorizontal: 0, paddingVertical: 0, overflow: 'hidden' }}
    >
      <CloseButton testID="insurance-intro-popup" onPress={onClose} />
      <Image source={{ uri: PICTURE }} width={WIDTH} height={(WIDTH * 148) / 327} />
      <Box padding={24}>
        <Text bold size={18} lineHeight={26} textAlign="center">
          {t('sc_lending_intro_pop_up_new.title')}
        </Text>
        <Text textAlign="center" marginTop={8} marginBottom={24}>
          {t('sc_lending_intro_pop_up_new.description')}
        </Text>
        <Button
          label={t('sc_lending_intro_pop_up_new.cta')}
          testID="insurance_intro_banner.btn"
          onPress={goOn}
        />
      </Box>
    </Alert>
  );
};
