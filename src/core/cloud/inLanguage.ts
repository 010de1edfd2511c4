const isText = (value: unknown) => typeof value === 'string';

/** What a document says, in one language: it may hold a text in each, as `{ vi, en }`. */
export const inLanguage = <Value>(value: Value, language: string): Value => {
  if (Array.isArray(value)) return value.map((entry) => inLanguage(entry, language)) as Value;
  if (!value || typeof value !== 'object') return value;
  const fields = value as Record<string, unknown>;
  if (isText(fields.vi) && isText(fields.en)) return fields[language] as Value;
  return Object.fromEntries(
    Object.entries(fields).map(([name, field]) => [name, inLanguage(field, language)]),
  ) as Value;
};
