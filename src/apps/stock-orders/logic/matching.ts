interface Named {
  code?: string | null;
  name?: string | null;
}

/** The stocks whose code or name has the text in it. */
export const matching = <Stock extends Named>(stocks: readonly Stock[], text: string) => {
  const wanted = text.trim().toLocaleLowerCase('vi');
  return stocks.filter(({ code, name }) =>
    [code, name].some((word) => word?.toLocaleLowerCase('vi').includes(wanted)),
  );
};
