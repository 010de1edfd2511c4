import { goBack, useRouteParams } from '@/core/navigation';
import { GiftClaimedTemplate } from '../../components/GiftClaimedTemplate';

/** The card as its receiver will see it. */
export const GiftReviewCard = () => {
  const { amount = 0, message = '', receiverName = '', themeUrl, share } = useRouteParams('GiftReviewCard');
  return (
    <GiftClaimedTemplate
      id=""
      showButton={false}
      onBack={goBack}
      {...{ amount, message, receiverName, themeUrl, share }}
    />
  );
};
