import type { ReactNode } from 'react';
import { SCREEN_PADDING_HORIZONTAL, WRemindContractCard } from '@/libs/ui';
import { useContractOwedAtHome } from '../../logic/useContractOwed';

/** Asks for the service contract in the place of its children, if paid savings wait for it. */
export const UnlessContractOwed = ({ children }: { children: ReactNode }) =>
  useContractOwedAtHome() ? (
    <WRemindContractCard marginHorizontal={SCREEN_PADDING_HORIZONTAL} marginBottom={0} />
  ) : (
    children
  );
