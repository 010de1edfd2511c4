/** One of the browser's two stores, or memory where there is none (tests). */
export const webStorage = (
  name: 'localStorage' | 'sessionStorage',
): Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> => {
  if (typeof document !== 'undefined') return globalThis[name];
  const values = new Map<string, string>();
  return {
    getItem: (key) => values.get(key) ?? null,
    setItem: (key, value) => void values.set(key, value),
    removeItem: (key) => void values.delete(key),
  };
};
