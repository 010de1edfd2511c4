import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showFailure } from '@/core/toast';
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
  const [isUnread, setIsUnread] = useState(false);

  const read = () => getRolloverProducts({ variables: { input: { productPid } } });
  const keep = ({ data, error }: Awaited<ReturnType<typeof read>>) => {
    const products = data?.ts_rollover_products ?? [];
    setOptions(settlementOptions(products, { offer, t }));
    setIsUnread(!!error);
    return products;
  };

  useEffect(() => {
    if (!isTerm) return;
    void read().then((answer) => {
      const products = keep(answer);
      setOption(proposeSettlement(products, { productPid, offerId: offer?.id, t }));
      setIsLoading(false);
    });
    // The proposal is made once; from then on the choice is the customer's.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  /** Shows the choice; new terms that could not be read are asked for once more. */
  const openOptions = async (show: () => void) => {
    if (isUnread) {
      const answer = await read();
      if (answer.error) return showFailure(answer.error);
      keep(answer);
    }
    show();
  };

  return { options, option, setOption, openOptions, isLoading };
};
