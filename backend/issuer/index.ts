// Stands in for the sign-in providers: a page where one chooses an account, and the tokens that say which.
import { defineDomain } from '../frame/domain.ts';
import { refuse } from '../frame/errors.ts';
import { randomToken, readToken, signToken } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { choicePage } from './page.ts';

const PROVIDERS = ['google', 'apple'] as const;
type Provider = (typeof PROVIDERS)[number];

const LIFE = 5 * 60_000;

const issuerOf = defineState('issuer', () => ({ key: randomToken(), codes: new Map<string, string>() }));

export interface Account {
  email: string;
  name: string;
}

const accounts: Account[] = [
  { email: 'giahuy@tamberlow.example', name: 'Phạm Gia Huy' },
  { email: 'minhanh@tamberlow.example', name: 'Nguyễn Minh Anh' },
  { email: 'khachmoi@tamberlow.example', name: 'Đỗ Khánh Linh' },
];

const issueToken = (store: Store, provider: Provider, { email, name }: Account) => {
  const exp = Math.floor((store.clock.now() + LIFE) / 1000);
  return signToken({ iss: provider, sub: email, email, name, exp }, issuerOf(store).key);
};

/** What the provider gives the app: Google a code to be exchanged once, Apple the identity token itself. */
const choose = (store: Store, provider: Provider, account: Account) => {
  const token = issueToken(store, provider, account);
  if (provider === 'apple') return token;
  const code = randomToken();
  issuerOf(store).codes.set(code, token);
  return code;
};

const exchange = (store: Store, code: string) => {
  const { codes } = issuerOf(store);
  const token = codes.get(code);
  codes.delete(code);
  return token;
};

/** Whose account a sign-in's code or identity token stands for. */
export const readAccount = (store: Store, provider: string, code: string): Account => {
  const token = provider === 'google' ? exchange(store, code) : code;
  const claims = token ? readToken(token, issuerOf(store).key) : undefined;
  const valid = claims?.iss === provider && Number(claims.exp) * 1000 > store.clock.now();
  if (!valid) return refuse('invalid_social_code');
  return { email: String(claims.email), name: String(claims.name) };
};

const providerOf = (request: Request) =>
  PROVIDERS.find((provider) => new URL(request.url).pathname === `/issuer/${provider}`);

export const issuer = defineDomain({
  // It asks for no password: whoever reaches it is anybody.
  backstage: {
    '/issuer/': async (request, store) => {
      const provider = providerOf(request);
      if (!provider) return new Response('Not found', { status: 404 });
      if (request.method === 'GET') {
        return new Response(choicePage(provider, accounts), {
          headers: { 'content-type': 'text/html; charset=utf-8' },
        });
      }
      const { email, name = email } = (await request.json()) as Account;
      return Response.json({ provider, code: choose(store, provider, { email, name }) });
    },
  },
  controls: (store: Store) => ({
    /** The code or identity token that the app gets when this account is chosen. */
    choose: ({ provider, email, name = email }: { provider: Provider; email: string; name?: string }) =>
      choose(store, provider, { email, name }),
  }),
});
