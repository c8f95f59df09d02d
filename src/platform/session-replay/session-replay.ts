/** Records what people see and do, with everything that they type masked. Only Android has it. */
export type SessionReplay = {
  start: (projectId: string) => void;
  /** Nothing while no session is recorded. */
  getSessionId: () => Promise<string | null>;
  setScreen: (name: string) => void;
};

export const sessionReplay: SessionReplay = {
  start: () => {},
  getSessionId: async () => null,
  setScreen: () => {},
};

export function installSessionReplay(adapter: SessionReplay) {
  Object.assign(sessionReplay, adapter);
}
