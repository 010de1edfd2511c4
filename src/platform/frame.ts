export type AfterFrame = () => Promise<void>;

/** A phone draws on another thread: nothing here keeps it waiting. */
export const afterFrame: AfterFrame = () => Promise.resolve();
