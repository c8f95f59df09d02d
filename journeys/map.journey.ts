import { deepEqual, equal, ok } from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import type { Rule } from '../sample-backend/control/traffic';
import { moveFingers } from './harness/fingers';
import { journey } from './harness/journey';
import { middleOf, type Place, type Point, placeAt, pointOf, zoomTo } from './harness/map';
import { restart } from './harness/navigation';
import { pressIfThere } from './harness/press-if-there';
import { pause, placeAtRest } from './harness/rest';
import { toastPasses } from './harness/toasts';

type Kind = { tab: string; homes: string; canBeSaved: boolean };

const FOR_SALE: Kind = { tab: 'Til salg', homes: '/search/map/cases', canBeSaved: true };
const FOR_RENT: Kind = { tab: 'Til leje', homes: '/search/map/rentals', canBeSaved: true };
const SOLD: Kind = { tab: 'Solgte', homes: '/search/map/addresses', canBeSaved: false };

type Road = {
  name: string;
  kind: Kind;
  window?: 'tablet';
  disturbance?: Rule;
  expectedMessages?: RegExp[];
};

const ROADS: Road[] = [
  { name: 'A person finds a home for sale on the map', kind: FOR_SALE },
  {
    name: 'A person finds a home for sale on the map of a tablet with a slow connection',
    kind: FOR_SALE,
    window: 'tablet',
    disturbance: { path: '*', delayMs: 500 },
  },
  { name: 'A person finds a home for rent on the map', kind: FOR_RENT },
  {
    name: 'A person finds a sold home on the map though a third of all requests fail',
    kind: SOLD,
    disturbance: { path: '*', oneIn: 3, status: 500 },
    expectedMessages: [/status (code|of) 500/],
  },
];
const ACCOUNT = { email: 'ida@mail.example', password: 'hemmelig1' };
/** Part of Copenhagen, where many homes share a house. */
const QUARTER: Place = { lat: 55.6868, lon: 12.55 };
/** In degrees of latitude. Fewer homes are for rent, so one has to look further. */
const REACHES = [0.004, 0.02, 0.04];
const STREET_ZOOM = 17;
/** In degrees of latitude: both lie on the map then. */
const NEAR = 0.0012;
/** How long a person takes to see that the screen has changed. */
const REACTION_MS = 300;
/** A search follows the map sooner than that. */
const MAP_REST_MS = 900;

for (const { name, kind, ...options } of ROADS) {
  const meetsFailures = Boolean(options.disturbance?.status);
  journey(name, ({ page }) => new Person(page, kind, meetsFailures).takeRoad(), options);
}

journey('A double tap on “Tæt på” keeps the dialog that says why it does nothing', async ({ page }) => {
  // All others are denied.
  await page.context().grantPermissions([]);
  await page.getByRole('button', { name: 'Hele Danmark' }).click();
  await page.getByRole('button', { name: 'Se kort' }).click();
  await page.getByRole('button', { name: 'Kortmenu' }).click();
  await page.getByRole('button', { name: 'Tæt på' }).dblclick();
  const dialog = page.getByRole('alertdialog');
  await dialog.waitFor();
  await pause(page, REACTION_MS);
  await dialog.getByRole('button', { name: 'Ikke nu' }).click();
  await dialog.waitFor({ state: 'detached' });
});

journey('A double tap on what lies over the map brings it no nearer', async ({ page }) => {
  await page.getByRole('button', { name: 'Odense' }).click();
  await page.getByRole('button', { name: 'Se kort' }).click();
  const map = page.getByRole('region', { name: 'Kort' });
  await page.getByRole('button', { name: 'Kortmenu' }).click();
  await page.getByRole('button', { name: 'Tegn' }).click();
  const { zoom } = await pointOf(map, QUARTER);
  await page.getByRole('button', { name: 'Forstået' }).dblclick();
  await pause(page, 2 * REACTION_MS);
  equal((await pointOf(map, QUARTER)).zoom, zoom);
  await page.mouse.dblclick(195, 400);
  await pause(page, 2 * REACTION_MS);
  ok((await pointOf(map, QUARTER)).zoom > zoom);
});

