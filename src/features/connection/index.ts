export { ErrorScreen } from './error-screen/error-screen';
export { NoInternet } from './no-internet/no-internet';
