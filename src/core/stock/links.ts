// Stocks in the links of articles.

/** The code behind the marker of a link, up to the next "-". */
export const getStockCodeFromPath = (path: string, marker: RegExp | string) =>
  path.split(new RegExp(marker))[1]?.split('-')[0] || null;

/** The stocks that an article links to, each once. */
export const getStockFromHTML = (html: string, marker: RegExp | string) => [
  ...new Set(
    [...html.matchAll(/href\s*=\s*(?:"([^"]*)"|'([^']*)')/gi)].flatMap(([, quoted, other]) => {
      const code = getStockCodeFromPath(quoted ?? other ?? '', marker);
      return code ? [code] : [];
    }),
  ),
];
