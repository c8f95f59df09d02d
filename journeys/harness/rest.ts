import { isDeepStrictEqual } from 'node:util';
import type { Locator, Page, Request } from 'playwright-core';

/** The app looks more often than that whether something has come near the window. */
const REST_MS = 400;
type Traffic = { asked: number; readonly underWay: Set<Request> };
const trafficOf = new WeakMap<Page, Traffic>();

/** Time for the app, which gets all of it: the browser's clock, unlike the one here, waits with a busy page. */
export function pause(page: Page, timeMs: number): Promise<unknown> {
  return page.evaluate((wantedMs) => new Promise((resolve) => setTimeout(resolve, wantedMs)), timeMs);
}

/** Where something stands in the window once it no longer moves. */
export async function placeAtRest(element: Locator) {
  await element.waitFor();
  for (let before = await element.boundingBox(); ; ) {
    await pause(element.page(), 150);
    const place = await element.boundingBox();
    if (place && isDeepStrictEqual(place, before)) return place;
    before = place;
  }
}

/** Scrolls there, and gives its place in the window. */
export async function scrollTo(element: Locator) {
  const { height: windowHeight = 0 } = element.page().viewportSize() ?? {};
  for (;;) {
    await element.scrollIntoViewIfNeeded();
    const place = await placeAtRest(element);
    // Now and then a list takes it out of the window again.
    if (place.y < windowHeight && place.y + place.height > 0) return place;
  }
}

/** Until every request has its answer, and none of them has made the app ask for more. */
export async function allAnswered(page: Page) {
  const traffic = trafficOf.get(page);
  if (!traffic) throw new Error('Nobody has followed the requests of this page');
  for (let askedBefore = -1; traffic.underWay.size > 0 || traffic.asked !== askedBefore; ) {
    askedBefore = traffic.asked;
    await pause(page, REST_MS);
  }
}

/** From the page's first request on. */
export function followRequests(page: Page) {
  const traffic: Traffic = { asked: 0, underWay: new Set() };
  trafficOf.set(page, traffic);
  page.on('request', (request) => {
    // Push messages may come for as long as the page is open.
    if (request.resourceType() === 'eventsource') return;
    // Nobody tells what becomes of those that the page before it has left under way.
    if (request.isNavigationRequest()) traffic.underWay.clear();
    traffic.asked++;
    traffic.underWay.add(request);
  });
  page.on('requestfinished', (request) => traffic.underWay.delete(request));
  page.on('requestfailed', (request) => traffic.underWay.delete(request));
}
