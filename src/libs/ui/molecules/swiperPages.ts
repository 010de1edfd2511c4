import type { ReactNode, Ref } from 'react';
import type { ViewStyle } from 'react-native';

/** How long a page takes to turn, in ms. */
export const TURN = 300;
/** A flick counts as if the finger had gone on for this many seconds. */
const FLICK = 0.15;

export interface SwiperBandHandle {
  turnTo: (page: number) => void;
  /** To the page after the one that shows. */
  turnOn: () => void;
}

/** The pages side by side, and the finger that moves them. */
export interface SwiperBandProps {
  pages: ReactNode[];
  isEndless: boolean;
  width: number;
  /** The page that readers and keyboards get to. */
  shown: number;
  /** Tabs turn the pages, too. */
  hasTabs: boolean;
  /** Told of each page that comes to show. */
  onArrive: (page: number) => void;
  onHold: (isHeld: boolean) => void;
  ref: Ref<SwiperBandHandle>;
}

/** A page is as wide as the band, also before that is measured. */
export const pageSize = (width: number): ViewStyle => ({ width: width || '100%' });

type Band = { count: number; isEndless: boolean };

/** The page at a position of the band; positions run past both ends while it is endless. */
export const pageAt = (position: number, count: number) => {
  'worklet';
  return count ? ((Math.round(position) % count) + count) % count : 0;
};

export const withinBand = (position: number, { count, isEndless }: Band) => {
  'worklet';
  return isEndless ? position : Math.min(Math.max(position, 0), count - 1);
};

/** A band that ends stays at its last page: nobody who still reads it is taken back to the first. */
export const positionAfter = (position: number, { count, isEndless }: Band) => {
  const next = Math.round(position) + 1;
  return isEndless ? next : Math.min(next, count - 1);
};

/** Where the band comes to rest when it is let go: one page further at most. `speed` is in pages a second. */
export const restingPosition = (from: number, position: number, speed: number, band: Band) => {
  'worklet';
  const start = Math.round(from);
  const aim = Math.round(position + speed * FLICK);
  return withinBand(Math.min(Math.max(aim, start - 1), start + 1), band);
};
