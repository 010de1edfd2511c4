/** Who asks while the answer is on its way gets that one: a slow server isn't asked the same again and again. */
export const sharedAnswer = <Answer>(ask: () => Promise<Answer>) => {
  let underWay: Promise<Answer> | undefined;
  return () =>
    (underWay ??= ask().finally(() => {
      underWay = undefined;
    }));
};
