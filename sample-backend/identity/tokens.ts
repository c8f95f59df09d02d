import { createHmac, timingSafeEqual } from 'node:crypto';

export type TokenUse = 'access' | 'id' | 'refresh';

/** Times are in seconds since 1970. */
type TokenPayload = {
  token_use: TokenUse;
  sub: string;
  /** The session that the token belongs to. A client ends only sessions that have one. */
  origin_jti: string;
  iat: number;
  exp: number;
  [claim: string]: unknown;
};

const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

export function signToken(payload: TokenPayload, secret: string) {
  const content = `${HEADER}.${encode(payload)}`;
  return `${content}.${signatureOf(content, secret).toString('base64url')}`;
}

/** The payload of a token that was signed here, is of this kind and still holds. */
export function readToken(token: string, use: TokenUse, secret: string): TokenPayload | undefined {
  const [header, body = '', signature = ''] = token.split('.');
  const expected = signatureOf(`${header}.${body}`, secret);
  const given = Buffer.from(signature, 'base64url');
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;

  const payload: TokenPayload = JSON.parse(Buffer.from(body, 'base64url').toString());
  return payload.token_use === use && payload.exp * 1000 > Date.now() ? payload : undefined;
}

function encode(value: unknown) {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}

function signatureOf(content: string, secret: string) {
  return createHmac('sha256', secret).update(content).digest();
}
