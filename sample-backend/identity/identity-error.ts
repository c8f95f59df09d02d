/** The names that the identity client knows. */
type IdentityErrorName =
  | 'CodeMismatchException'
  | 'ExpiredCodeException'
  | 'InvalidParameterException'
  | 'InvalidPasswordException'
  | 'NotAuthorizedException'
  | 'PasswordResetRequiredException'
  | 'UnknownOperationException'
  | 'UserNotConfirmedException'
  | 'UsernameExistsException';

/**
 * The name is set after `super`, so it replaces the plain "Error", and a misspelt one fails the
 * type check.
 */
export class IdentityError extends Error {
  constructor(
    override readonly name: IdentityErrorName,
    message: string,
  ) {
    super(message);
  }
}
