import { act, render, screen } from '@testing-library/react-native';
import { RemoteDrawing } from './RemoteDrawing';

test('a drawing that arrives late does not take the place of the one that a row shows by now', async () => {
  const answers: (() => void)[] = [];
  const { fetch } = globalThis;
  globalThis.fetch = jest.fn(
    (url) =>
      new Promise<Response>((resolve) =>
        answers.push(() => resolve(new Response(`<svg><g testID="${String(url)}" /></svg>`))),
      ),
  );
  const { rerender } = await render(<RemoteDrawing url="https://a/first.svg" size={40} />);
  await rerender(<RemoteDrawing url="https://a/next.svg" size={40} />);
  expect(answers).toHaveLength(2);
  for (const answer of answers.toReversed()) await act(async () => answer());
  expect(screen.getByTestId(/next/)).toBeTruthy();
  expect(screen.queryByTestId(/first/)).toBeNull();
  await rerender(<RemoteDrawing url="https://a/next.svg" size={40} />);
  expect(answers).toHaveLength(2);
  globalThis.fetch = fetch;
});
