/** Share of the cash price. */
export const calcMortgageMinimumDownPaymentRate = 0.05;

/** In kroner. */
export const minDownPayment = 25_000;
export const minCasePriceForMinDownPayment = 500_000;
