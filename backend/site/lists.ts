import { fundPages } from './funds.ts';
import { pages, type Page } from './pages.ts';

const linksTo = (from: Record<string, Page>, isListed: (path: string) => boolean) =>
  Object.entries(from)
    .filter(([path]) => isListed(path))
    .map(([path, { title }]) => [title, path] as const);

/** Pages that lead to others. */
export const listPages: Record<string, Page> = {
  '/blog': {
    title: ['Bài viết', 'Articles'],
    links: linksTo({ ...pages, ...fundPages }, (path) => path.startsWith('/blog/')),
  },
  '/channel/tamberlow/featured': {
    title: ['Kênh hướng dẫn của Mavelo', 'The Mavelo channel'],
    paragraphs: [
      [
        'Những hướng dẫn ngắn để bạn tích luỹ và đầu tư tự tin hơn.',
        'Short guides that help you save and invest with confidence.',
      ],
    ],
    links: linksTo(pages, (path) => path === '/playlist' || path === '/watch'),
  },
};
