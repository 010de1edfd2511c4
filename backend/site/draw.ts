// Draws a page of the web site in the language and look that its address names.
import { html } from '../frame/html.ts';
import type { Page, Text } from './pages.ts';

export const PREFIX = '/site';

export const MISSING: Page = {
  title: ['Không tìm thấy trang', 'Page not found'],
  paragraphs: [['Trang này không còn nữa.', 'This page is no longer there.']],
};

export const drawPage = (
  { title, picture, paragraphs, facts, steps, questions, links }: Page,
  wanted: URLSearchParams,
) => {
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
        ${
          links &&
          html`<nav>
            ${links.map(([name, path]) => html`<a href="${PREFIX}${path}?${wanted}">${say(name)}</a>`)}
          </nav>`
        }
      </body>
    </html>`;
};
