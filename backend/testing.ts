// How the back end's own tests talk to it: as the app does, by requests.
import { createHash, randomUUID } from 'node:crypto';
import type { Backend } from './index.ts';
import type { Endpoint } from './schema/read.ts';
import { seededCustomers, type SeededName } from './identity/seeds.ts';

interface Asked {
  token?: string;
  headers?: Record<string, string>;
}

export interface Answered {
  status: number;
  data: any;
  /** The first error. */
  error?: { message: string; key?: string; details?: any };
}

export const API_KEY = 'DevelopmentOnlyApiKey00000000000';

export const signature = (id = randomUUID() as string) => ({
  'x-request-id': id,
  'x-request-signature': createHash('sha256').update(id).digest('hex'),
});

export const ask = async (
  backend: Backend,
  endpoint: Endpoint,
  query: string,
  { token = '', headers }: Asked = {},
): Promise<Answered> => {
  const response = await backend.fetch(`http://localhost:4000/graphql/${endpoint}`, {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      'x-mavelo-api-key': API_KEY,
      authorization: token && `Bearer ${token}`,
      ...headers,
    },
    body: JSON.stringify({ query }),
  });
  const { data, errors } = (await response.json()) as { data?: unknown; errors?: Answered['error'][] };
  return { status: response.status, data, error: errors?.[0] };
};

/** Signs a seeded customer in by password and gives the access token. */
export const signInAs = async (backend: Backend, name: SeededName) => {
  const { phone, password } = seededCustomers[name];
  const { data } = await ask(
    backend,
    'app',
    `mutation { signin_v2(input: { email: "${phone}", password: "${password}", app_instance_id: "phone-of-${name}" }) { access_token } }`,
  );
  return data.signin_v2.access_token as string;
};
