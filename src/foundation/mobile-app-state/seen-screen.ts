import { map, merge, type Observable } from 'rxjs';
import { appReturned$ } from '@/data-access/utils/app-returned';
import { appQuery } from './app-query';
import { appStore } from './app-store';

/** The screen in front, told when it opens, and again when people come back to the app. */
export const seenScreen$: Observable<string | undefined> = merge(
  appQuery.currentScreen$,
  appReturned$.pipe(map(() => appStore.value.currentScreen)),
);
