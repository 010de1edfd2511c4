// What one screen hands to the next without the route's parameters: those are part of the navigation state, which is
// written into logs and reports. A secret lives as long as the screen that reads it.
import { useEffect } from 'react';

type Name = 'current PIN' | 'code for a new PIN' | 'code for a new password' | 'code for a sign-up';

const secrets = new Map<Name, string>();

export const handOver = (name: Name, secret: string) => {
  secrets.set(name, secret);
};

export const useHandedOver = (name: Name) => {
  useEffect(() => () => void secrets.delete(name), [name]);
  return () => secrets.get(name) ?? '';
};
