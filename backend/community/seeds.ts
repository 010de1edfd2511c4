import type { Store } from '../frame/store.ts';
import { ARTICLES, COMMENTS, commentText, MOST_DISCUSSED, type Article } from './articles.ts';
import { escape } from './views.ts';
import { addMember, addPost, addTopic, like, type Member } from './forum.ts';

const HOUR = 60 * 60 * 1000;

/** Reads the news for customers without an account of their own. */
export const READER = 'tamberlow';
export const BOT = 'mavelo.chat';

const EDITORS = 'ban-bien-tap';
const PEOPLE = ['Minh Anh', 'Hoàng Nam', 'Thu Trang', 'Quốc Bảo', 'Ngọc Lan', 'Gia Huy', 'Phương Thảo'];

export const paragraph = (text: string) => `<p>${escape(text)}</p>`;

const drawTable = ([head = [], ...rows]: string[][]) => {
  const cells = (tag: string, row: string[]) =>
    row.map((cell) => `<${tag}>${escape(cell)}</${tag}>`).join('');
  return `<table><thead><tr>${cells('th', head)}</tr></thead><tbody>${rows
    .map((row) => `<tr>${cells('td', row)}</tr>`)
    .join('')}</tbody></table>`;
};

const write = ({ paragraphs, table }: Article) =>
  paragraphs.map(paragraph).join('') + (table ? drawTable(table) : '');

export const seedForum = (store: Store) => {
  const people: Member[] = PEOPLE.map((name, index) =>
    addMember(store, { username: `ban-doc-${index + 1}`, name, trustLevel: 1 }),
  );
  const editors = addMember(store, { username: EDITORS, name: 'Ban biên tập Mavelo', trustLevel: 4 });
  addMember(store, { username: BOT, name: 'Trợ lý tin tức', trustLevel: 4 });
  addMember(store, { username: READER, name: 'Bạn đọc', trustLevel: 0 });
  const now = store.clock.now();
  for (const [place, article] of [...ARTICLES.entries()].reverse()) {
    const { title, category, source, questions, picture, hoursAgo } = article;
    const at = now - hoursAgo * HOUR;
    const topic = addTopic(
      store,
      { title, category, tags: [source], questions, picture: `/static/mavelo-apps-v2/news/${picture}.png` },
      { member: editors, html: write(article), at },
    );
    const comments = place === MOST_DISCUSSED ? COMMENTS : (place * 3) % 7;
    for (let index = 0; index < comments; index += 1) {
      const member = people[(index + place) % people.length]!;
      const written = at + ((index + 1) * hoursAgo * HOUR) / (comments + 1);
      const comment = addPost(store, topic, {
        member,
        html: paragraph(commentText(index + place)),
        at: written,
      });
      for (const friend of people.slice(0, (index * 5) % 4)) like(store, comment, friend);
    }
  }
};

/** How members answer a customer's comment. */
export const ANSWERS = [
  'Cảm ơn bạn đã chia sẻ, mình cũng nghĩ như vậy.',
  'Hay quá, bạn kể thêm kinh nghiệm cho mọi người nhé.',
  'Mình sẽ thử cách của bạn trong tháng này.',
];
