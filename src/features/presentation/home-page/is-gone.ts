import { HttpError } from '@/platform/http/http-error';

/** Tells a home that the backend does not know from one whose record only failed to come, or came without content. */
export function isGone(error: unknown) {
  return error instanceof HttpError && error.response?.status === 404;
}