journey('The map stays in its place where it can’t be zoomed any farther', async ({ page }) => {
  await page.getByRole('button', { name: 'Hele Danmark' }).click();
  await page.getByRole('button', { name: 'Se kort' }).click();
  const map = page.getByRole('region', { name: 'Kort' });
  const finger = (reach: number) => ({ x: 100 + reach, y: 300 });
  const inPixels = async () => Object.values(await pointOf(map, QUARTER)).map(Math.round);
  for (const limit of [5, 20]) {
    const [from, to] = limit === 5 ? [90, 30] : [30, 90];
    while ((await pointOf(map, QUARTER)).zoom !== limit) {
      await page.mouse.move(195, 300);
      await page.mouse.wheel(0, limit === 5 ? 400 : -400);
      await pause(page, REACTION_MS);
    }
    const before = await inPixels();
    await moveFingers(page, { from: finger(-from), to: finger(-to) }, { from: finger(from), to: finger(to) });
    if (limit === 20) await page.mouse.dblclick(100, 300);
    await pause(page, REACTION_MS);
    deepEqual(await inPixels(), before);
  }
});

journey(
  'The map follows a finger whose pin goes meanwhile, and leaves the next finger alone',
  async ({ page }) => {
    await page.getByRole('button', { name: 'Søg på kort' }).click();
    const map = page.getByRole('region', { name: 'Kort' });
    await zoomTo(page, map, QUARTER, STREET_ZOOM);
    const pin = map.getByRole('button').first();
    await pin.waitFor();
    // Time to put a finger on the pin before the homes of the larger area take its place.
    await page.request.post('/control/rules', { data: { path: FOR_SALE.homes, delayMs: 2000 } });
    while ((await pointOf(map, QUARTER)).zoom > STREET_ZOOM - 3) {
      await page.mouse.wheel(0, 400);
      await pause(page, REACTION_MS);
    }
    const { x, y } = await middleOf(pin);
    const before = await pointOf(map, QUARTER);
    const browser = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
      browser.send('Input.dispatchTouchEvent', { type, touchPoints });
    await touch('touchStart', { x, y });
    await pin.waitFor({ state: 'detached' });
    await touch('touchMove', { x: x + 50, y });
    await touch('touchMove', { x: x + 100, y });
    await pause(page, REACTION_MS);
    const movedBy = (await pointOf(map, QUARTER)).x - before.x;
    ok(Math.abs(movedBy - 100) < 5, `The map has moved by ${movedBy}`);
    await touch('touchEnd');

    await page.getByRole('button', { name: 'Filtre' }).click();
    const price = page.getByRole('slider', { name: 'Pris til' });
    const { y: priceAt } = await placeAtRest(price);
    await moveFingers(page, { from: { x: 12, y: 600 }, to: { x: 12, y: 300 } });
    ok((await placeAtRest(price)).y < priceAt);
  },
);

type Home = Place & { road: string };

class Person {
  private readonly map: Locator;
  private readonly chosen: Locator;
  private mapSearches = 0;

  constructor(
    private readonly page: Page,
    private readonly kind: Kind,
    private readonly meetsFailures: boolean,
  ) {
    this.map = page.getByRole('region', { name: 'Kort' });
    this.chosen = page.getByRole('region', { name: 'Valgte boliger' });
    page.on('request', (request) => {
      if (request.url().includes(kind.homes)) this.mapSearches++;
    });
  }

