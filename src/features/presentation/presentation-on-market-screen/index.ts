export { PresentationOnMarketScreen } from './presentation-on-market-screen';
