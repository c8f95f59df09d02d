import { Observable } from 'rxjs';

/**
 * Sends the request when its stream is subscribed, and cancels it when the subscriber leaves before
 * the answer. A stream that is prepared but never subscribed costs nothing.
 */
export function abortableRequest<Api extends object, Parameters, Answer>(
  api: Api,
  operation: (this: Api, parameters: Parameters, options?: { signal: AbortSignal }) => Promise<Answer>,
  parameters: Parameters,
): Observable<Answer> {
  return new Observable((subscriber) => {
    const controller = new AbortController();
    operation.call(api, parameters, { signal: controller.signal }).then(
      (answer) => {
        subscriber.next(answer);
        subscriber.complete();
      },
      (error) => subscriber.error(error),
    );
    return () => controller.abort();
  });
}
