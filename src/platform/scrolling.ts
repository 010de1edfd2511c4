/** Tells of what is scrolled without a finger on a list. Answers how to stop. */
export type FollowScrolling = (tell: () => void) => () => void;

/** On phones each list tells when it has come to rest. */
export const followScrolling: FollowScrolling = () => () => undefined;

/** Tells when the customer begins to move what scrolls, and when that ends. Answers how to stop. */
export type FollowDragging = (tell: (isDragging: boolean) => void) => () => void;

/** On phones each list tells that, too. */
export const followDragging: FollowDragging = () => () => undefined;
