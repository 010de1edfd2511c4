/** What the work gives; rejects when that takes longer than `limit` milliseconds. */
export const inTime = async <Result>(work: Promise<Result>, limit: number): Promise<Result> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No answer within ${limit} ms`)), limit);
  });
  try {
    return await Promise.race([work, end]);
  } finally {
    clearTimeout(timer);
  }
};
