import {
  initialize,
  setCurrentScreenName,
  setOnSessionStartedCallback,
} from '@microsoft/react-native-clarity';
import type { SessionReplay } from './session-replay';

/** The recorder masks what people type, unless the project's own settings turn that off. */
export const phoneSessionReplay: SessionReplay | undefined = {
  start: (projectId) => {
    if (projectId) initialize(projectId);
  },
  getSessionId: () =>
    new Promise((resolve) => {
      setOnSessionStartedCallback((id) => resolve(String(id)));
    }),
  setScreen: (name) => {
    setCurrentScreenName(name);
  },
};
