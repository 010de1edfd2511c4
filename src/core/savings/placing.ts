import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

const WAYS_BACK = ['GO_BACK', 'POP'];

/**
 * Places one order at a time. Until it is known what became of it the customer stays on the screen: who went back and
 * tried again would order twice.
 */
export const usePlacing = (place: () => Promise<void>) => {
  const navigation = useNavigation();
  const isBusy = useRef(false);
  const [isPlacing, setIsPlacing] = useState(false);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (isBusy.current && WAYS_BACK.includes(event.data.action.type)) event.preventDefault();
      }),
    [navigation],
  );
  useEffect(() => navigation.setOptions({ gestureEnabled: !isPlacing }), [navigation, isPlacing]);

  const placeOnce = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsPlacing(true);
    try {
      await place();
    } finally {
      setIsPlacing(false);
      isBusy.current = false;
    }
  };
  return { placeOnce, isPlacing };
};
