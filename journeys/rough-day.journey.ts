import { deepEqual } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Rule } from '../sample-backend/control/traffic';
import { journey } from './harness/journey';
import { restart } from './harness/navigation';

const USE_FOR_MS = 35_000;
const ACCOUNT = { email: 'ida@mail.example', password: 'hemmelig1' };

/** Slow, a third of all requests fail, now and then a record is odd, and sometimes a page of text comes instead. */
const ROUGH_DAY: Rule[] = [
  { path: '*', delayMs: 150 },
  { path: '/search/*', everyNth: 4, odd: true },
  { path: '/user/*', everyNth: 5, body: 'Vi er snart tilbage' },
  { path: '*', oneIn: 3, status: 500 },
];

journey(
  'On a rough day the app never breaks, leads on from everywhere and loses nothing',
  async ({ page }) => {
    await page.request.post('/control/accounts', { data: ACCOUNT });
    for (const data of ROUGH_DAY) await page.request.post('/control/rules', { data });
    const person = new HastyPerson(page);
    const end = Date.now() + USE_FOR_MS;
    // On a slow machine, a whole round may pass without anything to press in time.
    for (let round = 0; Date.now() < end || person.searched.size === 0; round++) {
      for (const habit of person.habits) {
        await habit(round);
        await person.findsAWayOn();
      }
    }

    await page.request.post('/control/reset');
    await restart(page);
    await page.getByRole('tab', { name: 'Seneste søgninger' }).waitFor();
    const kept = await page.evaluate(() => JSON.parse(localStorage['userSearches@store']).unsavedSearches);
    const towns = new Set(
      kept.map(({ metadata }: { metadata: { name: string } }) => metadata.name.split(',')[0]),
    );
    deepEqual(
      [...person.searched].filter((town) => !towns.has(town)),
      [],
    );
  },
  // The backend's failures belong to it. An error that nobody caught does not.
  { expectedMessages: [/^(?!Uncaught)/] },
);

const TOWNS = ['Odense', 'Aalborg', 'Esbjerg', 'Randers', 'Horsens', 'Kolding'];

/** Does the usual things without waiting for what doesn't come. */
class HastyPerson {
  readonly searched = new Set<string>();

  readonly habits: ((round: number) => Promise<unknown>)[] = [
    (round) => this.searches(TOWNS[round % TOWNS.length] ?? 'Odense'),
    () => this.presses('button', /^Filtre/),
    () => this.presses('checkbox', 'Villa'),
    () => this.presses('button', /^Vis [\d.]+ resultater/),
    () => this.presses('link', / kr\./),
    () => this.readsOn(),
    () => this.presses('button', /^Gem bolig/),
    () => this.presses('button', 'Tilbage'),
    () => this.presses('button', 'Se kort'),
    () => this.presses('button', /(tkr|mio)\./),
    () => this.presses('button', 'Se liste'),
    () => this.presses('tab', 'Notifikationer'),
    () => this.presses('tab', 'Gemt'),
    () => this.presses('tab', 'Mere'),
  ];

  constructor(private readonly page: Page) {}

  /** A blank screen has nothing to press, and a dead end nothing that leads on. */
  async findsAWayOn() {
    const wayOn = this.page
      .getByRole('tab', { name: 'Søg', exact: true })
      .or(
        this.page.getByRole('button', { name: /^(Tilbage|Luk|Prøv igen|Spring over|Fortsæt|Annuller|Ok)/ }),
      );
    await wayOn.first().waitFor();
  }

  private async searches(town: string) {
    await this.closesEverything();
    await this.presses('tab', 'Søg');
    await this.presses('button', /^Søg på vej/);
    const field = this.page.getByPlaceholder(/^(Søg|Tilføj)/).last();
    if (!(await hasHappened(field.fill(town, { timeout: 700 })))) return;
    // Towns stand above the roads that are named after them.
    const suggestion = this.page.getByRole('button', { name: new RegExp(`^${town}`) }).first();
    if (await hasHappened(suggestion.click({ timeout: 3000 }))) this.searched.add(town);
  }

  private async closesEverything() {
    for (let layer = 0; layer < 4; layer++) {
      const isCovered = (await this.page.getByRole('dialog').count()) > 0;
      if (!isCovered && (await this.page.getByRole('tab', { name: 'Søg', exact: true }).isVisible())) return;
      if (!(await this.presses('button', /^(Luk|Tilbage|Annuller|Spring over)/)))
        await this.presses('button', 'Prøv igen');
    }
  }

  private async readsOn() {
    for (let step = 0; step < 4; step++) {
      await this.page.mouse.wheel(0, 700);
      await this.page.waitForTimeout(100);
    }
  }

  /** Tells whether it was there to press. */
  private async presses(role: 'button' | 'checkbox' | 'link' | 'tab', name: string | RegExp) {
    const control = this.page
      .getByRole(role, { name, exact: typeof name === 'string' })
      .filter({ visible: true })
      .last();
    return hasHappened(control.click({ timeout: 700 }));
  }
}

function hasHappened(deed: Promise<unknown>) {
  return deed.then(
    () => true,
    () => false,
  );
}
