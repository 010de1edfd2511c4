import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { WButton } from '@/libs/ui';
import type { GuideStatus } from '../../logic/guide/steps';
import { GuideStep } from './GuideStep';

interface GuideCardSectionPaymentProps {
  status?: GuideStatus;
  title: string;
  description: string;
  onContinuePayment: () => void;
}

const colorOf = (status: GuideStatus) =>
  ({ new: themeColors.text20, chosen: themeColors.primary100, pending: themeColors.warning100 })[status];

/** The step in which the customer pays. */
export const GuideCardSectionPayment = ({
  status = 'new',
  title,
  description,
  onContinuePayment,
}: GuideCardSectionPaymentProps) => {
  const { t } = useTranslation();
  const label = status === 'pending' ? t('home_guide_card.check') : t('home_guide_card.continue');
  return (
    <GuideStep
      color={colorOf(status)}
      title={title}
      description={description}
      action={
        status === 'new' ? null : (
          <WButton label={label} onPress={onContinuePayment} testID="home_guide_card.payment.touch_area" />
        )
      }
    />
  );
};
