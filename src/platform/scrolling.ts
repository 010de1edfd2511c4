/** Tells of what is scrolled without a finger on a list. Answers how to stop. */
export type FollowScrolling = (tell: () => void) => () => void;

/** On phones each list tells when it has come to rest. */
export const followScrolling: FollowScrolling = () => () => undefined;
