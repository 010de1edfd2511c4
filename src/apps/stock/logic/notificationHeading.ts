// The words by which a notification's Vietnamese heading tells what it is about, in whichever language it is read.
const WORDS = [
  ['gain', ['tăng trưởng', 'lợi nhuận', 'đã tăng đến']],
  ['loss', ['biến động', 'mức lỗ', 'đã giảm đến']],
  ['praise', ['tuyệt vời', 'tài ba']],
  ['broker', ['đặt với sàn']],
] as const;

export const signOf = (heading: string) => {
  const text = heading.toLowerCase();
  return WORDS.find(([, words]) => words.some((word) => text.includes(word)))?.[0] ?? 'other';
};

const PICTOGRAPHS = /[\u2700-\u27bf\ue000-\uf8ff\u2011-\u26ff\u{1f000}-\u{1f7ff}\u{1f910}-\u{1f9ff}]/gu;

export const withoutPictographs = (heading: string) =>
  heading.replace(PICTOGRAPHS, '').replace(/\s+/g, ' ').trim();
