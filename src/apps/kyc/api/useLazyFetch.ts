import { useCallback, useState } from 'react';
import { Config } from '@/core/config';
import { sendAsCustomer } from '@/core/graphql';
import { t } from '@/core/texts';
import { inTime } from '@/core/utils';
import { showProblem } from '../logic/showProblem';

/** Where the service that reads identity documents is reached. */
export const API_PUBLIC = `${Config.RN_STOCK_URL}/proxy/fpt/api`;
const token = Config.KYC_READER_TOKEN;
const code = 'QHKUHYQIT';

const TIME_OUT = 30_000;

export interface ServiceAnswer<Data> {
  /** 200 for success. */
  status: number;
  data?: Data | null;
  /** Why it failed, for the customer. */
  message?: string | null;
}

interface Options {
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string;
}

const DEFAULTS = { authorization: '', 'Content-Type': 'application/json', token, code };

const ask = async <Data>(url: string, options: Options, timeOut: number) => {
  const send = (customer: Record<string, string>) =>
    inTime(async (signal) => {
      const headers = { ...DEFAULTS, ...customer, ...options.headers };
      const response = await fetch(url, { method: 'GET', ...options, headers, signal });
      return (await response.json()) as ServiceAnswer<Data>;
    }, timeOut);
  try {
    // The service says in its answer that a token has run out.
    return await sendAsCustomer(send);
  } catch {
    showProblem(t('common.error'));
    return undefined;
  }
};

/** A request to the reading service and its last answer. One that gets no answer shows a notice and answers nothing. */
export const useLazyFetch = <Data>() => {
  const [data, setData] = useState<ServiceAnswer<Data>>();
  const request = useCallback(async (url: string, options: Options = {}, timeOut = TIME_OUT) => {
    const answer = await ask<Data>(url, options, timeOut);
    if (answer) setData(answer);
    return answer;
  }, []);
  return [request, { data }] as const;
};
