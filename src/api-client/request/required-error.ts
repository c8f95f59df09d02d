/** A call lacks a parameter that its operation requires. */
export class RequiredError extends Error {
  override readonly name = 'RequiredError';

  constructor(
    readonly field: string,
    message?: string,
  ) {
    super(message);
  }
}
