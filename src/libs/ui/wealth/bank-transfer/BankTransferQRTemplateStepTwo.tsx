import { BankIcon } from 'phosphor-react-native/src/icons/Bank';
import { BanksBg } from '@/assets/images/BanksBg';
import { BanksBgPremium } from '@/assets/images/BanksBgPremium';
import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { fromCDN } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Image } from '../../atoms/Image';
import { Text } from '../../atoms/Text';
import type { DeepLinkBank } from '../../constants/banks';
import { Carousel } from '../../molecules/Carousel';
import { SCREEN_HEIGHT } from '../../sizing';
import { WLink } from '../controls/WLink';
import { BankName, userBankLogo } from './BankSheet';
import { openBankApp } from './openBankApp';

export interface BankTransferQRTemplateStepTwoProps {
  /** The bank whose app makes the transfer. */
  userBank?: DeepLinkBank;
  /** Pictures that show how to pay a QR code in that app. */
  bankQrInstruction?: readonly string[];
  /** Opens the choice of banks. */
  handleSelectBank?: () => void;
  /** Called after each attempt to open the app, whether it opened or not. */
  onCallbackOpenBankApp?: () => void;
}

const SLIDE_HEIGHT = SCREEN_HEIGHT / 2;

const BankChoice = ({ onPress }: { onPress?: () => void }) => {
  const { t } = useTranslation();
  const Background = useIsPremium() ? BanksBgPremium : BanksBg;
  return (
    <Box gap={12} paddingBottom={16}>
      <Text textAlign="center">{t('bank_transfer.choose_bank_app')}</Text>
      <Box width="100%" aspectRatio={1.7} alignItems="center" justifyContent="center">
        <Box position="absolute" top={0} right={0} bottom={0} left={0}>
          <Background width="100%" height="100%" />
        </Box>
        <Button
          label={t('bank_transfer.choose_your_bank')}
          accessibilityLabel="choose-your-bank"
          leftLabel={<BankIcon size={18} color={themeColors.iconInButton} />}
          paddingHorizontal={32}
          onPress={onPress}
        />
      </Box>
    </Box>
  );
};

const UserBank = ({ bank }: { bank: DeepLinkBank }) => (
  <Box flexDirection="row" alignItems="center" gap={12}>
    <Image
      source={{ uri: userBankLogo(bank.bank_name) }}
      width={40}
      height={40}
      resizeMode="contain"
      useFastImage
    />
    <BankName bank={bank} />
  </Box>
);

/** Leads into the banking app, where the saved QR code is scanned. */
export const BankTransferQRTemplateStepTwo = ({
  userBank,
  bankQrInstruction = [],
  handleSelectBank,
  onCallbackOpenBankApp,
}: BankTransferQRTemplateStepTwoProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  if (!userBank) return <BankChoice onPress={handleSelectBank} />;

  const { bank_name: bankName, deeplink } = userBank;
  const openApp = async () => {
    if (!deeplink || !(await openBankApp(deeplink))) {
      logEvent('open_bank_error', {
        bank_name: bankName,
        error_type: deeplink ? `cannot open ${deeplink}` : 'have no deeplink',
        location: 'BankTransferQRTemplate',
      });
      showToast(t('bank_transfer.bank_app_not_supported'));
    }
    onCallbackOpenBankApp?.();
  };
  return (
    <Box gap={16} paddingBottom={16}>
      <Text textAlign="center">{t('bank_transfer.guiding_use_qr_on_bank_app', { bankName })}</Text>
      {bankQrInstruction.length > 0 && (
        <Carousel key={bankName} loop={false} autoplay={false}>
          {bankQrInstruction.map((path) => (
            <Image
              key={path}
              source={{ uri: fromCDN(path) }}
              width="100%"
              height={SLIDE_HEIGHT}
              resizeMode="contain"
              useFastImage
            />
          ))}
        </Carousel>
      )}
      <UserBank bank={userBank} />
      <Button
        label={t('bank_transfer.open_bank_app', { bankName })}
        accessibilityLabel="open-bank-app"
        onPress={openApp}
      />
      <WLink
        alignSelf="center"
        label={t('bank_transfer.other_bank')}
        testID="choose-other-bank"
        onPress={handleSelectBank}
      />
    </Box>
  );
};
