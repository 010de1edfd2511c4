/** The largest part of a picture with that shape, around its middle. */
export const middleOf = ({ width, height }: { width: number; height: number }, aspect = width / height) => {
  const part = { width: Math.min(width, height * aspect), height: Math.min(height, width / aspect) };
  return { ...part, originX: (width - part.width) / 2, originY: (height - part.height) / 2 };
};
