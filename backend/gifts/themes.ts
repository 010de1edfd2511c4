// The cards that a gift can come with, by occasion.
import type { Context } from '../frame/context.ts';

interface Category {
  /**
   * Part of the theme ids that gifts store: with another code, findTheme no longer finds the cards
   * of earlier gifts.
   */
  code: string;
  vi: string;
  en: string;
  /** How many drawings there are; each comes on two grounds. */
  drawings: number;
}

const CATEGORIES: Category[] = [
  { code: 'birthday', vi: 'Sinh nhật', en: 'Birthday', drawings: 3 },
  { code: 'love', vi: 'Tình yêu', en: 'Love', drawings: 3 },
  { code: 'family', vi: 'Gia đình', en: 'Family', drawings: 3 },
  { code: 'friend', vi: 'Bạn bè', en: 'Friends', drawings: 3 },
  { code: 'new_year', vi: 'Năm mới', en: 'New year', drawings: 3 },
  { code: 'wedding', vi: 'Đám cưới', en: 'Wedding', drawings: 2 },
  { code: 'thanks', vi: 'Cảm ơn', en: 'Thank you', drawings: 2 },
];

export const cardPath = (id: string) => `/static/gift-cards/${id}.png`;

/**
 * Birthday has three drawings, so it gives birthday-1a to birthday-3a and then birthday-1b to
 * birthday-3b. Raising `drawings` adds ids and leaves the existing ones as they are; each id also
 * needs its picture at cardPath.
 */
const themes = CATEGORIES.flatMap((category) =>
  ['a', 'b'].flatMap((ground) =>
    Array.from({ length: category.drawings }, (_, index) => ({
      id: `${category.code}-${index + 1}${ground}`,
      category,
    })),
  ),
);

type Theme = (typeof themes)[number];

export const findTheme = (id: string | null | undefined) => themes.find((theme) => theme.id === id);

export const toTheme = (
  { id, category }: Theme,
  { language, origin }: Pick<Context, 'language' | 'origin'>,
) => ({
  id,
  categoryName: category[language],
  categoryCode: category.code,
  themeUrl: origin + cardPath(id),
});

/**
 * Themes are matched to their category by object identity, which works because `themes` holds the
 * very objects of CATEGORIES. Cards keep the order in which they were built, ground a before b.
 */
export const categoriesFor = (context: Context) =>
  CATEGORIES.map((category) => ({
    id: category.code,
    code: category.code,
    name: category[context.language],
    themes: themes.filter((theme) => theme.category === category).map((theme) => toTheme(theme, context)),
  }));
