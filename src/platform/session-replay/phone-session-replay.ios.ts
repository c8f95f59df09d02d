import type { SessionReplay } from './session-replay';

/** Only Android records sessions, and iOS builds go without the recorder's code. */
export const phoneSessionReplay: SessionReplay | undefined = undefined;
