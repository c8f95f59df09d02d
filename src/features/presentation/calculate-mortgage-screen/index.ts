export { CalculateMortgageScreen } from './calculate-mortgage-screen';
