import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { of } from 'rxjs';
import { whenConnected } from '@/data-access/utils/when-connected';
import { foreground } from '@/platform/foreground/foreground';

/** When people open the page, come back to it from another one, or come back to the app, which phones keep for days. */
export function useWhenSeen(ask: () => void) {
  const asked = useRef<() => void>(undefined);
  useFocusEffect(
    useCallback(() => {
      const askAnew = () => void of(undefined).pipe(whenConnected).subscribe(ask);
      if (asked.current === ask) askAnew();
      else ask();
      asked.current = ask;
      return foreground.onReturn(askAnew);
    }, [ask]),
  );
}
