/** Up to the next space, bracket, tag or quote mark; what ends the sentence is no part of it. */
const WEB_ADDRESS = /\bhttps?:\/\/[^\s()<>"“”]*[^\s()<>"“”.,;:!?]/gi;
const PHONE_NUMBER = /(?:\+?\d{1,3}[-.\s]?)?\d{4}[-.\s]?\d{3}[-.\s]?\d{3}/g;
/** Stands for an address while the text around it is marked. */
const HOLDER = '\u0000';

/** The conditions of a voucher: its list items, with `<b>` around what counts and `<l>` around web addresses. */
export const convertUrBoxNoteToString = (note?: string | null) => {
  const plain = (note ?? '').replace(/<li\b[^>]*>/gi, '<li>');
  const items = [...plain.matchAll(/<li>(.*?)<\/li>/gs)].map(([, item = '']) => item.trim()).filter(Boolean);
  const addresses: string[] = [];
  const text = items
    .map((item) => `● ${item}`)
    .join('\n\n')
    .replace(/<b\s[^>]*>/g, '<b>')
    .replace(/<(?!\/?b>).*?>/g, '')
    .replace(WEB_ADDRESS, (address) => {
      addresses.push(address);
      return HOLDER;
    })
    .replace(/\((.*?)\)/g, '<b>$1</b>')
    .replace(/["“”](.*?)["“”]/g, '<b>$1</b>')
    .replace(PHONE_NUMBER, '<b>$&</b>');
  let next = 0;
  return text.replaceAll(HOLDER, () => `<l>${addresses[next++]}</l>`);
};

/** The paragraphs of a voucher's content without their tags, a blank line between them. */
export const convertUrBoxContentToString = (content: string) =>
  (content.match(/<([a-zA-Z]+)[^>]*>.*?<\/\1>/g) ?? [])
    .join('\n\n')
    .replace(/<[^>]+>/g, '')
    .replaceAll('- ', '● ');

/** The runs of a marked text. Marks inside of each other add up. */
export const readMarks = (text: string) => {
  const open = { b: 0, l: 0 };
  return text.split(/(<\/?[bl]>)/).flatMap((part) => {
    const mark = /^<(\/?)([bl])>$/.exec(part);
    if (mark) open[mark[2] as 'b' | 'l'] += mark[1] ? -1 : 1;
    return mark || !part ? [] : [{ text: part, isBold: open.b > 0, isLink: open.l > 0 }];
  });
};
