import { Observable } from 'rxjs';
import { foreground } from '@/platform/foreground/foreground';

/** People come back to the app, which phones keep for days. */
export const appReturned$ = new Observable<void>((subscriber) =>
  foreground.onReturn(() => subscriber.next()),
);
