/** The tabs of the mortgage dialog. */
export enum MORT_HEADER_TOGGLE_STATE {
  calc_loan = 0,
  calc_buypower = 1,
}
