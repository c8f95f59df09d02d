import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Observable } from 'rxjs';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { LoadFailed } from '@/ui/ui-molecules/load-failed/load-failed';
import { SPACING } from '@/ui-assets/spacing';

type MissingAnswerProps = {
  /** The same function on every render. Keeps the answer: whoever shows it takes this place then. */
  ask: () => Observable<unknown>;
  /** Says what could not be had. */
  failedTitle: string;
};

/** Asks once more for what the app should have known since the start or the sign-in. */
export function MissingAnswer({ ask, failedTitle }: MissingAnswerProps) {
  const [isAsking, setIsAsking] = useState(true);

  useEffect(() => {
    if (!isAsking) return;
    const giveUp = () => setIsAsking(false);
    const request = ask().subscribe({ complete: giveUp, error: giveUp });
    return () => request.unsubscribe();
  }, [ask, isAsking]);

  return isAsking ? (
    <Loader style={styles.loader} />
  ) : (
    <LoadFailed title={failedTitle} onTryAgain={() => setIsAsking(true)} />
  );
}

// Where lists have theirs, which may follow upon this one.
const styles = StyleSheet.create({ loader: { alignSelf: 'center', marginTop: SPACING.lg } });
