const shown = new WeakSet<object>();

/** Has the press that is given this promise show that it waits (`TouchArea`). */
export const showWait = <Wait extends Promise<unknown>>(wait: Wait) => {
  shown.add(wait);
  return wait;
};

export const isWaitShown = (given: unknown): given is Promise<unknown> =>
  given instanceof Promise && shown.has(given);
