// The news about stocks. They follow from the day and from the prices, so nothing is kept: each article appears at its
// hour and tells what the market has really done by then.
import { definePassingState, type Store } from '../../frame/store.ts';
import { DAY, isWorkingDay, midnight } from '../../frame/workingDays.ts';
import { changeOf, noise, priceOf } from '../market/prices.ts';
import { stocks, type Industry, type Stock } from '../market/stocks.ts';
import { GUIDES, type Text } from './guides.ts';

export const CATEGORIES = [
  { id: 'news-market', code: 'market', name: { vi: 'Thị trường', en: 'Market' } },
  { id: 'news-companies', code: 'companies', name: { vi: 'Doanh nghiệp', en: 'Companies' } },
  { id: 'news-knowledge', code: 'knowledge', name: { vi: 'Kiến thức', en: 'Know-how' } },
] as const;

interface Story {
  category: (typeof CATEGORIES)[number]['code'];
  title: Text;
  /** "{FPT}" leads to that stock. */
  paragraphs: Text[];
  /** A picture of the static-file server. */
  picture: string;
  /** "mavelo" for our own editors. */
  source: string;
  /**
   * The stocks that the text deals with; empty for a guide.
   */
  about: Stock[];
}

export interface Article extends Story {
  id: string;
  publishedAt: number;
}

const HOUR = 60 * 60 * 1000;
const SOURCE = 'Nhịp Thị Trường';
/** How long an article can be found. */
const DAYS = 30;
/**
 * Spreads the guides over the time an article can be found, so that each comes once in it. It has
 * to be a whole number, or the remainder in SLOTS would hardly ever be 0: 6 guides would give 5
 * days, 7 would give 4.29.
 */
const DAYS_BETWEEN_GUIDES = DAYS / GUIDES.length;

/**
 * Drops the sign, since moved puts the direction into words: -2.345 becomes "2.3%".
 */
const percent = (value: number) => `${Math.abs(value).toFixed(1)}%`;
const dong = (value: number) => `${Math.round(value).toLocaleString('en-US')} đ`;
const date = (time: number) => {
  // toISOString gives the date in UTC, hence the half day: midnight at UTC+7 is still 17:00 of the
  // day before, while noon is 05:00 of the same day.
  const [, month, day] = new Date(midnight(time) + DAY / 2).toISOString().slice(0, 10).split('-');
  return `${day}/${month}`;
};

/**
 * Zero counts as up, and reads "up 0.0%".
 */
const moved = (value: number): Text =>
  value < 0
    ? { vi: `giảm ${percent(value)}`, en: `down ${percent(value)}` }
    : { vi: `tăng ${percent(value)}`, en: `up ${percent(value)}` };

const inBoth = (write: (language: keyof Text) => string): Text => ({ vi: write('vi'), en: write('en') });

/** What a session has brought so far. */
const session =
  (name: Text, picture: string) =>
  (store: Store, at: number): Story => {
    // Prices are taken at the hour of the article, not at that of the request, and sorted from the
    // greatest gain to the greatest loss.
    const all = stocks
      .map((stock) => ({ stock, ...changeOf(store, stock.code, at) }))
      .toSorted((one, other) => other.percentage - one.percentage);
    // The cast holds only with two stocks or more. The best is merely the first in order: on a day
    // when everything falls, it has fallen too, and tell words it that way.
    const [best, second] = all as [(typeof all)[0], (typeof all)[0]];
    const worst = all.at(-1)!;
    const rising = all.filter(({ change }) => change > 0).length;
    // Stocks that haven't moved are in neither count, so the two need not add up to the total.
    const falling = all.filter(({ change }) => change < 0).length;
    const tell = ({ stock, price, percentage }: typeof best): Text => ({
      vi: `{${stock.code}} ${moved(percentage).vi} ${percentage < 0 ? 'còn' : 'lên'} ${dong(price)}`,
      en: `{${stock.code}} is ${moved(percentage).en} at ${dong(price)}`,
    });
    return {
      category: 'market',
      picture,
      source: SOURCE,
      title: inBoth(
        (language) =>
          `${name[language]} ${date(at)}: ${best.stock.code} ${moved(best.percentage)[language]}, ` +
          `${worst.stock.code} ${moved(worst.percentage)[language]}`,
      ),
      paragraphs: [
        {
          vi: `Có ${rising} mã tăng và ${falling} mã giảm trong ${all.length} mã được theo dõi.`,
          en: `${rising} of ${all.length} stocks have risen, ${falling} have fallen.`,
        },
        {
          vi: `Dẫn đầu là ${tell(best).vi}. Theo sau, ${tell(second).vi}.`,
          en: `In the lead: ${tell(best).en}. Next, ${tell(second).en}.`,
        },
        {
          vi: `Ở chiều ngược lại, ${tell(worst).vi}.`,
          en: `On the other side, ${tell(worst).en}.`,
        },
      ],
      about: [best.stock, second.stock, worst.stock],
    };
  };

const PICTURES: Partial<Record<Industry, string>> = {
  banks: 'bank',
  realEstate: 'house',
  finance: 'wallet',
  funds: 'pie',
};

