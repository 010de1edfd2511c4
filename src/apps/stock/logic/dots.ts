// The dots under pages: with many pages, the further a dot is from the current one, the smaller it is.

const LARGE = 8;
const MEDIUM = 5;
const SMALL = 3;
const FAINT = 0.2;

/** From so many pages on, not all dots show at once. */
export const MANY_PAGES = 5;

interface Dot {
  idx: number;
  curPage: number;
  maxPage: number;
}

const sizeOf = ({ idx, curPage, maxPage }: Dot) => {
  if (maxPage < MANY_PAGES) return LARGE;
  if (curPage < 3) return idx < 3 ? LARGE : idx === 3 ? MEDIUM : SMALL;
  if (idx <= curPage && idx >= curPage - 2) return LARGE;
  return idx === curPage - 3 || idx === curPage + 1 ? MEDIUM : SMALL;
};

export const getDotStyle = (dot: Dot) => ({
  size: sizeOf(dot),
  opacity: dot.idx === dot.curPage ? 1 : FAINT,
});

const ROOM = 9;

/** How far the row of dots has moved to the left, so that the current one stays in the middle. */
export const offsetOf = (curPage: number) => Math.max(0, 18 + (curPage - 4) * ROOM);
