// Stands in for the chat app: a conversation with the assistant, which only its link opens, and our account there.
import type { Route } from '../frame/domain.ts';
import { answerPage, html } from '../frame/html.ts';
import { randomToken } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { seededCustomers } from '../identity/seeds.ts';
import { answerFrom } from './bot.ts';

const PREFIX = '/chat-app';
/** This customer never signed up there. */
const UNKNOWN = seededCustomers.fourDigitPin.phone;

/**
 * `lines` run from the oldest to the newest and are drawn in that order. `isLinked` starts as
 * false and is set once, when the customer agrees; nothing here takes it back.
 */
interface Conversation {
  name: string;
  isLinked: boolean;
  lines: { isOwn: boolean; text: string }[];
}

/**
 * By the random token in the link. The phone number isn't kept, so writing twice to one number
 * starts two conversations with separate links.
 */
const conversations = defineState('aiChat.chatApp', () => new Map<string, Conversation>());

/**
 * In the order in which they were started. The records are the stored ones, not copies.
 */
export const conversationsOf = (store: Store) => [...conversations(store).values()];

/** The assistant's first message; nothing when the chat app doesn't know the number. */
export const writeTo = (store: Store, phone: string, name: string) => {
  if (phone === UNKNOWN) return undefined;
  const token = randomToken();
  const text = `Chào ${name}, mình là trợ lý của Mavelo. Bạn đồng ý liên kết tài khoản để bắt đầu nhé.`;
  conversations(store).set(token, { name, isLinked: false, lines: [{ isOwn: false, text }] });
  return `${PREFIX}/${token}`;
};

const STYLE = `
body { margin: 0; font: 15px/1.5 Nunito-Regular, sans-serif; background: #e9eef5; color: #16202e }
header { padding: 16px; background: #0068ff; color: #fff; font-family: Nunito-Bold, sans-serif }
main { max-width: 560px; margin: 0 auto; padding: 16px; display: flex; flex-direction: column; gap: 8px }
p { margin: 0; padding: 10px 14px; border-radius: 14px; background: #fff; max-width: 84%; align-self: flex-start }
p.own { background: #d2e5ff; align-self: flex-end }
form { display: flex; gap: 8px; margin-top: 12px }
input { flex: 1; min-width: 0; padding: 12px; border: 1px solid #c8d3e2; border-radius: 22px; font: inherit }
button { padding: 12px 18px; border: 0; border-radius: 22px; background: #0068ff; color: #fff; font: inherit; font-family: Nunito-Bold, sans-serif }
`;

const draw = (title: string, body: unknown) =>
  html`<!doctype html>
    <html lang="vi">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <link rel="stylesheet" href="/fonts/faces.css" />
        <link rel="stylesheet" href="${PREFIX}/style.css" />
      </head>
      <body>
        <header>${title}</header>
        <main>${body}</main>
      </body>
    </html>`;

/**
 * The form offers just what `say` accepts at this stage: consent first, questions after it.
 */
const drawConversation = ({ isLinked, lines }: Conversation) =>
  draw(
    'Trợ lý Mavelo',
    html`${lines.map(({ isOwn, text }) => html`<p class="${isOwn && 'own'}">${text}</p>`)}
      <form method="post">
        ${
          isLinked
            ? html`<input name="question" placeholder="Hỏi về tin tức hôm nay" required autofocus /><button>
                  Gửi
                </button>`
            : html`<button name="agree" value="yes">Đồng ý liên kết</button>`
        }
      </form>`,
  );

/**
 * A question sent before the consent is dropped, and so is a blank one. Agreeing a second time
 * adds no second greeting. Questions here are answered from all public news, as no article is
 * passed on, and they don't count towards the quota of the news chat.
 */
const say = (store: Store, conversation: Conversation, form: URLSearchParams) => {
  const question = form.get('question')?.trim();
  if (form.has('agree') && !conversation.isLinked) {
    conversation.isLinked = true;
    conversation.lines.push({ isOwn: false, text: 'Đã liên kết. Bạn muốn hỏi điều gì?' });
  } else if (question && conversation.isLinked) {
    conversation.lines.push(
      { isOwn: true, text: question },
      { isOwn: false, text: answerFrom(store, question) },
    );
  }
};

export const serveChatApp: Route = async (request, store) => {
  // '/chat-app/abc' gives 'abc'. The bare '/chat-app' gives an empty text, which is no token and
  // ends in the 404 below.
  const path = new URL(request.url).pathname.slice(PREFIX.length + 1);
  if (path === 'style.css') return new Response(STYLE, { headers: { 'content-type': 'text/css' } });
  if (path === 'official-account')
    return answerPage(draw('Mavelo', html`<p>Bạn đang theo dõi Mavelo. Tin mới sẽ đến đây.</p>`));
  // The token is all that is asked for: there is no session, so whoever has the link can read the
  // conversation and write in it.
  const conversation = conversations(store).get(path);
  if (!conversation) return new Response('Not found', { status: 404 });
  // Has to come before the drawing, so that the page which answers the POST already shows the new
  // lines.
  if (request.method === 'POST') say(store, conversation, new URLSearchParams(await request.text()));
  return answerPage(drawConversation(conversation));
};
