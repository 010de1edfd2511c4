import { useState } from 'react';
import { useSettled } from '@/core/hooks';

const PAUSE = 300;

/** A text to look for, as soon as the customer stops typing. */
export const useSearch = () => {
  const [typed, setTyped] = useState('');
  const search = useSettled(typed, PAUSE).trim();
  return [search, setTyped, typed] as const;
};
