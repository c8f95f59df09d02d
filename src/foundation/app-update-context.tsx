import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';

type AppUpdate = {
  /** The app may not be used until it has been updated. There is no way back from here. */
  requiresUpdate: boolean;
  requireForceUpdate: () => void;
  /** There is a newer version, which the user may put off. */
  suggestedUpdate: boolean;
  toggleSuggestedUpdate: (isSuggested: boolean) => void;
};

const AppUpdateContext = createContext<AppUpdate | undefined>(undefined);

export function AppUpdateContextProvider({ children }: { children: ReactNode }) {
  const [requiresUpdate, setRequiresUpdate] = useState(false);
  const [suggestedUpdate, toggleSuggestedUpdate] = useState(false);
  const requireForceUpdate = useCallback(() => setRequiresUpdate(true), []);

  const appUpdate = useMemo(
    () => ({ requiresUpdate, requireForceUpdate, suggestedUpdate, toggleSuggestedUpdate }),
    [requiresUpdate, requireForceUpdate, suggestedUpdate],
  );
  return <AppUpdateContext.Provider value={appUpdate}>{children}</AppUpdateContext.Provider>;
}

export function useAppUpdate(): AppUpdate {
  const appUpdate = useContext(AppUpdateContext);
  if (!appUpdate) throw new Error('useAppUpdate needs an AppUpdateContextProvider around it.');
  return appUpdate;
}
