import { inDong } from '../frame/dong.ts';
import { html } from '../frame/html.ts';
import type { Hotline } from './hotlines.ts';
import type { Letter, Phone } from './inbox.ts';
import { texts, type Language } from './texts.ts';

type Texts = (typeof texts)[Language];

const ZONE = 'Asia/Ho_Chi_Minh';

const clockTime = (date: Date) =>
  date.toLocaleTimeString('vi-VN', { timeZone: ZONE, hour: '2-digit', minute: '2-digit' });
const day = (date: Date) => date.toLocaleDateString('vi-VN', { timeZone: ZONE });
/** The time of today's, the date of everything older. */
const moment = (time: string | number, now: Date) => {
  const date = new Date(time);
  return day(date) === day(now) ? clockTime(date) : day(date);
};

const LINK = /(https?:\/\/\S+)/;

/** A link opens the app as on a phone of its own. */
const withLinks = (text: string) =>
  text
    .split(LINK)
    .map((part, index) =>
      index % 2 ? html`<a href="${part}" target="_blank" rel="noopener">${part}</a>` : part,
    );

/** Every code says what it is; a year or an amount is nothing to copy. */
const codeIn = (text: string) => /\b(\d{4,8}) (?:là mã|is your code|is your \w+ code)/.exec(text)?.[1];

const drawLetter = ({ kind, to, title, text, sentAt }: Letter, now: Date, t: Texts) => {
  const code = codeIn(text);
  return html`<li class="letter ${kind}">
    <header><b>${t[kind]}</b><span>${to || t.left}</span><time>${moment(sentAt, now)}</time></header>
    ${title && html`<strong>${title}</strong>`}
    <p>${withLinks(text)}</p>
    ${code && html`<button class="code" data-copy="${code}"><b>${code}</b><span>${t.copy}</span></button>`}
  </li>`;
};

const drawTransfer = (
  { accountNumbers, amount, content, isSent }: Phone['transfers'][number],
  t: Texts,
) => html`
  <li class="transfer">
    <form method="post" action="/phone/transfer">
      <input type="hidden" name="account" value="${accountNumbers[0]}" />
      <input type="hidden" name="content" value="${content}" />
      ${
        amount === null
          ? html`<input name="amount" inputmode="numeric" placeholder="${t.amount}" required />`
          : html`<strong>${inDong(amount)}</strong><input type="hidden" name="amount" value="${amount}" />`
      }
      <dl>
        <dt>${t.to}</dt>
        <dd>${accountNumbers[0]}</dd>
        ${
          content &&
          html`<dt>${t.content}</dt>
            <dd>${content}</dd>`
        }
      </dl>
      <button ${isSent && html`disabled`}>${isSent ? t.onItsWay : t.send}</button>
    </form>
  </li>
`;

const drawHotline = ({ id, name, number, question }: Hotline, language: Language) => html`
  <li class="transfer">
    <form method="post" action="/phone/call">
      <input type="hidden" name="id" value="${id}" />
      <strong>${name}</strong>
      <dl>
        <dt>${number}</dt>
        <dd>${question[language]}</dd>
      </dl>
      <input name="amount" inputmode="numeric" placeholder="${texts[language].amount}" required />
      <button>${texts[language].call}</button>
    </form>
  </li>
`;

const drawEntry = (
  { customerId, amount, content, at }: Phone['entries'][number],
  now: Date,
  t: Texts,
) => html`
  <li class="entry ${amount > 0 && 'received'}">
    <div><b>${content}</b><span>${moment(at, now)}${customerId === null && ` · ${t.unmatched}`}</span></div>
    <strong>${amount > 0 && '+'}${inDong(amount)}</strong>
  </li>
`;

const empty = (text: string) => html`<p class="empty">${text}</p>`;

interface Shown {
  who: string | null;
  language: Language;
}

/** The parts marked `data-live` are drawn anew while the page is open. */
export const drawPhone = (
  { now, people, letters, transfers, hotlines, entries }: Phone,
  { who, language }: Shown,
) => {
  const t = texts[language];
  const choice = (id: string | null, name: string) =>
    html`<a
      href="${id ? `/phone?who=${encodeURIComponent(id)}` : '/phone'}"
      ${id === who && html`aria-current="true"`}
      >${name}</a
    >`;
  const holder = who ?? (people.length === 1 ? people[0]!.id : null);
  const hasLeft = people.some(({ id, name }) => id === holder && !name);
  const wait = (days: number, label: string) => html`<button name="days" value="${days}">${label}</button>`;
  return html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${t.title}</title>
        <link rel="stylesheet" href="/fonts/faces.css" />
        <link rel="stylesheet" href="/phone/phone.css" />
        <script type="module" src="/phone/phone.js"></script>
      </head>
      <body>
        <header class="top">
          <div>
            <h1>${t.title}</h1>
            <p>${t.about}</p>
          </div>
          <form method="post" action="/phone/wait">
            <time id="now" data-live>${clockTime(now)}, ${day(now)}</time>
            ${wait(1, t.nextDay)}${wait(30, t.nextMonth)}
            <button name="until" value="market">${t.marketOpens}</button>
          </form>
        </header>
        <nav id="people" data-live>
          ${
            people.length > 1 &&
            html`${choice(null, t.everybody)}${people.map(({ id, name }) => choice(id, name || t.left))}`
          }
        </nav>
        <main>
          <section class="messages">
            <h2>${t.messages}</h2>
            <ul id="letters" data-live>
              ${letters.length ? letters.map((letter) => drawLetter(letter, now, t)) : empty(t.noMessages)}
            </ul>
            <div id="papers" data-live>
              ${holder && !hasLeft && html`<a href="/camera/card?customer=${encodeURIComponent(holder)}">${t.card}</a>`}
            </div>
          </section>
          <section class="bank">
            <div id="calls" data-live>
              ${
                hotlines.length > 0 &&
                html`<h2>${t.calls}</h2>
                  <ul>
                    ${hotlines.map((hotline) => drawHotline(hotline, language))}
                  </ul>`
              }
            </div>
            <h2>${t.bank}</h2>
            <h3>${t.awaited}</h3>
            <ul id="transfers" data-live>
              ${transfers.length ? transfers.map((transfer) => drawTransfer(transfer, t)) : empty(t.noneAwaited)}
            </ul>
            <details>
              <summary>${t.other}</summary>
              <form method="post" action="/phone/transfer">
                <label>${t.account}<input name="account" inputmode="numeric" required /></label>
                <label>${t.amount}<input name="amount" inputmode="numeric" required /></label>
                <label>${t.content}<input name="content" /></label>
                <button>${t.send}</button>
              </form>
            </details>
            <div id="entries" data-live>
              ${
                entries.length > 0 &&
                html`<h3>${t.history}</h3>
                  <ul>
                    ${entries.map((entry) => drawEntry(entry, now, t))}
                  </ul>`
              }
            </div>
          </section>
        </main>
      </body>
    </html>`;
};
