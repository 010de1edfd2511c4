import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

export type CaptureOptions = {
  format?: 'jpg' | 'png';
  quality?: number;
  /** The file's name without its ending, on phones that let an app choose it. */
  name?: string;
};

/** A drawn view as a picture file; answers its address. Rejects when it can't be captured. */
export type CaptureView = (view: RefObject<HostInstance | null>, options?: CaptureOptions) => Promise<string>;

export const captureView: CaptureView = async (view, { format = 'png', quality = 1, name } = {}) => {
  const { captureRef } = await import('react-native-view-shot');
  const path = await captureRef(view, { format, quality, fileName: name, result: 'tmpfile' });
  return path.startsWith('/') ? `file://${path}` : path;
};