  async takeRoad() {
    await this.page.request.post('/control/accounts', { data: ACCOUNT });
    await this.page.getByRole('tab', { name: this.kind.tab }).click();
    const search = this.page.waitForRequest((request) => request.url().includes(this.kind.homes));
    await this.button('Søg på kort').click();
    const { single, shared } = await this.chooseNeighbours(new URL((await search).url()).searchParams);
    await zoomTo(this.page, this.map, single, STREET_ZOOM);

    await this.press(new RegExp(`, ${single.road}(,|$)`));
    await this.see(this.cardOf(single), this.chosen);
    await this.chosen.getByRole('button', { name: 'Luk' }).click();

    await this.press(new RegExp(`^\\d+.boliger, ${shared.road}$`));
    const home = this.chosen.getByRole('link').last();
    await this.see(home, this.chosen);
    await home.hover();
    await this.page.mouse.wheel(400, 0);
    if (this.kind.canBeSaved) await this.saveHome(home);
    await this.openAndComeBack(home, shared);

    const drawn = await this.draw();
    await this.seeListOf(drawn);
    if (this.kind.canBeSaved) await this.saveAndFindAgain();
  }

  private async saveHome(home: Locator) {
    const heart = home.locator('..').getByRole('button', { name: /^Gem / });
    await heart.click();
    await this.signIn();
    await heart.click();
    await toastPasses(this.page, 'Se den under ‘Gemte’');
    await this.page.getByRole('dialog').getByRole('button', { name: 'Luk' }).click();
  }

  private async signIn() {
    await this.button('Log ind med email').click();
    await this.page.getByPlaceholder('Email', { exact: true }).fill(ACCOUNT.email);
    await this.page.getByPlaceholder('Kodeord', { exact: true }).fill(ACCOUNT.password);
    await this.button('Fortsæt').click();
    await this.page.getByText('Tak fordi du loggede ind på Kalvora').waitFor();
    await this.button('Fortsæt').click();
  }

  private async openAndComeBack(home: Locator, place: Place) {
    const searches = await this.searchesAtRest();
    const before = { point: await pointOf(this.map, place), card: await home.getAttribute('aria-label') };
    await home.click();
    await this.button('Tilbage').click();
    await this.see(home, this.chosen);
    await pause(this.page, REACTION_MS);
    deepEqual({ point: await pointOf(this.map, place), card: await home.getAttribute('aria-label') }, before);
    // A failed search runs again.
    if (!this.meetsFailures) equal(this.mapSearches, searches);
    await this.chosen.getByRole('button', { name: 'Luk' }).click();
  }

  /** The map may still have been on its way to the pin. */
  private async searchesAtRest() {
    for (let before = this.mapSearches; ; before = this.mapSearches) {
      await pause(this.page, MAP_REST_MS);
      if (this.mapSearches === before) return before;
    }
  }

  /** Gives a box just within the line, and one just around it. */
  private async draw() {
    await this.button('Kortmenu').click();
    await this.button('Tegn').click();
    await this.button('Forstået').click();
    const { x, y } = await middleOf(this.map);
    const corner = (right: number, down: number) => ({ x: x + right * 120, y: y + down * 150 });
    const line = [corner(-1, -1), corner(1, -1), corner(1, 1), corner(-1, 1), corner(-1, -0.9)];
    const boxes = [
      await this.boxOf(corner(-0.97, 0.97), corner(0.97, -0.97)),
      await this.boxOf(corner(-1.03, 1.03), corner(1.03, -1.03)),
    ];
    for (const [index, point] of line.entries()) {
      await this.page.mouse.move(point.x, point.y, { steps: 10 });
      if (index === 0) await this.page.mouse.down();
    }
    await this.page.mouse.up();
    await this.button('Slet').waitFor();
    return boxes;
  }

  private async boxOf(southWest: Point, northEast: Point) {
    const [low, high] = [await placeAt(this.map, southWest), await placeAt(this.map, northEast)];
    return [low.lon, low.lat, high.lon, high.lat];
  }

