/** Text that is HTML already; any other text is escaped where it is put in. */
export interface Html {
  html: string;
}

const escape = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

const write = (part: unknown): string => {
  if (Array.isArray(part)) return part.map(write).join('');
  if (part && typeof part === 'object' && 'html' in part) return String(part.html);
  return part === undefined || part === null || part === false ? '' : escape(String(part));
};

/** A piece of a page. What is put into it is escaped unless it is such a piece itself; lists are joined. */
export const html = (texts: TemplateStringsArray, ...parts: unknown[]): Html => ({
  html: texts.map((text, index) => text + write(parts[index])).join(''),
});

export const answerPage = (page: Html, status = 200) =>
  new Response(page.html, { status, headers: { 'content-type': 'text/html; charset=utf-8' } });
