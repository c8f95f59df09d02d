/** Screen readers of phones would press the row that lies over the actions. They have the row's own actions. */
export const COVERED_ACTIONS_CAN_BE_REACHED: boolean = false;
