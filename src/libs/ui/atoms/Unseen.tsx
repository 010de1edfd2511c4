import { Platform, View } from 'react-native';
import { useTranslation } from '@/core/texts';

/** Android reads it without, and would leave it out of the name of the button around it. */
const isReached = Platform.OS !== 'android';

const SPOT = { position: 'absolute', width: 1, height: 1 } as const;

/** Says in words what others see: a colour, an arrow, a mark. */
export const Unseen = ({ children }: { children: string }) => (
  <View accessible={isReached} collapsable={false} role="img" aria-label={children} style={SPOT} />
);

/** The title of a screen whose look tells where one is. */
export const UnseenTitle = ({ children }: { children: string }) => (
  <View accessible collapsable={false} role="heading" aria-label={children} style={SPOT} />
);

/** Beside a figure without a sign. */
export const UnseenTrend = ({ falls }: { falls?: boolean }) => {
  const { t } = useTranslation();
  return <Unseen>{t(falls ? 'common.falls' : 'common.rises')}</Unseen>;
};
