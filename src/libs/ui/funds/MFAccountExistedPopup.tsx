import { MF_DC_CONTACT_INFO } from '@/core/funds';
import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { openUrl } from '@/platform/open-url';
import { Text } from '../atoms/Text';
import { TextLink } from '../atoms/TextLink';
import { STPopupMessage } from '../stock/dialogs/STPopupMessage';

export interface MFAccountExistedPopupProps {
  visible: boolean;
  onClose: () => void;
  /** Of the button, where it does more than close. */
  onUnderstood?: () => void;
}

/** Says that the customer has an account at the fund partner already, and whom to ask there. */
export const MFAccountExistedPopup = ({
  visible,
  onClose,
  onUnderstood = onClose,
}: MFAccountExistedPopupProps) => {
  const { t } = useTranslation();
  const { phone, email } = MF_DC_CONTACT_INFO;
  const link = (url: string) => (
    <TextLink
      color={themeColors.primary80}
      style={{ textDecorationLine: 'underline' }}
      onPress={() => {
        void openUrl(url);
        onClose();
      }}
    />
  );
  return (
    <STPopupMessage
      visible={visible}
      title={t('mf_open_dc_account.error.exist_account')}
      description={
        <Text color={themeColors.text80}>
          <Trans
            i18nKey="mf_open_dc_account.error.exist_account_content"
            values={{ hotline: phone, address: email }}
            components={{ phone: link(`tel:${phone}`), email: link(`mailto:${email}`) }}
          />
        </Text>
      }
      buttonLabel={t('mf_open_dc_account.understand_label')}
      onPressButton={onUnderstood}
      onClose={onClose}
    />
  );
};
