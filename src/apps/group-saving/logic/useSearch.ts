import { useEffect, useState } from 'react';

const PAUSE = 300;

/** A text to look for, as soon as the customer stops typing. */
export const useSearch = () => {
  const [typed, setTyped] = useState('');
  const [search, setSearch] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setSearch(typed.trim()), PAUSE);
    return () => clearTimeout(timer);
  }, [typed]);
  return [search, setTyped, typed] as const;
};
