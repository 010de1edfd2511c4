import { ENDPOINTS, type Endpoint } from '../schema/read.ts';
import { readCaller } from '../identity/sessions.ts';
import { createContext } from './context.ts';
import type { Domain, Route } from './domain.ts';
import { createGraphqlHandler, createSchemas } from './graphql.ts';
import { serveFile } from './files.ts';
import type { Store } from './store.ts';

interface HandlerOptions {
  store: Store;
  domains: Domain[];
  controls?: Record<string, Record<string, (input: any) => unknown>>;
  staticFolder?: string;
}

const CORS = {
  'access-control-allow-origin': '*',
  'access-control-allow-methods': 'GET, POST, PUT, OPTIONS',
  'access-control-max-age': '86400',
};

const withCors = (response: Response, request: Request) => {
  const headers = new Headers(response.headers);
  for (const [name, value] of Object.entries(CORS)) headers.set(name, value);
  headers.set(
    'access-control-allow-headers',
    request.headers.get('access-control-request-headers') ?? 'content-type',
  );
  return new Response(response.body, { status: response.status, headers });
};

const refused = (status: number, message: string) =>
  Response.json({ errors: [{ message, key: message }] }, { status });

const callControl = async (request: Request, controls: NonNullable<HandlerOptions['controls']>) => {
  const [domain = '', name = ''] = new URL(request.url).pathname.slice('/control/'.length).split('/');
  const control = Object.hasOwn(controls, domain) ? controls[domain]?.[name] : undefined;
  if (!control) return refused(404, 'unknown_control');
  const text = await request.text();
  try {
    return Response.json((await control(text ? JSON.parse(text) : {})) ?? null);
  } catch (error) {
    return refused(400, error instanceof Error ? error.message : String(error));
  }
};

/** Answers every request of one back end. */
export const createHandler = ({ store, domains, controls, staticFolder }: HandlerOptions) => {
  const schemas = createSchemas(domains);
  const graphql = new Map(
    ENDPOINTS.map((endpoint) => [endpoint, createGraphqlHandler(endpoint, schemas[endpoint])]),
  );
  const routes: [string, Route][] = domains.flatMap((domain) => Object.entries(domain.routes ?? {}));

  const answerGraphql = (request: Request, endpoint: Endpoint) => {
    const handle = graphql.get(endpoint);
    if (!handle) return refused(404, 'unknown_endpoint');
    const token = request.headers.get('authorization')?.replace(/^Bearer /, '');
    const caller = token ? readCaller(store, token) : { session: null, customer: null };
    if (!caller) return refused(403, 'invalid_access_token');
    return handle(request, createContext(store, request, caller));
  };

  const answer = (request: Request) => {
    const { pathname } = new URL(request.url);
    if (request.method === 'OPTIONS') return new Response(null, { status: 204 });
    if (pathname.startsWith('/graphql/')) {
      return answerGraphql(request, pathname.slice('/graphql/'.length) as Endpoint);
    }
    if (controls && pathname.startsWith('/control/')) return callControl(request, controls);
    const route = routes.find(([prefix]) => pathname.startsWith(prefix))?.[1];
    if (route) return route(request, store);
    return staticFolder ? serveFile(staticFolder, pathname) : refused(404, 'not_found');
  };

  return async (request: Request) => withCors(await answer(request), request);
};
