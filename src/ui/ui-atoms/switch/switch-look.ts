/** Phones draw the switch in their own colours. */
export const SWITCH_LOOK = {};
