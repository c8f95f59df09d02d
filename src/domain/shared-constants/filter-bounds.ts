/**
 * The ends of the filter sliders. A search whose bound lies at the end of its slider is not narrowed by it.
 * Money is in kroner, areas are in square metres, time on the market is in days.
 */
export const defaultCaseMaxPrice = 25_000_000;
export const defaultRentalsMaxRent = 100_000;
export const defaultRentalsMaxDeposit = 300_000;
export const defaultCostMax = 70_000;
export const defaultMonthlyExpenseMax = 100_000;

export const defaultCaseMaxHousingArea = 300;
export const defaultLotAreaMax = 10_000;
export const defaultFarmLotAreaMax = 10_000_000;
export const defaultBasementAreaMax = 300;

export const defaultNumberOfRoomsMax = 10;
export const defaultFloorMax = 6;
export const defaultLevelsMin = 1;
export const defaultLevelsMax = 4;
export const defaultTimeOnMarketMax = 350;

// The year in which the app was started, for as long as it runs.
const currentYear = new Date().getFullYear();

export const defaultYearBuiltFrom = 1900;
export const defaultYearBuiltTo = currentYear;

export const minYearSoldFrom = 1992;
export const maxYearSoldTo = currentYear;
/** The furthest that the two thumbs of the slider may stand apart. */
export const maxYearSoldToFromGap = 5;
export const defaultYearSoldFrom = currentYear - 1;
export const defaultYearSoldTo = currentYear;
