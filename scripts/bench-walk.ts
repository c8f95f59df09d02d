import { isDeepStrictEqual } from 'node:util';
import { type Browser, chromium, type Locator, type Page, type Request } from 'playwright-core';
import { createAccount, signIn } from '../journeys/harness/account';
import { middleOf } from '../journeys/harness/map';
import { restart } from '../journeys/harness/navigation';
import { rememberEarlierStart } from '../journeys/harness/remember-earlier-start';
import { createServer } from '../sample-backend/server';
import { Chance } from '../sample-backend/world/chance';
import type { SearchFilters } from '../src/domain/search/search-filters';
import { interpolateResultsHeadline } from '../src/domain/shared-utils/interpolate-results-headline';
import { findChromium, HOW_TO_NAME_CHROMIUM } from './chromium.mjs';
import { printFigure } from './print-figure';

// Whether all that the screen says of a search speaks of the same one, wherever people go with it. It uses the browser
// build in dist/, which `npm test -- web` makes. `npm run bench:walk 7` takes another way.
const SEED = Number(process.argv[2] ?? 1);
const RESTS = 25;
const WINDOWS = {
  phone: { width: 390, height: 844 },
  'tablet held upright': { width: 1024, height: 1366 },
  'tablet on its side': { width: 1366, height: 1024 },
};
const EMAIL = 'ida@mail.example';
const PLACES = ['Aarhus', 'Odense', 'Svendborg', 'Samsø'];
const SLOW = { path: '/*', everyNth: 4, delayMs: 700 };
/** As long as people take to see what is there now. */
const REACTION_MS = 400;
/** Longer than any pause that the search makes by itself, such as that before the map has left a place for good. */
const QUIET_MS = 1700;
const PIN = /^[\d,.]+.(mio|t|boliger|kr)/;
const MAP_MOVES = ['moving the map', 'zooming', 'pressing a pin'];
let chance: Chance;

async function main() {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(HOW_TO_NAME_CHROMIUM);
  const browser = await chromium.launch({ executablePath });
  try {
    for (const [name, viewport] of Object.entries(WINDOWS)) {
      const agreements = await walk(browser, viewport);
      printFigure(`${name}: rests that speak of one search`, `${agreements}`, `${RESTS}`);
    }
  } finally {
    await browser.close();
  }
}

main();

async function walk(browser: Browser, viewport: { width: number; height: number }) {
  chance = new Chance(`walk ${SEED}`);
  const backend = await createServer({ port: 0, host: '127.0.0.1' });
  const context = await browser.newContext({ baseURL: backend.listeningOrigin, viewport });
  try {
    await context.addInitScript(rememberEarlierStart);
    const page = await context.newPage();
    const person = new Person(page);
    await page.goto('/');
    await createAccount(page, { email: EMAIL });
    await signIn(page, EMAIL);
    await page.getByRole('tab', { name: 'Søg', exact: true }).click();
    await page.request.post('/control/rules', { data: SLOW });
    await person.begin();
    let agreements = 0;
    for (let rests = 0; rests < RESTS; rests++) {
      const way = await person.wander();
      const said = await person.read();
      const known = await person.remember(said);
      if (isDeepStrictEqual(said, known)) agreements++;
      else console.log(`After ${way.join(', ')}:`, { said, known });
    }
    return agreements;
  } finally {
    await context.close();
    await backend.close();
  }
}

type Search = { scope: 'on_market' | 'rent'; places: string[]; isVilla: boolean; isDrawn: boolean };

const TABS = { on_market: 'Til salg', rent: 'Til leje' };

/** Knows what they have chosen, and hears how many homes the backend has found for it. */
class Person {
  private search: Search = { scope: 'on_market', places: [], isVilla: false, isDrawn: false };
  private placesBeforeDrawing: string[] = [];
  private readonly saved = new Set<string>();
  private readonly hits = { list: new Map<string, number>(), map: new Map<string, number>() };
  private readonly underWay = new Set<unknown>();
  private readonly map: Locator;

  constructor(private readonly page: Page) {
    this.map = page.getByRole('region', { name: 'Kort' }).filter({ visible: true });
    page.on('request', (request) => {
      if (/\/(search|bbox)/.test(request.url())) this.underWay.add(request);
    });
    page.on('requestfailed', (request) => this.underWay.delete(request));
    page.on('requestfinished', async (request) => {
      await this.hear(request);
      this.underWay.delete(request);
    });
  }

