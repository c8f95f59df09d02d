import { HttpError } from '@/platform/http/http-error';

/** Tells what the backend does not know, or no longer, from what only failed to come, or came without content. */
export function isGone(error: unknown) {
  return error instanceof HttpError && error.response?.status === 404;
}
