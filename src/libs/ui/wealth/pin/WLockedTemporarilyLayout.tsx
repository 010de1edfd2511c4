import type { ReactNode } from 'react';

export interface WLockedTemporarilyLayoutProps {
  /** When the block ends; without it only support can lift the block. */
  unlockAt?: string | null;
  /** Hours that a block lasts. */
  blockingDuration?: number;
}

export const WLockedTemporarilyLayout: (props: WLockedTemporarilyLayoutProps) => ReactNode = () => null;
