export type AuthFailure = {
  /** The name that the identity service gives the error. */
  errorCode?: string;
  /** The form that failed. */
  source?: string;
  /** The user can be sent another mail that confirms their address. */
  canResend: boolean;
};

export const UNCONFIRMED =
  'Du har ikke bekræftet din bruger. Vi har sendt en bekræftelse til din mail. Har du ikke modtaget en bekræftelsesmail i din indbakke så';

/** What the user is told. */
export function authErrorMessage({ errorCode, source, canResend }: AuthFailure): string {
  if (!errorCode) return '';
  const isReset = source === 'reset-password';
  if (
    canResend &&
    (errorCode === 'UserNotConfirmedException' || (isReset && errorCode === 'InvalidParameterException'))
  )
    return UNCONFIRMED;
  return (isReset ? RESET_MESSAGES.get(errorCode) : undefined) ?? MESSAGES.get(errorCode) ?? 'Ugyldigt login';
}

const RESET_MESSAGES = new Map([
  [
    'UserNotFoundException',
    'Vi kunne ikke finde din e-mail i vores system. Sørg for at din email er rigtig, og prøv igen.',
  ],
]);

const MESSAGES = new Map([
  ['LimitExceededException', 'Forsøgsgrænsen er overskredet. Prøv venligst efter et stykke tid.'],
  ['CodeMismatchException', 'Ugyldig bekræftelseskode angivet. Prøv venligst igen.'],
  [
    'InvalidPasswordException',
    'Den indtastede adgangskode er ikke lang nok. Det skal være på mindst 8 tegn.',
  ],
  ['UsernameExistsException', 'Der findes allerede en konto med den angivne e-mail.'],
  [
    'PasswordResetRequiredException',
    'Du har anmodet om en nulstilling af adgangskoden, udfør den først, eller anmod om en ny.',
  ],
]);
