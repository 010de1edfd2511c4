// What is before the camera of a browser that has none: the signed-in customer's card, or the customer, who looks
// straight, to the right and to the left. The pictures of the person are NASA's; see src/assets/LICENSES.md.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { languageIn } from '../frame/context.ts';
import { answerPage, html } from '../frame/html.ts';
import type { Store } from '../frame/store.ts';
import { cardOf, drawCard, type Side } from './card.ts';
import { checkOf, type Card } from './records.ts';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;

const addressOf = (type: string, content: Buffer | string) =>
  `data:${type};base64,${Buffer.from(content).toString('base64')}`;

const pictureOf = (name: string) =>
  addressOf('image/jpeg', readFileSync(join(here, 'person', `${name}.jpg`)));

let person: string[] | undefined;
const personPictures = () => (person ??= ['straight', 'right', 'left'].map(pictureOf));

/** On the card is another photo: one of that is no selfie. */
let onCard: string | undefined;
const portrait = () => (onCard ??= pictureOf('portrait'));

const SIDES: Record<string, Side> = { 'card-front': 'front', 'card-back': 'back' };

/** Both sides of the card to hold before a real camera, which then looks for its owner: the portrait can be changed. */
const drawCardPage = (card: Card, isEnglish: boolean) =>
  html`<!doctype html>
    <html lang="${isEnglish ? 'en' : 'vi'}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${card.hoVaTen}</title>
        <link rel="stylesheet" href="/fonts/faces.css" />
        <style>
          body {
            margin: 0 auto;
            max-width: 720px;
            padding: 20px;
            color: #14224a;
            font:
              16px/1.5 Nunito-Regular,
              system-ui,
              sans-serif;
          }
          svg[width='1280'] {
            width: 100%;
            height: auto;
            margin-top: 16px;
            border-radius: 16px;
          }
        </style>
      </head>
      <body>
        <label>
          ${
            isEnglish
              ? 'To prove your identity with a real camera, put your own portrait on the card: '
              : 'Để xác minh bằng camera thật, bạn đưa ảnh chân dung của mình lên thẻ: '
          }
          <input type="file" accept="image/*" />
        </label>
        ${(['front', 'back'] as const).map((side) => ({ html: drawCard(card, side, portrait()) }))}
        <script>
          document.querySelector('input').onchange = ({ target }) => {
            const portrait = document.querySelector('image');
            portrait.setAttribute('href', URL.createObjectURL(target.files[0]));
            portrait.parentNode.setAttribute('viewBox', '0 0 330 440');
            for (const [name, value] of Object.entries({
              width: 330,
              height: 440,
              preserveAspectRatio: 'xMidYMid slice',
            }))
              portrait.setAttribute(name, value);
          };
        </script>
      </body>
    </html>`;

/** Answers pictures, which the camera shows one after another. */
export const serveCamera = (request: Request, store: Store) => {
  const url = new URL(request.url);
  const subject = url.pathname.split('/').at(-1) ?? '';
  const customer = store.customers.get(url.searchParams.get('customer') ?? '');
  if (!customer) return Response.json([], { status: 404 });
  if (subject === 'card') {
    return answerPage(drawCardPage(cardOf(store, customer), languageIn(request) === 'en'));
  }
  const side = Object.hasOwn(SIDES, subject) ? SIDES[subject] : undefined;
  if (!side) return Response.json(checkOf(store, customer.id).film ?? personPictures());
  return Response.json([addressOf('image/svg+xml', drawCard(cardOf(store, customer), side, portrait()))]);
};
