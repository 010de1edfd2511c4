// The cards that a gift can come with, by occasion.
import type { Context } from '../frame/context.ts';

interface Category {
  code: string;
  vi: string;
  en: string;
  /** How many cards there are. */
  cards: number;
}

const CATEGORIES: Category[] = [
  { code: 'birthday', vi: 'Sinh nhật', en: 'Birthday', cards: 3 },
  { code: 'love', vi: 'Tình yêu', en: 'Love', cards: 3 },
  { code: 'family', vi: 'Gia đình', en: 'Family', cards: 3 },
  { code: 'friend', vi: 'Bạn bè', en: 'Friends', cards: 3 },
  { code: 'new_year', vi: 'Năm mới', en: 'New year', cards: 3 },
  { code: 'wedding', vi: 'Đám cưới', en: 'Wedding', cards: 2 },
  { code: 'thanks', vi: 'Cảm ơn', en: 'Thank you', cards: 2 },
];

export const cardPath = (id: string) => `/static/gift-cards/${id}.png`;

const themes = CATEGORIES.flatMap((category) =>
  Array.from({ length: category.cards }, (_, index) => ({ id: `${category.code}-${index + 1}`, category })),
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

export const categoriesFor = (context: Context) =>
  CATEGORIES.map((category) => ({
    id: category.code,
    code: category.code,
    name: category[context.language],
    themes: themes.filter((theme) => theme.category === category).map((theme) => toTheme(theme, context)),
  }));
