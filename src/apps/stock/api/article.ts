import { useCallback, useEffect, useRef, useState } from 'react';
import { frsGraphql, useLazyFRSQuery, useLazyWSQuery, wsGraphql, type ResultOf } from '@/core/graphql';
import { useAppSelector } from '@/core/state';
import { NEWS_FIELDS } from './news';

const GET_STOCK_NEWS_BY_ID = frsGraphql(`
  query stock_news($stock_news_id: ID!) {
    stock_news(stock_news_id: $stock_news_id) {
      __typename
      ... on StockNews {
        ${NEWS_FIELDS}
        content
        url
        author
        language
        is_pin
        created_at
        updated_at
      }
      ... on StockNewsNotFoundError { error_message }
    }
  }
`);

const GET_STOCK_ASSET_ID = wsGraphql(`
  query get_stock_details($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) { id }
  }
`);

type Answer = NonNullable<ResultOf<typeof GET_STOCK_NEWS_BY_ID>['stock_news']>;
export type Article = Extract<Answer, { __typename: 'StockNews' }>;

/**
 * One article. What has been read stays while it is read anew; one that couldn't be read is asked for again as soon as
 * there is a connection.
 */
export const useArticle = (newsId: string) => {
  const [ask] = useLazyFRSQuery(GET_STOCK_NEWS_BY_ID, { variables: { stock_news_id: newsId } });
  const isConnected = useAppSelector((state) => state.appSetting.isConnected);
  const [article, setArticle] = useState<Article>();
  const [state, setState] = useState<'loading' | 'failed' | 'missing' | 'read'>('loading');
  const isRead = useRef(false);

  /** Answers whether it could be read. */
  const read = useCallback(async () => {
    const answer = (await ask()).data?.stock_news;
    const isThere = answer?.__typename === 'StockNews';
    if (isThere) {
      isRead.current = true;
      setArticle(answer);
      setState('read');
    } else if (!isRead.current) setState(answer ? 'missing' : 'failed');
    return isThere;
  }, [ask]);
  useEffect(() => {
    if (isConnected !== false && !isRead.current) void read();
  }, [isConnected, read]);

  const turnLike = () => setArticle((shown) => shown && { ...shown, is_liked: !shown.is_liked });
  const retry = () => {
    setState('loading');
    void read();
  };
  return { article, state, read, retry, turnLike };
};

/** Whether there is a stock of that code. */
export const useIsStock = () => {
  const [ask] = useLazyWSQuery(GET_STOCK_ASSET_ID);
  return async (stock_code: string) =>
    !!(await ask({ variables: { stock_code } })).data?.get_stock_details?.id;
};
