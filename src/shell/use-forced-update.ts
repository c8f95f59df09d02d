import { useEffect } from 'react';
import { userQuery } from '@/data-access/user/user-query';
import { useAppUpdate } from '@/foundation/app-update-context';
import { remoteConfigQuery } from '@/foundation/mobile-remote-config/remote-config-query';
import { remoteConfigService } from '@/foundation/mobile-remote-config/remote-config-service';
import { useStored } from '@/state/use-stored';

/** Asks once whether this version may still be used, and demands an update when it may not. */
export function useForcedUpdate() {
  const { requireForceUpdate } = useAppUpdate();
  const user = useStored(userQuery.user$);
  const isUsingMinVersion = useStored(remoteConfigQuery.isUsingMinVersion$);
  const isUsingCorrectUserPoolId = useStored(remoteConfigQuery.isUsingCorrectUserPoolId$);
  // Where accounts have moved to another pool, only those who are signed in can't go on.
  const isOutdated = !isUsingMinVersion || (user !== undefined && !isUsingCorrectUserPoolId);

  useEffect(() => remoteConfigService.activate(), []);
  useEffect(() => {
    if (isOutdated) requireForceUpdate();
  }, [isOutdated, requireForceUpdate]);
}
