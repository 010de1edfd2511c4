import { useNavigation } from '@react-navigation/native';
import { useBackHandler } from '@/core/hooks';

/** The phone's back key while the screen is on top; the handler says whether it has dealt with it. */
export const useBackKey = (handler: () => boolean) => {
  const navigation = useNavigation();
  useBackHandler(() => navigation.isFocused() && handler());
};
