import { useCallback, useState } from 'react';
import { appGraphql, useWMutation } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import type { OfferedFund } from '@/core/onboarding/funds';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';

const FAVORITE_MF = appGraphql(`
  mutation ($id: ID) {
    add_mf_favorite(input: { id: $id }) {
      id
    }
  }
`);

/** The funds that the customer picks, in that order, and what makes them the favourites. */
export const useFavoriteFunds = (mfClass: string) => {
  const logEvent = useLogEvent();
  const [picked, setPicked] = useState<OfferedFund[]>([]);
  const [favor] = useWMutation(FAVORITE_MF);

  const toggle = useCallback(
    (fund: OfferedFund) =>
      setPicked((before) => {
        const others = before.filter(({ id }) => id !== fund.id);
        return others.length < before.length ? others : [...before, fund];
      }),
    [],
  );

  const add = async ({ id, name, code }: OfferedFund) => {
    logEvent('select_onboarding_item', {
      product_type: 'mf',
      product_class: mfClass,
      product_name: name,
      product_id: id,
      product_code: code,
    });
    try {
      await favor({ variables: { id } });
      const screen_name = 'OnboardingMFListScreen';
      logEvent('add_to_favorite', { product_id: id, product_name: name ?? '', screen_name });
    } catch (error) {
      showFailure(error);
    }
  };

  const [addToFavorite, isSending] = useSending(async () => {
    for (const fund of picked) await add(fund);
    return () => navigate('HomeTabBar', { screen: 'HomeScreen' });
  });
  return { picked, toggle, addToFavorite, isSending };
};
