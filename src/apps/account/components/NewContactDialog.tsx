import { Config } from '@/core/config';
import { useTranslation } from '@/core/texts';
import { formatDate, inVietnam } from '@/core/utils';
import { Dialog } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';

interface NewContactDialogProps {
  type: 'phone' | 'email';
  /** From when on a code that goes there allows a new PIN or password; the dialog is open as long as there is one. */
  resetsFrom: string | undefined;
  onClose: () => void;
}

/** Somebody else may have changed the number or address: its owner reads how long that is of no use, and whom to call. */
export const NewContactDialog = ({ type, resetsFrom, onClose }: NewContactDialogProps) => {
  const { t } = useTranslation();
  const end = inVietnam(resetsFrom);
  const time = { hour: formatDate(end, { format: 'HH:mm' }), day: formatDate(end) };
  const hotline = Config.SUPPORT_HOTLINE;
  return (
    <Dialog
      isVisible={!!resetsFrom}
      title={t('new_contact.title')}
      content={`${t(`new_contact.${type}`, time)}\n\n${t('new_contact.help', { hotline })}`}
      main={{
        label: t('new_contact.call'),
        accessibilityLabel: 'call_support',
        onPress: () => openUrl(`tel:${hotline}`),
      }}
      other={{ label: t('common.understood'), accessibilityLabel: 'close_new_contact', onPress: onClose }}
      onClose={onClose}
      testIDScreen="new_contact"
    />
  );
};
