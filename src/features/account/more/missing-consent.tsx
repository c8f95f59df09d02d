import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { usersService } from '@/data-access/user/users-service';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { LoadFailed } from '@/ui/ui-molecules/load-failed/load-failed';

/** Reads the consents that the sign-in did not bring. Once they are known, their switches take this place. */
export function MissingConsent() {
  const [isAsking, setIsAsking] = useState(true);

  useEffect(() => {
    if (!isAsking) return;
    const giveUp = () => setIsAsking(false);
    const request = usersService.getUser().subscribe({ complete: giveUp, error: giveUp });
    return () => request.unsubscribe();
  }, [isAsking]);

  return isAsking ? (
    <Loader style={styles.loader} />
  ) : (
    <LoadFailed title="Vi kunne ikke hente dine samtykker" onTryAgain={() => setIsAsking(true)} />
  );
}

const styles = StyleSheet.create({ loader: { alignSelf: 'center' } });
