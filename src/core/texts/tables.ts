import i18next from './instance';

type Table = Record<string, unknown>;
type Load = () => Promise<{ default: Table }>;

/** A feature's texts; `load` brings those that the current language needs. */
export interface TextSource {
  load: () => Promise<void>;
}

/** `isShown`: something may stand there already that lacks the table. */
type LoadTable = (language: string, isShown: boolean) => Promise<void>;

const used = new Set<LoadTable>();

// English keeps its plural forms under keys that end in _plural; Vietnamese has one form.
const withPlurals = (table: Table): Table =>
  Object.fromEntries(
    Object.entries(table).map(([key, value]) => [
      key.replace(/_plural$/, '_other'),
      typeof value === 'object' && value ? withPlurals(value as Table) : value,
    ]),
  );

/** `redraws` all that shows a text: what waits for the table, or for its language, needs none of that. */
export const mergeTable = (language: string, table: Table, wins: boolean, redraws = false) =>
  i18next.addResourceBundle(
    language,
    'translation',
    language === 'vi' ? table : withPlurals(table),
    true,
    wins,
    { silent: !redraws },
  );

/** Loads a language's table of everything that has been opened so far. */
export const loadShipped = (language: string, isShown = false) =>
  Promise.all([...used].map((load) => load(language, isShown)));

// A feature that was opened while the language changed has only asked for the old one's table.
i18next.on('languageChanged', (language) => {
  loadShipped(language, true).catch(() => undefined);
});

/**
 * Declares a feature's tables. They load with its first screen; a Vietnamese table that is given itself is there
 * at once.
 */
export const defineTexts = (tables: { vi: Table | Load; en: Load }): TextSource => {
  const loaded = new Map<string, Promise<void>>();
  const loadTable: LoadTable = (language, isShown) => {
    const source = language === 'vi' ? tables.vi : tables.en;
    if (typeof source !== 'function') return Promise.resolve();
    let table = loaded.get(language);
    if (!table) {
      table = (source as Load)().then((module) => {
        mergeTable(language, module.default, false, isShown);
      });
      table.catch(() => loaded.delete(language));
      loaded.set(language, table);
    }
    return table;
  };
  if (typeof tables.vi !== 'function') {
    mergeTable('vi', tables.vi, false);
    used.add(loadTable);
  }
  return {
    load: async () => {
      const isShown = used.has(loadTable);
      used.add(loadTable);
      const chosen = i18next.language;
      // A missing English table leaves the screen in Vietnamese.
      await Promise.all([
        loadTable('vi', isShown),
        chosen === 'vi' ? undefined : loadTable(chosen, isShown).catch(() => undefined),
      ]);
    },
  };
};
