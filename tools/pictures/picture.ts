import type { ReactNode } from 'react';

/** One picture file: where it belongs, its size in points, and what it shows. */
export interface PictureFile {
  path: string;
  width: number;
  height: number;
  /** Pixels a point. */
  scale?: number;
  drawing: ReactNode;
}
