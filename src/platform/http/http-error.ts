/**
 * A request that brought no good answer. It ends up in logs, so it holds nothing that could be secret: no header,
 * no body, and no query.
 */
export class HttpError extends Error {
  override readonly name: string = 'HttpError';

  constructor(
    message: string,
    readonly code: string,
    readonly request: { method: string; url: string; isToPortal?: boolean; sentAt: number },
    /** There only if the server answered. */
    readonly response?: { status: number; data: unknown },
  ) {
    super(message);
  }
}
