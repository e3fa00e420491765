import { checkedText } from '../frame/input.ts';
import { readJson } from '../frame/json.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Routes } from '../frame/routes.ts';
import { isSigned, signatureOf } from '../frame/signing.ts';
import type { Context } from '../frame/world.ts';

/**
 * Stands in for the five sign-in services: anybody may make accounts here and sign in with them, which is why the
 * server listens on this machine alone.
 */
export const providers = ['APPLE', 'KAKAO', 'GOOGLE', 'FACEBOOK', 'LINE'] as const;
export type Provider = (typeof providers)[number];

const TOKEN_LIFE = 10 * 60 * 1000;

const checkedProvider = (provider: unknown): Provider => {
  const known = providers.find((name) => name === provider);
  if (!known) throw new Refusal('This provider is unknown.');
  return known;
};

const socialAccounts = (context: Context, provider: unknown) =>
  context.database.all<{ id: string; name: string }>`
    SELECT CAST(id AS TEXT) AS id, name FROM socialAccounts
    WHERE provider = ${checkedProvider(provider)} ORDER BY socialAccounts.id`;

/** Signs in at the provider, with a new account where the name is new. */
const socialToken = (context: Context, input: { provider?: unknown; name?: unknown }) => {
  const provider = checkedProvider(input.provider);
  const name = checkedText(
    typeof input.name === 'string' ? input.name.trim() : '',
    'account name',
    40,
  );
  context.database.change`
    INSERT INTO socialAccounts (provider, name) VALUES (${provider}, ${name})
    ON CONFLICT DO NOTHING`;
  const account = context.database.one<{ id: number }>`
    SELECT id FROM socialAccounts WHERE provider = ${provider} AND name = ${name}`;
  const claims = `${provider}:${account?.id}:${context.now.getTime() + TOKEN_LIFE}`;
  const signature = signatureOf(context.socialKey, claims);
  return { token: `${Buffer.from(claims).toString('base64url')}.${signature}` };
};

export const routes: Routes = {
  'GET /social/accounts': ({ url, transact }) =>
    transact((context) => socialAccounts(context, url.searchParams.get('provider'))),

  async 'POST /social/token'({ request, transact }) {
    const account = await readJson(request);
    return transact((context) => socialToken(context, account));
  },
};

/** The account for which this server has signed the token. */
export const verifySocialToken = (context: Context, provider: Provider, token: string) => {
  const [encoded = '', signature = ''] = token.split('.');
  const claims = Buffer.from(encoded, 'base64url').toString();
  const [signedProvider, accountId, end] = claims.split(':');
  if (
    !isSigned(context.socialKey, claims, signature) ||
    signedProvider !== provider ||
    !accountId ||
    Number(end) < context.now.getTime()
  ) {
    throw new Refusal('The sign-in service does not vouch for this token. Sign in again.');
  }
  return accountId;
};
