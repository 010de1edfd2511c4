import { goBack, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { UnseenTitle } from '@/libs/ui';
import { GiftClaimedTemplate } from '../../components/GiftClaimedTemplate';

/** The card as its receiver will see it. */
export const GiftReviewCard = () => {
  const { t } = useTranslation();
  const { amount = 0, message = '', receiverName = '', themeUrl, share } = useRouteParams('GiftReviewCard');
  return (
    <>
      <UnseenTitle>{t('gift_confirm_deposit.see_card')}</UnseenTitle>
      <GiftClaimedTemplate
        id=""
        showButton={false}
        onBack={goBack}
        {...{ amount, message, receiverName, themeUrl, share }}
      />
    </>
  );
};
