import { foldText } from '../utils/text';

interface Named {
  code?: string | null;
  name?: string | null;
}

/** The stocks with the text in their code, then those with it in their name, with or without its marks; all of them without a text. */
export const findStocks = <Stock extends Named>(stocks: readonly Stock[], text: string): readonly Stock[] => {
  if (!text.trim()) return stocks;
  const wanted = foldText(text);
  const has = (word?: string | null) => !!word && foldText(word).includes(wanted);
  return [
    ...stocks.filter(({ code }) => has(code)),
    ...stocks.filter(({ code, name }) => !has(code) && has(name)),
  ];
};
