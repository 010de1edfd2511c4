import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromSeparatedCDN } from '@/core/utils';
import { Box, Button, Loading, Text } from '@/libs/ui';
import { KYCTextInput } from '../../components';
import { KYCPage } from '../../components/KYCPage';
import { ReadOnlyInput } from '../../components/ReadOnlyInput';
import { ErrorText, ImagePicker } from './parts';
import { useManualKYC } from './useManualKYC';

const ID = 'kyc_manual_screen';

const KINDS = {
  hc: 'kyc.manual_kyc.passport_label',
  cmtnd: 'kyc.manual_kyc.identity_card',
  cccd: 'kyc.manual_kyc.citizen_identification',
} as const;

const Pictures = ({ title, paths }: { title: string; paths: (string | undefined)[] }) => (
  <>
    <Text bold size={16} lineHeight={24} marginTop={24} marginBottom={12}>
      {title}
    </Text>
    <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" rowGap={16}>
      {paths.map((path, index) => (
        <ImagePicker key={index} uri={path ? fromSeparatedCDN(path) : ''} />
      ))}
    </Box>
  </>
);

/** Puts the check before a person when the app could not verify it. */
export const KYCManualScreen = () => {
  const { t } = useTranslation();
  const { useAsTemplate } = useRouteParams('KYCManualScreen');
  const { kyc, name, changeName, mark, isSending, send } = useManualKYC(useAsTemplate);
  const field = (part: 'firstName' | 'lastName', accessibilityLabel: string) => ({
    value: name[part],
    onChangeText: changeName(part),
    borderColor: mark === part ? themeColors.destructive : undefined,
    backgroundColor: themeColors.inputBackground,
    fontSize: 16,
    accessibilityLabel,
    testIDScreen: ID,
  });
  const errorOf = (part: 'firstName' | 'lastName') =>
    mark === part ? t('kyc.manual_kyc.empty_error_message') : '';
  const cardSides = [kyc.uploadedFrontImagePath, kyc.uploadedBackImagePath];
  return (
    <KYCPage useAsTemplate={useAsTemplate} testIDScreen={ID}>
      <KYCTextInput
        label={t('kyc.manual_kyc.last_name_label')}
        placeholder="Trần"
        {...field('lastName', 'last_name')}
      />
      <ErrorText message={errorOf('lastName')} testID={`${ID}.last_name_error.text`} />
      <KYCTextInput
        label={
          <>
            {t('kyc.manual_kyc.first_name_label')} <Text color={themeColors.destructiveText}>*</Text>
          </>
        }
        placeholder="Văn A"
        {...field('firstName', 'first_name')}
      />
      <ErrorText message={errorOf('firstName')} testID={`${ID}.first_name_error.text`} />
      <ReadOnlyInput
        label={t('kyc.manual_kyc.document_type')}
        value={t(KINDS[kyc.method ?? 'cccd'])}
        backgroundColor={themeColors.mono5}
      />
      <Pictures
        title={t('kyc.manual_kyc.document_image_label')}
        paths={kyc.method === 'hc' ? cardSides.slice(0, 1) : cardSides}
      />
      <Pictures
        title={t('kyc.manual_kyc.selfie_image_label')}
        paths={[kyc.uploadedSelfiePath, kyc.uploadedSelfieLeftPath, kyc.uploadedSelfieRightPath]}
      />
      <Button
        label={t('kyc.manual_kyc.send')}
        accessibilityLabel="send_kyc_manually"
        testIDScreen={ID}
        marginTop={32}
        onPress={send}
      />
      <Loading loading={isSending} testIDScreen={ID} />
    </KYCPage>
  );
};
