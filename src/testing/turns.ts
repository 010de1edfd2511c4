// For what must not happen: nothing can be waited for then but the end of what is under way.
import { act } from '@testing-library/react-native';
import { afterFrame } from '@/platform/frame';
import type { connectBackend } from './backend';

/** What was put off to the next turn, such as reports, has happened. */
export const nextTurn = () => act(() => new Promise<void>((resolve) => setTimeout(resolve)));

/** Every request is answered, and what came of the answers has led to no other one. Questions wait for a frame. */
export const settled = async ({ isBusy }: ReturnType<typeof connectBackend>) => {
  for (let quietFrames = 0; quietFrames < 2; quietFrames = isBusy() ? 0 : quietFrames + 1) {
    await act(afterFrame);
    await nextTurn();
  }
};
