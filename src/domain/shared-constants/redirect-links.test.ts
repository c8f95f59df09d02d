/*
 * Checks the finished links as whole strings, so the order of the query parameters and their
 * encoding count too. The listing links are tried with different bases and queries, the bank and
 * promotion links with one full example each.
 */
import { AddressType, MortgageSource } from '@/api-client/enums';
import {
  buildCalcMortgageRedirectUrl,
  buildCaseRedirectUrl,
  buildPromotionsRedirectUrl,
} from './redirect-links';

// The second and third cases give the same path, since a slash is added to the base only when it
// lacks one. In the last, the empty query is dropped, so no stray "&" stands before "h=1".
it.each<[input: Parameters<typeof buildCaseRedirectUrl>, link: string]>([
  [['1'], '/viderestilling/1'],
  [['1', 'https://web.example', 'is=ios_app'], 'https://web.example/viderestilling/1?is=ios_app'],
  [['1', 'https://web.example/', 'is=ios_app', true], 'https://web.example/viderestilling/1?is=ios_app&h=1'],
  [['1', '/', '', true], '/viderestilling/1?h=1'],
])('forwards to a listing: %j', (input, link) => {
  expect(buildCaseRedirectUrl(...input)).toBe(link);
});

// The two zeros fare differently: `payout` is sent as 0, while `ownershipCost` is left out
// altogether. The unknown zip code and price stay as empty parameters, and the missing view size
// leaves a bar at the end of `tracking`.
it('tells the bank about the home, and leaves empty what it does not know', () => {
  const link = buildCalcMortgageRedirectUrl({
    bankName: 'Bank & Søn',
    trackingParams: { actionId: 'a', actionLabel: 'Få tilbud', bankPosition: '1' },
    target: 'advisor',
    cityName: 'Aarhus C',
    payout: 0,
    ownershipCost: 0,
    addressType: AddressType.TerracedHouse,
    mortgageSource: MortgageSource.AppPresentationPage,
    dimensions: '390x844',
  });
  expect(link).toBe(
    '/externalredirect/beregnlaanredirect?bankName=Bank+%26+S%C3%B8n' +
      '&tracking=terraced+house%7CBank+%26+S%C3%B8n%7Ca%7CF%C3%A5+tilbud%7C1%7C' +
      '&cityName=Aarhus+C&zipCode=&payout=0&price=&target=advisor&addressType=terraced+house' +
      '&mortgageSource=app_presentation_page&d=390x844&is=web_app',
  );
});

it('leads to a promotion with its session', () => {
  const promotion = { promotionID: 'p1', sessionID: 's1', url: 'https://ad.example/?a=1' };
  expect(buildPromotionsRedirectUrl(promotion, 'https://web.example/', 'ios_app')).toBe(
    'https://web.example/externalredirect/promotionredirect?sessionID=s1&promotionID=p1&is=ios_app' +
      '&u=https%3A%2F%2Fad.example%2F%3Fa%3D1',
  );
});
