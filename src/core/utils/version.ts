const VERSION = /^\d+(\.\d+)*$/;

/** Below 0 when the first version is older; 0 when either can't be read, so that nobody is locked out. */
export const compareVersion = (a: string, b: string): number => {
  if (!VERSION.test(a) || !VERSION.test(b)) return 0;
  const [left, right] = [a, b].map((version) => version.split('.').map(Number)) as [number[], number[]];
  const difference = Array.from(
    { length: Math.max(left.length, right.length) },
    (_, at) => (left[at] ?? 0) - (right[at] ?? 0),
  );
  return difference.find((part) => part !== 0) ?? 0;
};
