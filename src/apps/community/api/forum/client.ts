import { Config, readTimeout } from '@/core/config';
import { inTime } from '@/core/utils';

/** Why the forum has not done something; without a status nobody has answered. */
export class ForumError extends Error {
  constructor(
    message: string,
    readonly status?: number,
  ) {
    super(message);
  }
}

/** The forum has answered, and done nothing. */
export const isRefusal = (error: unknown) => error instanceof ForumError && error.status !== undefined;

type Headers = Record<string, string>;

const addressOf = (path: string) =>
  /^https?:/.test(path) ? path : `${Config.DISCOURSE_URL.replace(/\/$/, '')}/${path.replace(/^\//, '')}`;

const reasonIn = (answer: unknown) => (answer as { errors?: string[] } | null)?.errors?.[0];

const send = async <Answer>(method: string, path: string, headers?: Headers, body?: object) => {
  const request = fetch(addressOf(path), {
    method,
    headers: {
      Accept: 'application/json',
      'Api-Key': Config.DISCOURSE_API_KEY,
      ...(body && { 'Content-Type': 'application/json' }),
      ...headers,
    },
    body: body && JSON.stringify(body),
  });
  const response = await inTime(request, readTimeout(Config.REQUEST_TIMEOUT));
  const answer: unknown = await response.json().catch(() => null);
  if (!response.ok) throw new ForumError(reasonIn(answer) ?? `${response.status}`, response.status);
  return answer as Answer;
};

/** The forum's REST API; paths are relative to the forum. */
export const DiscourseRestClient = {
  get: <Answer>(path: string, headers?: Headers) => send<Answer>('GET', path, headers),
  post: <Answer>(path: string, body: object, headers?: Headers) => send<Answer>('POST', path, headers, body),
  put: <Answer>(path: string, body: object, headers?: Headers) => send<Answer>('PUT', path, headers, body),
  delete: <Answer>(path: string, body: object, headers?: Headers) =>
    send<Answer>('DELETE', path, headers, body),
};