  private async hear(request: Request) {
    const { pathname, searchParams } = new URL(request.url());
    const [, shownIn, homes] = pathname.match(/\/search\/(list|map)\/(cases|rentals)$/) ?? [];
    // The start page counts the new homes of earlier searches.
    if (!shownIn || searchParams.has('timeOnMarketMax') || searchParams.get('per_page') === '1') return;
    const question = toQuestion({
      scope: homes === 'rentals' ? 'rent' : 'on_market',
      places: searchParams.getAll('municipalities'),
      isVilla: searchParams.get('addressTypes') === 'villa',
      isDrawn: searchParams.has('polygon'),
    });
    // Starting again leaves answers behind.
    const answer = await (await request.response())?.json().catch(() => undefined);
    if (answer) this.hits[shownIn as 'list' | 'map'].set(question, answer.totalHits);
  }

  async begin() {
    await this.button(/^Søg på vej/).click();
    await this.choosePlace();
  }

  async wander() {
    const way = [];
    for (let steps = chance.pick([1, 2, 3]); steps > 0; steps--) {
      // As long as it takes to see what is there now.
      await this.page.waitForTimeout(REACTION_MS);
      const [name, needed, take] = chance.pick(this.steps());
      if (!(await needed.first().isVisible())) continue;
      await take();
      way.push(name);
    }
    for (let quietMs = 0; quietMs < QUIET_MS; quietMs += 100) {
      await this.page.waitForTimeout(100);
      if (this.underWay.size > 0) quietMs = 0;
    }
    // Whoever moves the map away from the places looks for homes there instead.
    const hasMovedMap = way.some((name) => MAP_MOVES.includes(name));
    if (hasMovedMap && !(await this.button(/^Fjern /).isVisible()))
      this.search = { ...this.search, places: [] };
    return way;
  }

  /** What can be done, and what has to be in sight for it. */
  private steps(): [string, Locator, () => Promise<unknown>][] {
    const field = this.button('Søg');
    return [
      ['choosing a place', field, () => this.addPlace()],
      ['taking a place away', this.button(/^Fjern /), () => this.removePlace()],
      ['changing a filter', this.button(/^Filtre/), () => this.toggleVillas()],
      ['choosing another kind of home', field, () => this.changeScope()],
      ['turning to list or map', this.toggle, () => this.toggle.click()],
      ['moving the map', this.map, () => this.moveMap()],
      ['zooming', this.map, () => this.zoom()],
      ['pressing a pin', this.map.getByRole('button', { name: PIN }), () => this.pressPin()],
      ['drawing', this.button('Kortmenu'), () => this.draw()],
      ['deleting the drawing', this.button('Slet'), () => this.deleteDrawing()],
      ['saving', this.button('Gem søgning'), () => this.save()],
      ['opening an earlier search', field, () => this.openEarlier()],
      ['starting again', field, () => this.startAgain()],
    ];
  }

  private async addPlace() {
    if (this.search.places.length === PLACES.length) return;
    await this.button('Søg').click();
    await this.choosePlace();
  }

  private async choosePlace() {
    const { places } = this.search;
    const place = chance.pick(PLACES.filter((name) => !places.includes(name)));
    await this.page
      .getByPlaceholder(/^(Søg|Tilføj)/)
      .filter({ visible: true })
      .fill(place);
    await this.button(new RegExp(`^${place}`)).click();
    this.search = { ...this.search, places: [...places, place], isDrawn: false };
  }

  private async removePlace() {
    await this.button(/^Fjern /).click();
    const { places, isDrawn } = this.search;
    this.search = { ...this.search, places: isDrawn ? places : places.slice(1), isDrawn: false };
  }

  private async toggleVillas() {
    await this.button(/^Filtre/).click();
    await this.page.getByRole('checkbox', { name: 'Villa', exact: true }).click();
    await this.page.waitForTimeout(REACTION_MS);
    await this.button(chance.pick(['Luk', /^Vis [\d.]+ resultat/])).click();
    this.search = { ...this.search, isVilla: !this.search.isVilla };
  }

  private async changeScope() {
    await this.button('Søg').click();
    const scope = this.search.scope === 'rent' ? 'on_market' : 'rent';
    await this.page.getByRole('tab', { name: TABS[scope] }).filter({ visible: true }).click();
    this.search = { scope, places: [], isVilla: false, isDrawn: false };
    await this.choosePlace();
  }

  private async moveMap() {
    const { x, y } = await middleOf(this.map);
    await this.page.mouse.move(x, y);
    await this.page.mouse.down();
    await this.page.mouse.move(x + chance.pick([-150, 0, 150]), y + chance.pick([-200, 200]), { steps: 5 });
    await this.page.mouse.up();
  }