  private async seeListOf(boxes: number[][]) {
    const counts = await Promise.all(boxes.map(async (box) => (await this.homesIn(box)).length));
    const [fewest = 0, most = 0] = counts;
    ok(fewest > 0);
    const toList = this.button('Se liste');
    if (await toList.isVisible()) await toList.click();
    const headlines = Array.from({ length: most - fewest + 1 }, (_, more) => fewest + more);
    await this.see(this.page.getByRole('heading', { name: new RegExp(`^(${headlines.join('|')}) `) }));
  }

  private async saveAndFindAgain() {
    await this.button('Gem søgning').click();
    await this.see(this.page.getByRole('dialog'));
    await this.page.getByRole('dialog').getByRole('button', { name: 'Luk' }).click();
    await pause(this.page, REACTION_MS);
    await restart(this.page);
    await this.page
      .getByRole('link', { name: /^Tegnet område/ })
      .first()
      .click();
    const toMap = this.button('Se kort');
    await toMap.or(this.map).first().waitFor();
    if (await toMap.isVisible()) await toMap.click();
    await this.see(this.map.locator('path'));
  }

  private async press(name: RegExp) {
    const pin = this.map.getByRole('button', { name });
    await this.see(pin);
    // The map may still be on its way there.
    await pin.click();
  }

  private cardOf({ road }: Home) {
    return this.chosen.getByRole('link', { name: new RegExp(`^${road},`) });
  }

  /** Where the app tells of a failure, a person tries again, until there is what they wait for. */
  private async see(wanted: Locator, place: Page | Locator = this.page) {
    const tryAgain = place.getByRole('button', { name: 'Prøv igen' }).first();
    while (this.meetsFailures) {
      await wanted.or(tryAgain).first().waitFor();
      if (await wanted.isVisible()) return;
      await pressIfThere(tryAgain);
      await pause(this.page, REACTION_MS);
    }
    await wanted.waitFor();
  }

  /** A house of several homes, and a home by itself that lies on the map together with it. */
  private async chooseNeighbours(search: URLSearchParams) {
    for (const reach of REACHES) {
      const homes = await this.homesIn(around(QUARTER, reach), search);
      const neighbours = (home: Place) => homes.filter((other) => isSamePlace(home, other)).length;
      const singles = homes.filter((home) => neighbours(home) === 1);
      for (const shared of homes.filter((home) => neighbours(home) > 1)) {
        const single = singles.find((home) => isNear(home, shared));
        if (single) return { single, shared };
      }
    }
    throw new Error('There are no such homes');
  }

  private async homesIn(box: number[], search = new URLSearchParams()): Promise<Home[]> {
    search.set('bbox', String(box));
    search.set('limit', '499');
    for (;;) {
      const answer = await this.page.request.get(`${this.kind.homes}?${search}`);
      if (answer.ok()) return toHomes(await answer.json());
    }
  }

  private button(name: string | RegExp) {
    return this.page.getByRole('button', { name, exact: true });
  }
}

type Named = { roadName?: string; houseNumber?: string };
type Found = Named & { coordinates: Place; address?: Named };

function toHomes({ cases = [], addresses = cases }: { cases?: Found[]; addresses?: Found[] }): Home[] {
  return addresses.map(({ coordinates: { lat, lon }, address, ...own }) => {
    const { roadName, houseNumber } = address ?? own;
    return { lat, lon, road: `${roadName} ${houseNumber}` };
  });
}

function around({ lat, lon }: Place, reach: number) {
  return [lon - 2 * reach, lat - reach, lon + 2 * reach, lat + reach];
}

function isSamePlace(one: Place, other: Place) {
  return one.lat === other.lat && one.lon === other.lon;
}

/** But not so near that one pin would lie on the other. */
function isNear(one: Place, other: Place) {
  const distance = Math.hypot(one.lat - other.lat, (one.lon - other.lon) / 2);
  return distance < NEAR && distance > NEAR / 3;
}
