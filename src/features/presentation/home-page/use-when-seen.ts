import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { foreground } from '@/platform/foreground/foreground';

/** When people open the page, come back to it from another one, or come back to the app, which phones keep for days. */
export function useWhenSeen(ask: () => void) {
  useFocusEffect(
    useCallback(() => {
      ask();
      return foreground.onReturn(ask);
    }, [ask]),
  );
}