  private async zoom() {
    const { x, y } = await middleOf(this.map);
    await this.page.mouse.move(x, y);
    await this.page.mouse.wheel(0, chance.pick([-300, 300]));
  }

  private async pressPin() {
    // Others may lie upon it, or the edge of the map.
    await this.map.getByRole('button', { name: PIN }).first().dispatchEvent('click');
    await this.page.waitForTimeout(2 * REACTION_MS);
    await this.page
      .getByRole('region', { name: 'Valgte boliger' })
      .getByRole('button', { name: 'Luk' })
      .click();
  }

  private async draw() {
    await this.button('Kortmenu').click();
    await this.button('Tegn').click();
    if (await this.button('Forstået').isVisible()) await this.button('Forstået').click();
    const { x, y } = await middleOf(this.map);
    await this.page.mouse.move(x - 100, y - 100);
    await this.page.mouse.down();
    for (const [right, down] of [
      [100, -100],
      [100, 100],
      [-100, 100],
    ] as const) {
      await this.page.mouse.move(x + right, y + down, { steps: 5 });
    }
    await this.page.mouse.up();
    this.placesBeforeDrawing = this.search.places;
    this.search = { ...this.search, places: [], isDrawn: true };
  }

  private async deleteDrawing() {
    await this.button('Slet').click();
    this.search = { ...this.search, places: this.placesBeforeDrawing, isDrawn: false };
  }

  private async save() {
    // Two drawings go by one name.
    if (this.search.isDrawn) return;
    await this.button('Gem søgning').click();
    await this.page.getByRole('dialog').getByRole('button', { name: 'Luk' }).click();
    this.saved.add(toQuestion(this.search));
  }

  private async openEarlier() {
    await this.page.getByRole('tab', { name: 'Søg', exact: true }).click();
    await this.page.waitForTimeout(REACTION_MS);
    const link = this.page
      .getByRole('link', { name: / nye?$/ })
      .filter({ visible: true })
      .first();
    const words = ((await link.getAttribute('aria-label')) ?? '').split(', ').slice(0, -1);
    await link.click();
    const isVilla = words.pop() === 'villa';
    const isDrawn = words[0] === 'Tegnet område';
    const places = words.filter((word) => PLACES.includes(word));
    this.search = { ...this.search, places, isVilla, isDrawn };
    this.placesBeforeDrawing = [];
  }

  private async startAgain() {
    await restart(this.page);
    await this.openEarlier();
  }

  /** All that the screen says of the search. */
  async read() {
    const chip = this.button(/^Fjern /);
    const headline = this.page.getByRole('heading', { level: 1 }).filter({ visible: true }).first();
    const pins = await this.map
      .getByRole('button', { name: PIN })
      .evaluateAll((found) =>
        found.map((pin) => Number(pin.getAttribute('aria-label')?.match(/^(\d+).boliger/)?.[1] ?? 1)),
      );
    return {
      chip: (await chip.isVisible()) ? await chip.getAttribute('aria-label') : undefined,
      headline: (await headline.isVisible()) ? await headline.innerText() : undefined,
      homesInPins: pins.reduce((sum, homes) => sum + homes, 0),
      isSaved: await this.button('Søgningen er gemt').isVisible(),
    };
  }

  async remember(said: Awaited<ReturnType<Person['read']>>): Promise<typeof said> {
    const { scope, places, isVilla, isDrawn } = this.search;
    const [first, ...others] = isDrawn ? ['Tegnet område'] : places;
    const question = toQuestion(this.search);
    const hits = this.hits[(await this.map.isVisible()) ? 'map' : 'list'].get(question) ?? Number.NaN;
    const filters: Partial<SearchFilters> = {
      scope,
      municipalities: places.map((name) => ({ name })),
      addressTypes: isVilla ? ['villa'] : [],
    };
    // Only the map knows whether the list beside it holds the whole search.
    const around = said.headline?.match(/her omkring$/)?.[0];
    return {
      chip: first && `Fjern ${first}${others.length > 0 ? ` +${others.length}` : ''}`,
      headline: said.headline && (hits > 0 ? interpolateResultsHeadline(hits, filters, around) : undefined),
      // Many homes are a picture in place of pins.
      homesInPins: said.homesInPins && hits,
      isSaved: this.saved.has(question),
    };
  }

  private get toggle() {
    return this.button(/^Se (kort|liste)$/);
  }

  private button(name: string | RegExp) {
    return this.page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();
  }
}

function toQuestion({ places, ...search }: Search) {
  return JSON.stringify({ ...search, places: [...places].sort() });
}
