/**
 * Whoever asks while the answer is on its way gets that one: a slow server isn't asked the same again and again. After
 * `patience` ms without an answer it is asked once more.
 */
export const sharedAnswer = <Answer>(ask: () => Promise<Answer>, patience = Infinity) => {
  let underWay: Promise<Answer> | undefined;
  let askedAt = 0;
  return () => {
    if (underWay && Date.now() - askedAt < patience) return underWay;
    askedAt = Date.now();
    const answer = ask().finally(() => {
      if (underWay === answer) underWay = undefined;
    });
    underWay = answer;
    return answer;
  };
};
