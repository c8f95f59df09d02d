import { from, type Observable } from 'rxjs';

/**
 * The answer to a request that is already on its way. Leaving the stream only drops the answer, and a
 * failure that nobody listens to is no error of the app.
 */
export function sentRequest<Answer>(request: Promise<Answer>): Observable<Answer> {
  request.catch(() => {});
  return from(request);
}
