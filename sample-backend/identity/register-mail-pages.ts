/*
 * Serves the web pages that a mailed link opens: one confirms a profile at once, the other shows a
 * form for a new password and handles its submission. Email and code travel in the query string
 * and go to the identity service, which throws when it refuses them. Such a refusal becomes a 400
 * with a page that asks for a new mail, while a problem with the typed password brings the form
 * back so that the visitor can try again.
 */
import type { FastifyInstance } from 'fastify';
import { IdentityError } from './identity-error';
import type { IdentityService } from './identity-service';
import { escapeHtml, page } from './page';

/**
 * Either part may be missing from a link. The handlers then pass on an empty string and leave the
 * refusal to the service.
 */
type Link = { Querystring: { email?: string; code?: string } };
type PasswordForm = { Body: URLSearchParams };

/** The pages behind the links in mails. */
export function registerMailPages(server: FastifyInstance, identity: IdentityService) {
  server.get<Link>('/identity/confirm', async ({ query: { email = '', code = '' } }, reply) => {
    reply.type('text/html; charset=utf-8');
    try {
      identity.confirm(email, code);
      return page('Din profil er bekræftet', '<p>Du kan nu logge ind på Kalvoras app.</p>');
    } catch (error) {
      return reply.code(400).send(failurePage(error));
    }
  });

  server.get<Link>('/identity/new-password', async ({ query: { email = '', code = '' } }, reply) => {
    reply.type('text/html; charset=utf-8');
    try {
      // Checked before the form is shown, so that nobody types a new password for a link that is
      // refused. The code is passed on again when the form is sent, since resetPassword needs it
      // too.
      identity.checkResetCode(email, code);
      return passwordPage(email);
    } catch (error) {
      return reply.code(400).send(failurePage(error));
    }
  });

  // The form has no address of its own, so it comes back to the link with the code.
  server.post<Link & PasswordForm>('/identity/new-password', async ({ query, body }, reply) => {
    const { email = '', code = '' } = query;
    const password = body.get('password') ?? '';
    reply.type('text/html; charset=utf-8');
    // Compared before the service is asked, so a typing mistake doesn't reach resetPassword. A
    // form that lacks the repeated field ends here as well, because get gives null and no string
    // equals that.
    if (password !== body.get('repeated')) return passwordPage(email, 'Kodeordene er ikke ens');
    try {
      await identity.resetPassword(email, code, password);
      return page('Din adgangskode er ændret', '<p>Du kan nu logge ind på Kalvoras app med den nye.</p>');
    } catch (error) {
      // This is the one refusal that another try on the same link can mend, so it brings back the
      // form and not the failure page.
      if (error instanceof IdentityError && error.name === 'InvalidPasswordException') {
        return passwordPage(email, 'Kodeord skal være minimum 8 tegn');
      }
      return reply.code(400).send(failurePage(error));
    }
  });
}

/**
 * The email comes from the query string and is therefore escaped. The problem goes in as it is, so
 * pass fixed texts only. The hidden username field has no name and is not submitted; it tells
 * password managers which account the new password belongs to.
 */
function passwordPage(email: string, problem = '') {
  return page(
    'Lav en ny adgangskode',
    `<form method="post">
      <input type="hidden" autocomplete="username" value="${escapeHtml(email)}">
      <label>Ny adgangskode
        <input type="password" name="password" autocomplete="new-password" required autofocus>
      </label>
      <label>Gentag adgangskode
        <input type="password" name="repeated" autocomplete="new-password" required>
      </label>
      <p role="alert">${problem}</p>
      <button>Gem adgangskode</button>
    </form>`,
  );
}

/**
 * Throws whatever is not an IdentityError again, so an unexpected fault reaches Fastify instead of
 * being shown as a link that has run out.
 */
function failurePage(error: unknown) {
  if (!(error instanceof IdentityError)) throw error;
  return page('Linket virker ikke længere', '<p>Bed om en ny mail i Kalvoras app.</p>');
}
