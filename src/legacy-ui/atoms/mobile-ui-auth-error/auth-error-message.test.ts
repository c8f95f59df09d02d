import { type AuthFailure, authErrorMessage, UNCONFIRMED } from './auth-error-message';

const RESET = 'reset-password';

it.each<[string, Partial<AuthFailure>, string]>([
  ['no error', { errorCode: '', canResend: true }, ''],
  ['an unconfirmed user', { errorCode: 'UserNotConfirmedException', canResend: true }, UNCONFIRMED],
  ['one who can be sent no mail', { errorCode: 'UserNotConfirmedException' }, 'Ugyldigt login'],
  [
    'one who resets the password',
    { errorCode: 'InvalidParameterException', source: RESET, canResend: true },
    UNCONFIRMED,
  ],
  [
    'the same error elsewhere',
    { errorCode: 'InvalidParameterException', source: 'login', canResend: true },
    'Ugyldigt login',
  ],
  ['an unknown user', { errorCode: 'UserNotFoundException', source: 'login' }, 'Ugyldigt login'],
  [
    'an unknown user who resets the password',
    { errorCode: 'UserNotFoundException', source: RESET },
    'Vi kunne ikke finde din e-mail i vores system. Sørg for at din email er rigtig, og prøv igen.',
  ],
  [
    'a wrong code',
    { errorCode: 'CodeMismatchException', source: RESET },
    'Ugyldig bekræftelseskode angivet. Prøv venligst igen.',
  ],
])('finds the words for %s', (_, failure, message) => {
  expect(authErrorMessage({ canResend: false, ...failure })).toBe(message);
});
