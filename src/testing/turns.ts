// For what must not happen: nothing can be waited for then but the end of what is under way.
import { act } from '@testing-library/react-native';
import type { connectBackend } from './backend';

/** What was put off to the next turn, such as reports, has happened. */
export const nextTurn = () => act(() => new Promise<void>((resolve) => setTimeout(resolve)));

/** Every request is answered, and what came of the answers has led to no other one. */
export const settled = async ({ isBusy }: ReturnType<typeof connectBackend>) => {
  for (let quietTurns = 0; quietTurns < 2; quietTurns = isBusy() ? 0 : quietTurns + 1) {
    await nextTurn();
  }
};
