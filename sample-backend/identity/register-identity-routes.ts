/*
 * Exposes the identity service over HTTP. A POST to /identity carries the operation's name in a
 * header and its fields as JSON; the handler looks the name up in a map, runs the operation and
 * sends back its result, or a 400 when it throws an IdentityError. Operations read their fields
 * through a helper that refuses missing ones, and those for a signed-in user first turn the access
 * token into an account. The form parser and the form check set up here also serve the mail and
 * provider pages, which are registered last.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { HttpError } from '../http-error';
import type { Account } from './accounts';
import { IdentityError } from './identity-error';
import type { IdentityService } from './identity-service';
import { registerMailPages } from './register-mail-pages';
import { registerProviderPages } from './register-provider-pages';

type Fields = Record<string, unknown>;
/**
 * What an operation returns, or resolves to, becomes the JSON reply. The address is this
 * endpoint's own URL, for operations that have links mailed.
 */
type Operation = (fields: Fields, address: string) => unknown;

/** One address answers every operation of the identity client; a header tells which one is meant. */
export function registerIdentityRoutes(server: FastifyInstance, identity: IdentityService) {
  const operations = createOperations(identity);

  // Fastify answers 415 to a content type it has no parser for, so this one is handed to its own
  // JSON parser. With these settings a body with a __proto__ key is refused, while a constructor
  // key is let through.
  server.addContentTypeParser(
    'application/x-amz-json-1.1',
    { parseAs: 'string' },
    server.getDefaultJsonParser('error', 'ignore'),
  );

  server.post('/identity', async (request, reply) => {
    // Only the part after the last dot counts, so a header "Service.SignUp" gives "SignUp". A
    // missing header turns into the text "undefined", which is no key of the map and so ends as an
    // unknown operation.
    const name = String(request.headers['x-amz-target']).split('.').pop() ?? '';
    try {
      const operation = operations.get(name);
      if (!operation) throw new IdentityError('UnknownOperationException', `No operation ${name}`);
      const address = `${request.protocol}://${request.host}/identity`;
      // A request without a body counts as one without fields, and an operation that gives nothing
      // back is answered with an empty object, so the client can parse JSON either way.
      return (await operation((request.body ?? {}) as Fields, address)) ?? {};
    } catch (error) {
      // Only errors meant for the client become a 400 with their name in __type; the rest go on to
      // Fastify's error handling.
      if (!(error instanceof IdentityError)) throw error;
      return reply.code(400).send({ __type: error.name, message: error.message });
    }
  });

  // Hands form bodies to the handlers as URLSearchParams, which is what the check below and the
  // form pages expect.
  server.addContentTypeParser<string>(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    async (_: FastifyRequest, body: string) => new URLSearchParams(body),
  );
  // Runs after the body has been parsed and before the handler. It lets the form handlers call
  // body.get without a check of their own: a POST with JSON or no body gets a 400 here. /identity
  // is left out because its body is JSON.
  server.addHook('preValidation', async ({ method, routeOptions, body }) => {
    const isForm = method === 'POST' && routeOptions.url !== '/identity';
    if (isForm && !(body instanceof URLSearchParams)) throw new HttpError(400, 'A form is needed');
  });
  registerMailPages(server, identity);
  registerProviderPages(server, identity);
}