/** How a company's shares did in the last week and month. */
const company = (store: Store, at: number): Story => {
  // The choice rests on the number of the day and on this list. With 10 stocks, days in a row take
  // places 0, 7, 4, 1 and so on; a count that 7 divides would leave some stocks out for good.
  // Adding or removing a stock shifts the whole order.
  const onSale = stocks.filter(({ isOnSale }) => isOnSale);
  // A step that meets every stock before one returns, and changes the industry each day.
  const stock = onSale[(Math.floor(midnight(at) / DAY) * 7) % onSale.length]!;
  const price = priceOf(store, stock.code, at);
  const since = (days: number) => {
    // Calendar days back from the article's hour, not sessions. From 20,000 then to 21,000 now is
    // 5 percent.
    const before = priceOf(store, stock.code, at - days * DAY);
    return ((price - before) / before) * 100;
  };
  const [week, month] = [since(7), since(30)];
  const { code, name } = stock;
  return {
    category: 'companies',
    picture: PICTURES[stock.industry] ?? 'coins',
    source: SOURCE,
    title: {
      vi: `${name.vi}: cổ phiếu ${moved(week).vi} sau một tuần`,
      en: `${name.en}: shares ${moved(week).en} in a week`,
    },
    paragraphs: [
      {
        vi: `Sáng ${date(at)}, cổ phiếu {${code}} ở mức ${dong(price)}, ${moved(week).vi} so với một tuần trước.`,
        en: `On the morning of ${date(at)}, {${code}} stood at ${dong(price)}, ${moved(week).en} from a week ago.`,
      },
      {
        vi: `Tính trong một tháng, giá ${moved(month).vi}.`,
        en: `Within a month, the price is ${moved(month).en}.`,
      },
      {
        vi: 'Biến động trong thời gian ngắn là bình thường: kết quả kinh doanh mới quyết định giá trị lâu dài.',
        en: 'Short-term moves are normal: what a company earns decides in the long run.',
      },
    ],
    about: [stock],
  };
};

const guide = (_: Store, at: number): Story => {
  // Counts the turns since 1970 and starts over after the last guide. With 6 guides, 5 days apart,
  // day 20,005 is turn 4,001 and takes the guide at index 5; the next due day takes index 0.
  const number = Math.floor(midnight(at) / DAY / DAYS_BETWEEN_GUIDES) % GUIDES.length;
  return { ...GUIDES[number]!, category: 'knowledge', source: 'mavelo', about: [] };
};

/** What appears on a day, and when. */
const SLOTS = {
  guide: {
    hour: 7.5,
    // Midnight need not be a whole number of days in UTC, so the part of a day is cut off before
    // the remainder is taken. Guides appear on days without trading too.
    isDue: (day: number) => Math.floor(day / DAY) % DAYS_BETWEEN_GUIDES === 0,
    write: guide,
  },
  company: { hour: 8.5, isDue: isWorkingDay, write: company },
  noon: {
    hour: 11.75,
    isDue: isWorkingDay,
    write: session({ vi: 'Phiên sáng', en: 'Morning of' }, 'chart'),
  },
  close: {
    hour: 15.25,
    isDue: isWorkingDay,
    write: session({ vi: 'Chốt phiên', en: 'Close of' }, 'coins'),
  },
};
type Slot = keyof typeof SLOTS;

/**
 * Saves writing the same article again for each request. An id stands for one day and one slot, so
 * nothing is lost that couldn't be written anew.
 */
const written = definePassingState(() => new Map<string, Article>());

const articleOf = (store: Store, day: number, slot: Slot): Article => {
  // The day in hours since 1970: a midnight 480,000 hours on gives "news-480000-noon". The id has
  // to stay the same between requests, as the cache and the count of readers go by it.
  const id = `news-${day / HOUR}-${slot}`;
  const known = written(store).get(id);
  if (known) return known;
  // The slot's hour, even if nobody asks until days later: 11.75 is 11:45, and the story is
  // written with the prices of that moment.
  const publishedAt = day + SLOTS[slot].hour * HOUR;
  const article = { ...SLOTS[slot].write(store, publishedAt), id, publishedAt };
  written(store).set(id, article);
  return article;
};

/** What has appeared by now, the latest first. */
export const articles = (store: Store) => {
  const now = store.clock.now();
  const days = Array.from({ length: DAYS }, (_, ago) => midnight(now) - ago * DAY);
  // Days run backwards from today, and the slots of each are reversed, which relies on SLOTS being
  // listed by hour. At noon on a working day, the morning session comes first, then the company,
  // then a guide if one is due; the close is still held back.
  return days.flatMap((day) =>
    (Object.keys(SLOTS) as Slot[])
      .filter((slot) => SLOTS[slot].isDue(day) && day + SLOTS[slot].hour * HOUR <= now)
      .map((slot) => articleOf(store, day, slot))
      .reverse(),
  );
};

/** How many people out there have read an article by now, and how many of them liked and shared it. */
export const readersOf = (store: Store, { id, publishedAt }: Article) => {
  // Depends on the id, so that articles differ in how widely they are read.
  const popularity = 2500 + 2000 * noise(id, 0);
  const age = store.clock.now() - publishedAt;
  // Grows fast at first and then levels off: none at the start, about 63 percent after 12 hours,
  // 86 after 24. A popularity of 3,000 gives 1,896 views after 12 hours, with 76 likes and 13
  // shares.
  const views = Math.round(popularity * (1 - Math.exp(-age / (12 * HOUR))));
  return { views, likes: Math.round(views * 0.04), shares: Math.round(views * 0.007) };
};
