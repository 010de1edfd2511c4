// The news as the app reads it, and what customers do with it.
import { callerOf, type Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { html } from '../../frame/html.ts';
import { address } from '../../frame/links.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { partOf } from '../../frame/paging.ts';
import { midnight } from '../../frame/workingDays.ts';
import { changeOf } from '../market/prices.ts';
import { articles, CATEGORIES, readersOf, type Article } from './articles.ts';
import { followedCodes } from './followed.ts';

/**
 * Holds only what customers here add; the numbers that an article starts out with come from
 * readersOf and are added when it is shown. Likes and readers are sets of customer ids, so each
 * customer counts once, while shares are a bare number.
 */
const reactions = defineState('stocks.news', () => ({
  /** Customers by article. */
  likes: new Map<string, Set<string>>(),
  readers: new Map<string, Set<string>>(),
  shares: new Map<string, number>(),
}));

const GUIDE = '/site/ho-tro/dau-tu/huong-dan-dau-tu-tren-mavelo';

const toCategory = ({ id, code, name }: (typeof CATEGORIES)[number], { language }: Context) => ({
  id,
  code,
  name: name[language],
});

/**
 * Articles store only the name of a picture; folder and extension are added here. A missing
 * address becomes null.
 */
const pictureOf = ({ picture }: Article, context: Context) =>
  address(`/static/mavelo-apps-v2/news/${picture}.png`, context) ?? null;

/** The codes in braces lead to their stocks. */
const withLinks = (text: string, { origin }: Context) =>
  text
    .split(/\{(\w+)\}/)
    .map((part, index) => (index % 2 ? html`<a href="${origin}/site/co-phieu/${part}">${part}</a>` : part));

const contentOf = (article: Article, context: Context) => {
  const { language, origin } = context;
  // The first paragraph is set apart as the lead, above the picture. The default keeps an article
  // without paragraphs from passing undefined to withLinks. That function splits on codes in
  // braces, so 'A {FPT} b' gives 'A ', 'FPT' and ' b', and each odd piece becomes a link.
  const [lead = '', ...paragraphs] = article.paragraphs.map((text) => text[language]);
  const more = { vi: 'Tìm hiểu cách đầu tư trên Mavelo', en: 'How to invest with Mavelo' }[language];
  return html`<p class="pTitle">${article.title[language]}</p>
    <p class="pHead">${withLinks(lead, context)}</p>
    <div class="img-content"><img src="${pictureOf(article, context)}" width="100%" /></div>
    ${paragraphs.map((paragraph) => html`<p>${withLinks(paragraph, context)}</p>`)}
    <p><a href="${origin}${GUIDE}">${more}</a></p>`.html;
};

const toNews = (article: Article, context: Context) => {
  const { store, language, customer } = context;
  const { likes, readers, shares } = reactions(store);
  // Each count shown is the article's own figure plus what was recorded here: with 40 likes from
  // readersOf and 2 in the set, the app gets 42.
  const others = readersOf(store, article);
  const likedBy = likes.get(article.id);
  const time = new Date(article.publishedAt).toISOString();
  return {
    id: article.id,
    title: article.title[language],
    thumbnail_url: pictureOf(article, context),
    content: contentOf(article, context),
    url: null,
    source: article.source,
    author: article.source,
    language,
    is_pin: false,
    is_liked: !!customer && !!likedBy?.has(customer.id),
    view_count: others.views + (readers.get(article.id)?.size ?? 0),
    like_count: others.likes + (likedBy?.size ?? 0),
    share_count: others.shares + (shares.get(article.id) ?? 0),
    publish_time: time,
    created_at: time,
    updated_at: time,
    relation_stocks: article.about.map(({ id, code }) => {
      // Prices are read anew at each request, so an old article shows the stock as it trades now,
      // not as it was on publication.
      const { price, change, percentage } = changeOf(store, code);
      return { id, code, trading_info: { last_price: price, change, percentage_change: percentage } };
    }),
    categories: CATEGORIES.filter(({ code }) => code === article.category).map((category) =>
      toCategory(category, context),
    ),
  };
};

/**
 * The page is cut before the conversion, so the HTML and prices are worked out only for the rows
 * that are sent.
 */
const toPage = (found: Article[], wanted: Parameters<typeof partOf>[1], context: Context) => {
  const { rows, has_next } = partOf(found, wanted);
  return { stock_news_list: rows.map((article) => toNews(article, context)), has_next };
};

const findArticle = (store: Store, id: string) => articles(store).find((article) => article.id === id);

/**
 * Stores a new set in the map before returning it. Without that, what a caller adds to the first
 * set of an article would be lost. Use it for changes only; reading goes through get, which leaves
 * no empty sets behind.
 */
const customersOf = (all: Map<string, Set<string>>, { id }: Article) => {
  const known = all.get(id) ?? new Set<string>();
  all.set(id, known);
  return known;
};

const NOT_FOUND = 'stock_news_not_found';
const success = { status: 'success', error_message: null };
const failed = { status: 'failed', error_message: NOT_FOUND };

/** What customers here have done with an article. */
export const reactionsTo = (store: Store, id: string) => {
  const { likes, shares } = reactions(store);
  return { likes: likes.get(id)?.size ?? 0, shares: shares.get(id) ?? 0 };
};

export const newsResolvers: Resolvers<'frs-stock'> = {
  StockNewsResult: { __resolveType: (answer) => ('id' in answer ? 'StockNews' : 'StockNewsNotFoundError') },
  Query: {
    stock_news_categories: (_, wanted, context) => {
      const { rows, has_next } = partOf([...CATEGORIES], wanted);
      return { categories: rows.map((category) => toCategory(category, context)), has_next };
    },
    stock_news_list: (_, { category_id, stock_asset_id, ...wanted }, context) => {
      // An unknown category_id gives undefined here, which no article's category equals, so the
      // list is empty. Without a category_id the filter below lets every article through.
      const category = CATEGORIES.find(({ id }) => id === category_id)?.code;
      const found = articles(context.store)
        .filter((article) => !category_id || article.category === category)
        .filter(({ about }) => !stock_asset_id || about.some(({ id }) => id === stock_asset_id));
      return toPage(found, wanted, context);
    },
    for_you_stock_news_list: (_, wanted, context) => {
      // Collected once for the request, as a Set, because the comparison below asks for it again
      // and again while sorting.
      const followed = followedCodes(context.store, callerOf(context).id);
      // As 1 or 0 the answer can be subtracted. Within a day, an article that concerns the
      // customer gives 1 - 0 against one that doesn't, and goes first. Ties keep the order of
      // articles, since toSorted is stable.
      const concerns = ({ about }: Article) => Number(about.some(({ code }) => followed.has(code)));
      // Each day begins with what concerns the customer.
      const all = articles(context.store).toSorted(
        (one, other) =>
          midnight(other.publishedAt) - midnight(one.publishedAt) || concerns(other) - concerns(one),
      );
      return toPage(all, wanted, context);
    },
    stock_news: (_, { stock_news_id }, context) => {
      const article = findArticle(context.store, stock_news_id);
      if (!article) return { error_message: NOT_FOUND };
      // Recorded before toNews counts, so the answer already includes this reader. Opening the
      // article again adds nothing, and lists don't count as reading.
      customersOf(reactions(context.store).readers, article).add(callerOf(context).id);
      return toNews(article, context);
    },
  },
  Mutation: {
    like_stock_news: (_, { stock_news_id }, context) => {
      const { id } = callerOf(context);
      const article = findArticle(context.store, stock_news_id);
      if (!article) return failed;
      const likedBy = customersOf(reactions(context.store).likes, article);
      // Set.delete tells whether the customer was there. If so, the like has just been taken back;
      // if not, it is added. Sending the same request twice therefore ends where it began.
      if (!likedBy.delete(id)) likedBy.add(id);
      return success;
    },
    share_stock_news: (_, { stock_news_id }, context) => {
      callerOf(context);
      const article = findArticle(context.store, stock_news_id);
      if (!article) return failed;
      const { shares } = reactions(context.store);
      // Unlike likes, shares carry no customer, so the same customer sharing twice counts as two.
      shares.set(article.id, (shares.get(article.id) ?? 0) + 1);
      return success;
    },
  },
};
