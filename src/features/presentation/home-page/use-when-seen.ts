import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { startWith } from 'rxjs';
import { appReturned$ } from '@/data-access/utils/app-returned';
import { whenConnected } from '@/data-access/utils/when-connected';

/** When people open the page, come back to it from another one, or come back to the app. */
export function useWhenSeen(ask: () => void) {
  const asked = useRef<() => void>(undefined);
  useFocusEffect(
    useCallback(() => {
      const isFirst = asked.current !== ask;
      asked.current = ask;
      if (isFirst) ask();
      const seenAgain$ = isFirst ? appReturned$ : appReturned$.pipe(startWith(undefined));
      const asking = seenAgain$.pipe(whenConnected).subscribe(ask);
      return () => asking.unsubscribe();
    }, [ask]),
  );
}
