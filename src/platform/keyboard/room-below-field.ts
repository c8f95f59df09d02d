/** For what is wrong with what was typed, which stands there. */
export const ROOM_BELOW_FIELD = 32;
