import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { useRolloverSettlement } from '../../api/rollover';
import { proposeSettlement, settlementOptions, type SettlementOption } from '../../logic/settlement';

/** What happens at the end of the term: proposed first, then as the customer chooses. */
export const useSettlementChoice = (productPid: string, isTerm: boolean) => {
  const { t } = useTranslation();
  const offer = useAppSelector(({ fs }) => fs.latestOffer);
  const { getRolloverProducts } = useRolloverSettlement();
  const [options, setOptions] = useState<SettlementOption[]>([]);
  const [option, setOption] = useState<SettlementOption>();
  const [isLoading, setIsLoading] = useState(isTerm);

  useEffect(() => {
    if (!isTerm) return;
    void getRolloverProducts({ variables: { input: { productPid } } }).then(({ data }) => {
      const products = data?.ts_rollover_products ?? [];
      setOptions(settlementOptions(products, { offer, t }));
      setOption(proposeSettlement(products, { productPid, offerId: offer?.id, t }));
      setIsLoading(false);
    });
    // The proposal is made once; from then on the choice is the customer's.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return { options, option, setOption, isLoading };
};
