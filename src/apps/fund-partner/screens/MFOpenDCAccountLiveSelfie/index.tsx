import { useIsFocused } from '@react-navigation/native';
import { Image, useWindowDimensions } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  Center,
  Loading,
  MFAccountExistedPopup,
  MFPopupMessage,
  SCREEN_PADDING_HORIZONTAL,
  Text,
} from '@/libs/ui';
import { Camera } from '@/platform/camera';
import { useDCRegisterTradingAccount } from './useDCRegisterTradingAccount';
import { useSelfiePhoto } from './useSelfiePhoto';

const ID = 'mf_open_dc_account_live_selfie_screen';
const MARGIN = 96;
const LARGEST = 320;

/** A picture of the customer's face, which the partner compares with the card. */
export const MFOpenDCAccountLiveSelfie = () => {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const size = Math.min(width - MARGIN, LARGEST);
  const isFocused = useIsFocused();
  const { camera, isAllowed, isReady, onReady, photo, isTaking, allow, capturePicture, retakePicture } =
    useSelfiePhoto();
  const { registerTradingAccount, isSending, notice, dismiss, leave } = useDCRegisterTradingAccount();

  return (
    <Box flex={1} padding={SCREEN_PADDING_HORIZONTAL}>
      <Text bold size={16} lineHeight={24} textAlign="center" marginTop={16} marginBottom={16}>
        {t('mf_open_account_live_selfie.description')}
      </Text>
      <Center flex={1}>
        <Center
          width={size}
          height={size}
          borderRadius={size / 2}
          overflow="hidden"
          backgroundColor={themeColors.mono10}
        >
          {isFocused && isAllowed && !photo ? (
            <Camera
              ref={camera}
              facing="front"
              subject="face"
              onReady={onReady}
              style={{ width: size, height: (size * 4) / 3 }}
            />
          ) : null}
          {photo ? <Image source={{ uri: photo }} style={{ width: size, height: size }} /> : null}
        </Center>
        {isAllowed === false ? (
          <Text marginTop={16} textAlign="center" color={themeColors.text70}>
            {t('mf_open_account_live_selfie.no_camera')}
          </Text>
        ) : null}
      </Center>
      {photo ? (
        <Box flexDirection="row" gap={12} paddingVertical={12}>
          <Button
            flex={1}
            variation="secondary"
            label={t('mf_open_account_live_selfie.retake_picture')}
            accessibilityLabel="retake_picture"
            onPress={retakePicture}
          />
          <Button
            flex={1}
            label={t('mf_open_account_live_selfie.use_this_picture')}
            accessibilityLabel="use_this_picture"
            onPress={() => registerTradingAccount(photo)}
          />
        </Box>
      ) : (
        <Box paddingVertical={12}>
          <Button
            label={t(
              isAllowed === false
                ? 'mf_open_account_live_selfie.allow_camera'
                : 'mf_open_account_live_selfie.take_picture',
            )}
            accessibilityLabel="take_picture"
            testIDScreen={ID}
            loading={isTaking}
            disabled={isAllowed !== false && !isReady}
            onPress={isAllowed === false ? allow : capturePicture}
          />
        </Box>
      )}
      <MFAccountExistedPopup visible={notice === 'account_existed'} onClose={dismiss} onUnderstood={leave} />
      <MFPopupMessage
        visible={notice === 'not_enough_age'}
        title={t('mf_open_dc_account.error.not_enough_age_title')}
        description={t('mf_open_dc_account.error.not_enough_age_content')}
        buttonLabel={t('mf_open_dc_account.understand_label')}
        onPressButton={leave}
        onClose={dismiss}
      />
      <Loading loading={isSending} testIDScreen={ID} />
    </Box>
  );
};
