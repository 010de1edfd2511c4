// Stands in for the company's web site, whose pages the app shows in a web view: in its language and its look.
import { join } from 'node:path';
import { defineDomain } from '../frame/domain.ts';
import { serveFile } from '../frame/files.ts';
import { answerPage, html } from '../frame/html.ts';
import { pages, type Page, type Text } from './pages.ts';

const PREFIX = '/site';
const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;

const missing: Page = {
  title: ['Không tìm thấy trang', 'Page not found'],
  paragraphs: [['Trang này không còn nữa.', 'This page is no longer there.']],
};

const draw = ({ title, picture, paragraphs, facts, steps, questions }: Page, wanted: URLSearchParams) => {
  const isEnglish = wanted.get('lang') === 'en';
  const say = ([vietnamese, english]: Text) => (isEnglish ? english : vietnamese);
  return html`<!doctype html>
    <html lang="${isEnglish ? 'en' : 'vi'}" class="${wanted.get('look')}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${say(title)}</title>
        <link rel="stylesheet" href="/fonts/faces.css" />
        <link rel="stylesheet" href="${PREFIX}/site.css" />
      </head>
      <body>
        ${picture && html`<img src="/static/mavelo-apps-v2/${picture}?${wanted}" alt="" />`}
        <h1>${say(title)}</h1>
        ${paragraphs?.map((text) => html`<p>${say(text)}</p>`)}
        ${
          facts &&
          html`<dl>
            ${facts.map(
              ([name, value]) =>
                html`<div>
                  <dt>${say(name)}</dt>
                  <dd>${say(value)}</dd>
                </div>`,
            )}
          </dl>`
        }
        ${
          steps &&
          html`<ol>
            ${steps.map((step) => html`<li>${say(step)}</li>`)}
          </ol>`
        }
        ${questions?.map(
          ([question, answer]) =>
            html`<section>
              <h2>${say(question)}</h2>
              <p>${say(answer)}</p>
            </section>`,
        )}
      </body>
    </html>`;
};

export const site = defineDomain({
  routes: {
    [PREFIX]: (request) => {
      const { pathname, searchParams } = new URL(request.url);
      const path = pathname.slice(PREFIX.length).replace(/\/+$/, '') || '/';
      if (path === '/site.css') return serveFile(join(here, 'files'), path, request);
      const page = Object.hasOwn(pages, path) ? pages[path] : undefined;
      return answerPage(draw(page ?? missing, searchParams), page ? 200 : 404);
    },
  },
});
