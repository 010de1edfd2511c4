import { LoadingAnimation } from '@/assets/animations/LoadingAnimation';
import { useBackHandler } from '@/core/hooks';
import { popTo } from '@/core/navigation';
import {
  Box,
  Center,
  CloseButton,
  SCREEN_PADDING_HORIZONTAL,
  STErrorNetworkTemplate,
  STSafeAreaView,
} from '@/libs/ui';
import { useLaunch } from './useLaunch';

const leave = () => popTo('HomeTabBar');

/** The way into the stock section from outside. It gives its place to the screen that the customer's accounts ask for. */
export const STStockLaunchScreen = () => {
  const { isFailed, retry } = useLaunch();
  useBackHandler(leave);
  return (
    <STSafeAreaView>
      {isFailed ? (
        <>
          <Box alignItems="flex-end" padding={SCREEN_PADDING_HORIZONTAL}>
            <CloseButton onPress={leave} />
          </Box>
          <STErrorNetworkTemplate onRetry={retry} />
        </>
      ) : (
        <Center flex={1}>
          <LoadingAnimation />
        </Center>
      )}
    </STSafeAreaView>
  );
};
