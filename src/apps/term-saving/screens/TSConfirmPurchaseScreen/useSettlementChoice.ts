import { useEffect, useRef, useState } from 'react';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showFailure } from '@/core/toast';
import { initFS } from '@/core/savings';
import { useRolloverSettlement, type RolloverProduct } from '../../api/rollover';
import {
  proposeSettlement,
  settlementOptions,
  withOffer,
  type SettlementOption,
} from '../../logic/settlement';

interface Followers {
  /** Whose they are. */
  productPid: string;
  products: readonly RolloverProduct[];
  isUnread: boolean;
}

/** Whether it can follow the product of these. Until they are read, nobody knows better than the customer. */
const canFollow = (
  { pid, settlementType }: SettlementOption,
  { productPid, products, isUnread }: Followers,
) =>
  settlementType === 'flexible_savings' ||
  (pid !== productPid && (isUnread || products.some((one) => one.isRollover && one.pid === pid)));

/** What happens at the end of the term: proposed first, then as the customer chooses. */
export const useSettlementChoice = (productPid: string, isTerm: boolean) => {
  const { t } = useTranslation();
  const offer = useAppSelector(({ fs }) => fs.latestOffer);
  const { getRolloverProducts } = useRolloverSettlement();
  const [followers, setFollowers] = useState<Followers>();
  const [option, setOption] = useState<SettlementOption>();
  /** What the customer has pressed, unless it renews the term: that belongs to its product. */
  const pressed = useRef<SettlementOption>(undefined);
  // Another product may have been chosen since.
  const isRead = followers?.productPid === productPid;

  const read = async () => {
    const { data, error } = await getRolloverProducts({ variables: { input: { productPid } } });
    return {
      error,
      followers: { productPid, products: data?.ts_rollover_products ?? [], isUnread: !!error },
    };
  };

  useEffect(() => {
    if (!isTerm) return;
    let isWanted = true;
    void read().then(({ followers: found }) => {
      if (!isWanted) return;
      setFollowers(found);
      if (pressed.current && canFollow(pressed.current, found)) return;
      setOption(proposeSettlement(found.products, { productPid, offerId: offer?.id, t }));
    });
    return () => {
      isWanted = false;
    };
    // The proposal is made once for a product; from then on the choice is the customer's, also when the rank's better term
    // takes the product's place.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, [productPid, isTerm]);

  const choose = (chosen: SettlementOption) => {
    pressed.current = chosen.pid === productPid ? undefined : chosen;
    setOption(chosen);
  };

  /** Shows the choice; what could not be read is asked for once more. */
  const openOptions = async (show: () => void) => {
    if (!offer?.id) await initFS();
    if (followers?.isUnread) {
      const answer = await read();
      if (answer.error) return showFailure(answer.error);
      setFollowers(answer.followers);
    }
    show();
  };

  return {
    options: settlementOptions(followers?.products ?? [], { offer, t }),
    option: isRead ? withOffer(option, offer) : undefined,
    setOption: choose,
    openOptions,
    isLoading: isTerm && !isRead,
  };
};
