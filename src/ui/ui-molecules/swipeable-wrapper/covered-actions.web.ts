/** In a browser the focus opens the row. */
export const COVERED_ACTIONS_CAN_BE_REACHED: boolean = true;
