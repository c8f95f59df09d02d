import { from, map, type Observable } from 'rxjs';

/**
 * The answer to a request that is already on its way. Leaving the stream only drops the answer, and a
 * failure that nobody listens to is no error of the app.
 */
export function sentRequest<Answer>(request: Promise<Answer>): Observable<Answer> {
  request.catch(() => {});
  return from(request);
}

/** As `sentRequest`, for whoever reads nothing but the answer's body. */
export function sentRequestBody<Body>(request: Promise<{ data: Body }>): Observable<Body> {
  return sentRequest(request).pipe(map(({ data }) => data));
}
