// Stands in for the company's web site, whose pages the app shows in a web view.
import { defineDomain } from '../frame/domain.ts';
import { pages, type Page } from './pages.ts';

const PREFIX = '/site';

const missing: Page = { title: 'Không tìm thấy trang', paragraphs: ['Trang này không còn nữa.'] };

const draw = ({ title, paragraphs }: Page) => `<!doctype html>
<html lang="vi">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>${title}</title>
    <style>
      body { font: 16px/1.6 system-ui, sans-serif; margin: 0 auto; max-width: 640px; padding: 24px 20px; color: #1f2937; }
      h1 { font-size: 24px; line-height: 1.3; margin: 0 0 16px; }
      p { margin: 0 0 12px; }
    </style>
  </head>
  <body>
    <h1>${title}</h1>
    ${paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('\n    ')}
  </body>
</html>
`;

export const site = defineDomain({
  routes: {
    [PREFIX]: (request) => {
      const path = new URL(request.url).pathname.slice(PREFIX.length).replace(/\/+$/, '') || '/';
      const page = Object.hasOwn(pages, path) ? pages[path] : undefined;
      return new Response(draw(page ?? missing), {
        status: page ? 200 : 404,
        headers: { 'content-type': 'text/html; charset=utf-8' },
      });
    },
  },
});
