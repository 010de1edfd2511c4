interface Named {
  code?: string | null;
  name?: string | null;
}

/** The stocks with the text in their code, then those with it in their name; all of them without a text. */
export const findStocks = <Stock extends Named>(stocks: readonly Stock[], text: string): readonly Stock[] => {
  if (!text.trim()) return stocks;
  const wanted = text.toLocaleLowerCase('vi');
  const has = (word?: string | null) => !!word?.toLocaleLowerCase('vi').includes(wanted);
  return [
    ...stocks.filter(({ code }) => has(code)),
    ...stocks.filter(({ code, name }) => !has(code) && has(name)),
  ];
};
