import { useState } from 'react';
import type { ApiError } from '@/core/graphql';

export const firstRefusal = (error: ApiError) => error.graphQLErrors?.[0];

const CLOSED = { visible: false, token: '', type: '' };

/** A customer has one session. When it is open on another device, the server offers a token to take it over. */
export const useTakeOver = () => {
  const [popup, setPopup] = useState(CLOSED);

  /** Asks the customer if that is why the server refused; gives whether it is. `type` is the sign-in's method. */
  const offer = (error: ApiError, type: string) => {
    const refusal = firstRefusal(error);
    if (refusal?.key !== 'multiple_active_sessions') return false;
    const { reLoginToken = '' } = (refusal.details ?? {}) as { reLoginToken?: string };
    setPopup({ visible: true, token: reLoginToken, type });
    return true;
  };

  const onChangeIsVisible = (visible: boolean) => setPopup((before) => ({ ...before, visible }));
  return { offer, popup: { ...popup, onChangeIsVisible } };
};
