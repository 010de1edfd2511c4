import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { WButton } from '@/libs/ui';
import type { GuideStatus } from '../../logic/guide/steps';
import { GuideStep } from './GuideStep';

interface GuideCardSectionPaymentProps {
  /** "done": the money has arrived. */
  status?: GuideStatus | 'done';
  title: string;
  description: string;
  onContinuePayment: () => void;
}

const colorOf = (status: GuideStatus | 'done') =>
  ({
    new: themeColors.text20,
    chosen: themeColors.primary100,
    pending: themeColors.warning100,
    done: undefined,
  })[status];

const LABELS = {
  new: 'home_guide_card.continue',
  chosen: 'home_guide_card.continue',
  pending: 'home_guide_card.check',
  done: 'home_guide_card.see',
} as const;

/** The step in which the customer pays. */
export const GuideCardSectionPayment = ({
  status = 'new',
  title,
  description,
  onContinuePayment,
}: GuideCardSectionPaymentProps) => {
  const { t } = useTranslation();
  return (
    <GuideStep
      isDone={status === 'done'}
      color={colorOf(status)}
      title={title}
      description={description}
      action={
        status === 'new' ? null : (
          <WButton
            label={t(LABELS[status])}
            onPress={onContinuePayment}
            testID="home_guide_card.payment.touch_area"
          />
        )
      }
    />
  );
};
