import { navigate } from '@/core/navigation';
import { buySavings, useDepositOffer, type SavingProductInfo } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { FlexibleCard } from '../../components/FlexibleCard';
import { IntroductionHeader } from '../../components/home/IntroductionHeader';
import { useLogProductTap } from '../../logic/useLogProductTap';

interface FSCardProps {
  gift?: SavingProductInfo;
  /** Takes the place of every purchase. */
  onOverridePressCard?: () => void;
}

/** Flexible savings on the savings home. */
export const FSCard = ({ gift, onOverridePressCard }: FSCardProps) => {
  const { t } = useTranslation();
  const { interest_rate: rate } = useDepositOffer();
  const logProductTap = useLogProductTap();
  const deposit = () => {
    navigate('FSDepositInputScreen');
    logProductTap('fs');
  };
  const takeGift = () => {
    if (gift) buySavings(gift, 'fs');
  };
  return (
    <>
      <IntroductionHeader kind="fs" title={t('common.flexible')} />
      <FlexibleCard
        rate={rate}
        gift={gift}
        onPress={onOverridePressCard ?? deposit}
        onPressGift={onOverridePressCard ?? takeGift}
      />
    </>
  );
};
