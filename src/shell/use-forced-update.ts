import { useEffect } from 'react';
import { userQuery } from '../data-access/user/user-query';
import { useAppUpdate } from '../foundation/app-update-context';
import { remoteConfigQuery } from '../foundation/mobile-remote-config/remote-config-query';
import { remoteConfigService } from '../foundation/mobile-remote-config/remote-config-service';
import { useObservable } from '../state/use-observable';

/** Asks once whether this version may still be used, and demands an update when it may not. */
export function useForcedUpdate() {
  const { requireForceUpdate } = useAppUpdate();
  const [user] = useObservable(userQuery.user$);
  const [isUsingMinVersion] = useObservable(remoteConfigQuery.isUsingMinVersion$, true);
  const [isUsingCorrectUserPoolId] = useObservable(remoteConfigQuery.isUsingCorrectUserPoolId$, true);
  // Where accounts have moved to another pool, only those who are signed in can't go on.
  const isOutdated = !isUsingMinVersion || (user !== undefined && !isUsingCorrectUserPoolId);

  useEffect(() => remoteConfigService.activate(), []);
  useEffect(() => {
    if (isOutdated) requireForceUpdate();
  }, [isOutdated, requireForceUpdate]);
}
