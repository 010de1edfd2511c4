/** A five-pointed star, 24 by 24 units. */
export const star =
  'M12 0l2.81 8.64h9.09l-7.35 5.34 2.81 8.65L12 17.29l-7.35 5.34 2.8-8.65L.1 8.64h9.09L12 0Z';
