import { useEffect, useState } from 'react';
import { permissions } from '@/platform/permissions';

/** Whether there is a phone book to ask for: a browser has none. */
export const useHasPhoneBook = () => {
  const [hasOne, setHasOne] = useState(false);
  useEffect(() => {
    permissions.check('contacts').then(
      (status) => setHasOne(status !== 'unavailable'),
      () => undefined,
    );
  }, []);
  return hasOne;
};
