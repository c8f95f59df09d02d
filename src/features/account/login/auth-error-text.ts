const NOT_CONFIRMED = 'Bruger er ikke bekræftet, åben venligst din mail og bekræft brugeren';

const MUST_RESET = 'Du har anmodet om en nulstilling af adgangskoden, udfør den først, eller anmod om en ny.';

const TEXTS = new Map([
  ['PASSWORD_CONFIRM', 'Kodeordene er ikke ens'],
  ['PasswordResetRequiredException', MUST_RESET],
  // The same, as the step that a sign-in still needs.
  ['RESET_PASSWORD', MUST_RESET],
  ['UsernameExistsException', 'Email er allerede i brug'],
  ['InvalidPasswordException', 'Kodeord skal være minimum 8 tegn'],
  ['InvalidParameterException', NOT_CONFIRMED],
  ['CONFIRM_SIGN_UP', NOT_CONFIRMED],
]);

/** What to tell people about an error of the login form. */
export function authErrorText(error: string): string {
  return TEXTS.get(error) ?? 'Ugyldigt login';
}
