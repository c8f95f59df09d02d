/*
 * Plays the authorization code flow of OAuth with a PKCE challenge. The authorize page asks for an
 * email, and sending it signs that person in, stores the result under a random code and redirects
 * to the app with the code. The app then trades the code and its verifier for tokens at the token
 * route. The two steps share a map of grants in memory, so a code that has not been traded is lost
 * when the process ends.
 */
import { createHash, randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { IdentityService } from './identity-service';
import { page } from './page';

/**
 * Keys are the values accepted in identity_provider, and values are the names shown on the page. A
 * provider without an entry is answered as not found.
 */
const PROVIDERS = new Map([
  ['Google', 'Google'],
  ['SignInWithApple', 'Apple'],
  ['Facebook', 'Facebook'],
]);

type Visit = {
  Querystring: {
    identity_provider?: string;
    redirect_uri?: string;
    state?: string;
    code_challenge?: string;
  };
};
/**
 * The account and session of a sign-in, kept with the challenge that the app sent until the code
 * is traded.
 */
type Grant = ReturnType<IdentityService['signInFrom']> & { challenge?: string };

/** Stands in for the sign-in pages of Google, Apple and Facebook: whoever says who they are is let in. */
export function registerProviderPages(server: FastifyInstance, identity: IdentityService) {
  const grants = new Map<string, Grant>();

  server.get<Visit>('/identity/oauth2/authorize', async (request, reply) => {
    const { provider, returnTo } = readVisit(request);
    // An unknown provider and a return address that readVisit turns down look the same to the
    // visitor: a page that does not exist.
    return provider && returnTo ? signInPage(reply, provider) : reply.callNotFound();
  });

  // The form has no address of its own, so it comes back with all that the app has sent along.
  server.post<Visit & { Body: URLSearchParams }>('/identity/oauth2/authorize', async (request, reply) => {
    const { provider, returnTo } = readVisit(request);
    const email = request.body.get('email');
    if (!provider || !returnTo || !email) return reply.callNotFound();
    const { identity_provider = '', state = '', code_challenge: challenge } = request.query;
    const code = randomUUID();
    grants.set(code, { ...identity.signInFrom(identity_provider, email), challenge });
    // Replaces the whole query of the return address, so parameters that redirect_uri already had
    // are dropped. The state goes back unchanged, which lets the app match the answer to its own
    // request.
    returnTo.search = `${new URLSearchParams({ code, state })}`;
    return reply.redirect(returnTo.href);
  });

  server.post<{ Body: URLSearchParams }>('/identity/oauth2/token', async ({ body }, reply) => {
    const code = body.get('code') ?? '';
    const grant = grants.get(code);
    // Removed before the verifier is checked, so a code works once at most and a failed attempt
    // uses it up too.
    grants.delete(code);
    // A visit without a code_challenge leaves undefined here. That equals no hash, so its code
    // can't be traded.
    if (!grant || grant.challenge !== challengeOf(body.get('code_verifier') ?? '')) {
      return reply.code(400).send({ error: 'invalid_grant' });
    }
    const tokens = identity.createTokens(grant.account, grant.session, body.get('client_id') ?? '');
    return {
      access_token: tokens.AccessToken,
      id_token: tokens.IdToken,
      refresh_token: tokens.RefreshToken,
      expires_in: tokens.ExpiresIn,
      token_type: tokens.TokenType,
    };
  });
}

/** The app may run on another port, but never on another machine than the one that was asked. */
function readVisit({ query, hostname }: FastifyRequest<Visit>) {
  const { identity_provider = '', redirect_uri = '' } = query;
  // The canParse test keeps the URL constructor from throwing on a missing or malformed address.
  // Only host names are compared below, so localhost:8081 is accepted by a server asked at
  // localhost:8787.
  const returnTo = URL.canParse(redirect_uri) ? new URL(redirect_uri) : undefined;
  return {
    provider: PROVIDERS.get(identity_provider),
    returnTo: returnTo?.hostname === hostname ? returnTo : undefined,
  };
}

function signInPage(reply: FastifyReply, provider: string) {
  reply.type('text/html; charset=utf-8');
  return page(
    `Log ind med ${provider}`,
    `<p>Dette er en prøveside for login med ${provider}.</p>
    <form method="post">
      <label>Email
        <input type="email" name="email" autocomplete="email" required autofocus>
      </label>
      <p role="alert"></p>
      <button>Fortsæt</button>
    </form>`,
  );
}

function challengeOf(verifier: string) {
  // The S256 method of PKCE: the app sent this hash as its challenge at the start and now shows
  // the verifier it was made from.
  return createHash('sha256').update(verifier).digest('base64url');
}
