/** Where a shape stands. Every shape is drawn in a box of 64 units. */
export interface Place {
  x?: number;
  y?: number;
  size?: number;
  /** Degrees, about the middle of the box. */
  turn?: number;
}

export const place = ({ x = 0, y = 0, size = 64, turn = 0 }: Place) =>
  `translate(${x} ${y}) scale(${size / 64}) rotate(${turn} 32 32)`;
