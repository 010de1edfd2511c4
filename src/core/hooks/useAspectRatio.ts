import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { inOurForm } from '../utils';

/** Width by height of a remote picture; 0 until it is known. */
export const useAspectRatio = (url: string) => {
  const [ratio, setRatio] = useState(0);
  useEffect(() => {
    if (!url) return;
    Image.getSize(
      inOurForm(url),
      (width, height) => setRatio(width / height),
      () => undefined,
    );
  }, [url]);
  return ratio;
};