function createOperations(identity: IdentityService) {
  // Gives the account behind the AccessToken field or throws, so the operations that use it never
  // go on without an account.
  const signedIn = (fields: Fields) => {
    const account = identity.findUser(text(fields, 'AccessToken'));
    if (account) return account;
    throw new IdentityError('NotAuthorizedException', 'Access Token has been revoked');
  };

  return new Map<string, Operation>([
    [
      'SignUp',
      async (fields, address) => {
        const account = await identity.signUp(text(fields, 'Username'), text(fields, 'Password'), address);
        return {
          UserSub: account.userID,
          UserConfirmed: false,
          CodeDeliveryDetails: deliveryTo(account.email),
        };
      },
    ],
    [
      'ConfirmSignUp',
      (fields) => identity.confirm(text(fields, 'Username'), text(fields, 'ConfirmationCode')),
    ],
    [
      'ResendConfirmationCode',
      (fields, address) => {
        identity.resendConfirmationLink(text(fields, 'Username'), address);
        // The masked destination comes from the Username that was sent, as the service call hands
        // nothing back that is used here. ForgotPassword answers in the same way.
        return { CodeDeliveryDetails: deliveryTo(text(fields, 'Username')) };
      },
    ],
    [
      'InitiateAuth',
      async (fields) => {
        if (fields.AuthFlow !== 'USER_PASSWORD_AUTH') {
          throw new IdentityError('InvalidParameterException', 'Auth flow not enabled for this client');
        }
        // The credentials lie one level deeper than other fields. The empty default makes a
        // request without them fail in text with InvalidParameterException instead of a TypeError.
        const parameters = (fields.AuthParameters ?? {}) as Fields;
        const { account, session } = await identity.signIn(
          text(parameters, 'USERNAME'),
          text(parameters, 'PASSWORD'),
        );
        return {
          AuthenticationResult: identity.createTokens(account, session, text(fields, 'ClientId')),
          ChallengeParameters: {},
        };
      },
    ],
    [
      'GetTokensFromRefreshToken',
      (fields) => {
        const { account, session } = identity.refresh(text(fields, 'RefreshToken'));
        // The new tokens carry on the session that refresh found; no new one is opened as in a
        // sign-in.
        return { AuthenticationResult: identity.createTokens(account, session, text(fields, 'ClientId')) };
      },
    ],
    ['RevokeToken', (fields) => identity.endSession(text(fields, 'Token'))],
    [
      'GetUser',
      (fields) => {
        const account = signedIn(fields);
        return { Username: account.userID, UserAttributes: attributesOf(account) };
      },
    ],
    [
      'ForgotPassword',
      (fields, address) => {
        identity.sendResetLink(text(fields, 'Username'), address);
        return { CodeDeliveryDetails: deliveryTo(text(fields, 'Username')) };
      },
    ],
    [
      'ConfirmForgotPassword',
      (fields) =>
        identity.resetPassword(
          text(fields, 'Username'),
          text(fields, 'ConfirmationCode'),
          text(fields, 'Password'),
        ),
    ],
    [
      'ChangePassword',
      (fields) =>
        identity.changePassword(
          signedIn(fields),
          text(fields, 'PreviousPassword'),
          text(fields, 'ProposedPassword'),
        ),
    ],
    ['DeleteUser', (fields) => identity.deleteAccount(signedIn(fields))],
  ]);
}

/**
 * Gives a list of name and value pairs in which values are strings, hence the conversion of the
 * count and the JSON text for identities. Without a provider the spread adds nothing, so
 * identities is missing from the list rather than empty.
 */
function attributesOf({ userID, email, provider, saved }: Account) {
  const attributes = {
    sub: userID,
    email,
    email_verified: 'true',
    favoritesCount: String(saved.homes.length),
    ...(provider && { identities: JSON.stringify([{ providerType: provider }]) }),
  };
  return Object.entries(attributes).map(([Name, Value]) => ({ Name, Value }));
}

function deliveryTo(email: string) {
  return {
    AttributeName: 'email',
    DeliveryMedium: 'EMAIL',
    Destination: email.replace(/^(.).*@(.).*$/, '$1***@$2***'),
  };
}

/**
 * An empty string counts as missing, and so does a value of another type, such as a number. The
 * error names the field, which tells the client what to send.
 */
function text(fields: Fields, name: string) {
  const value = fields[name];
  if (typeof value === 'string' && value !== '') return value;
  throw new IdentityError('InvalidParameterException', `Missing required parameter ${name}`);
}
