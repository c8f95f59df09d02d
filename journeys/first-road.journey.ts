import { deepEqual } from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import type { Rule } from '../sample-backend/control/traffic';
import { journey } from './harness/journey';
import { restart } from './harness/navigation';
import { pressIfThere } from './harness/press-if-there';
import { allAnswered, pause, placeAtRest, scrollTo } from './harness/rest';
import { toastPasses } from './harness/toasts';

type Road = { name: string; disturbance?: Rule; expectedMessages?: RegExp[] };

const ROADS: Road[] = [
  { name: 'A person starts the app, finds a home and saves it' },
  { name: 'A person finds and saves a home on a slow connection', disturbance: { path: '*', delayMs: 700 } },
  {
    name: 'A person finds and saves a home though a third of all requests fail',
    disturbance: { path: '*', oneIn: 3, status: 500 },
    expectedMessages: [/status (code|of) 500/],
  },
];
const ACCOUNT = { email: 'ida@mail.example', password: 'hemmelig1' };
const PAGE_SIZE = 24;
/** How long a person takes to see that the screen has changed. */
const REACTION_MS = 500;

for (const { name, ...options } of ROADS) {
  const meetsFailures = Boolean(options.disturbance?.status);
  journey(name, ({ page }) => new Person(page, meetsFailures).takeFirstRoad(), {
    ...options,
    isFirstStart: true,
  });
}

class Person {
  private readonly homes: Locator;
  private readonly headline: Locator;
  private readonly tryAgain: Locator;

  constructor(
    private readonly page: Page,
    private readonly meetsFailures: boolean,
  ) {
    // Not those in the carousels between the cards.
    this.homes = page
      .locator('[role=link]:not([role=group] *)')
      .and(page.getByRole('link', { name: / kr\./ }));
    this.headline = page.getByRole('heading', { name: /^\d+ boliger til salg i Odense Kommune$/ });
    this.tryAgain = this.button('Prøv igen').first();
  }

  async takeFirstRoad() {
    await this.page.request.post('/control/accounts', { data: ACCOUNT });
    await this.button('Ok').click();
    await this.button('Spring over').click();
    await this.page.getByText('Hvad leder du efter?').waitFor();
    await this.button('Spring over').click();
    await this.button('Odense').click();
    await this.see(this.headline);

    await this.sortByPrice();
    const home = await this.readOnToNextPage();
    const place = await scrollTo(home);
    const address = (await home.getAttribute('aria-label'))?.split(/, [\d.]+ kr/)[0];
    await home.click();
    await this.lookAtHome();
    await this.saveHome();
    await this.button('Tilbage').click();
    deepEqual(await placeAtRest(home), place);

    await restart(this.page);
    await this.page.getByRole('link', { name: /^Odense/ }).click();
    await this.see(this.headline);
    const emptyHeart = this.button(`Gem ${address}`);
    const filledHeart = this.button(`Fjern ${address} fra gemte`);
    const readOnToHome = () => this.readOnToStay(emptyHeart.or(filledHeart));
    await readOnToHome();
    // What the app could not find out when it started, it asks for again on another screen.
    await this.see(filledHeart, emptyHeart, async () => {
      await this.page.getByRole('tab', { name: 'Gemt', exact: true }).click();
      await this.page.getByRole('tab', { name: 'Søg', exact: true }).click();
      await readOnToHome();
    });
  }

  private async sortByPrice() {
    await this.button('Flere sorter..').click();
    await this.page.getByRole('radio', { name: 'Pris', exact: true }).click();
    await this.button('Vis søgning').click();
    await this.see(this.headline);
    await this.homes.first().waitFor();
    const prices = (await this.listedHomes()).map(priceOf);
    const upwards = prices.toSorted((first, second) => first - second);
    deepEqual(prices, upwards);
  }

  /** Gives one of the homes that are drawn then. */
  private async readOnToNextPage() {
    const read = new Set<string>();
    await this.readOnUntil(async () => {
      for (const home of await this.listedHomes()) read.add(home);
      return read.size > PAGE_SIZE;
    });
    // What the list adds between the homes moves those below.
    await allAnswered(this.page);
    const name = (await this.listedHomes()).at(-2) ?? '';
    return this.page.getByRole('link', { name, exact: true });
  }

  private async lookAtHome() {
    await this.see(this.page.getByRole('dialog', { name: 'Følg boligen' }));
    await this.button('Annuller').click();
    await this.page.getByLabel(/^Billede 1 af \d+$/).waitFor();
    await this.page
      .getByText(/^[\d.]+ m²$/)
      .or(this.page.getByText(/^Boligareal: /))
      .filter({ visible: true })
      .first()
      .waitFor();
    await this.page.getByRole('heading', { name: /^Boligen er sat til salg hos / }).waitFor();
  }

  /** Signed out at first. */
  private async saveHome() {
    const emptyHeart = this.button('Gem bolig');
    await emptyHeart.click();
    await this.button('Log ind med email').click();
    await this.page.getByPlaceholder('Email', { exact: true }).fill(ACCOUNT.email);
    await this.page.getByPlaceholder('Kodeord', { exact: true }).fill(ACCOUNT.password);
    await this.button('Fortsæt').click();
    await this.page.getByText('Tak fordi du loggede ind på Kalvora').waitFor();
    await this.button('Fortsæt').click();

    await emptyHeart.click();
    const error = this.button('Boligen kunne ikke gemmes. Prøv igen senere. Luk');
    const close = this.button('Luk');
    await this.see(close, error, () => emptyHeart.click());
    await toastPasses(this.page, 'Se den under ‘Gemte’');
    await close.click();
    await this.button('Fjern bolig fra gemte').waitFor();
  }

  /** Where the app tells of a failure, a person does what it offers, until there is what they wait for. */
  private async see(wanted: Locator, failure = this.tryAgain, goOn = () => pressIfThere(failure)) {
    while (this.meetsFailures) {
      await wanted.or(failure).first().waitFor();
      if (await wanted.isVisible()) return;
      await goOn();
      await pause(this.page, REACTION_MS);
    }
    await wanted.waitFor();
  }

  private async readOnUntil(isReached: () => Promise<boolean>) {
    // A failure is told at both ends of the list; whoever reads on sees the lower one.
    const tryAgain = this.button('Prøv igen').last();
    await this.homes.first().hover();
    while (!(await isReached())) {
      await this.page.mouse.wheel(0, 500);
      await pause(this.page, 100);
      if (this.meetsFailures && (await tryAgain.isVisible())) await pressIfThere(tryAgain);
    }
  }

  /** What the list adds between the homes moves those below, and may take them out of what is drawn. */
  private async readOnToStay(wanted: Locator) {
    const isThere = async () => (await wanted.count()) > 0;
    do {
      await this.readOnUntil(isThere);
      await allAnswered(this.page);
    } while (!(await isThere()));
  }

  /** From the top down. The list uses its rows again, so that their order in the page tells nothing. */
  private async listedHomes() {
    const homes = await this.homes.evaluateAll((links) =>
      links.map((link) => ({ name: link.ariaLabel ?? '', top: link.getBoundingClientRect().top })),
    );
    return homes.sort((first, second) => first.top - second.top).map(({ name }) => name);
  }

  private button(name: string | RegExp) {
    return this.page.getByRole('button', { name, exact: true });
  }
}

function priceOf(home: string) {
  return Number(home.match(/([\d.]+) kr\./)?.[1]?.replaceAll('.', ''));
}
