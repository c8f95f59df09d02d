import type { Page } from 'playwright-core';

type Account = {
  email: string;
  /** Ids of addresses. */
  savedHomes?: readonly string[];
  /** Names of provinces; each becomes a saved search for homes for sale. */
  savedSearches?: readonly string[];
};

const PASSWORD = 'hemmelig1';

/** Somebody who has used the portal before, and agreed to get news. */
export async function createAccount(
  { request }: Page,
  { email, savedHomes = [], savedSearches = [] }: Account,
) {
  await request.post('/control/accounts', { data: { email, password: PASSWORD } });
  const answer = await request.post('/identity', {
    headers: { 'Content-Type': 'application/x-amz-json-1.1', 'X-Amz-Target': 'InitiateAuth' },
    data: {
      ClientId: 'journey',
      AuthFlow: 'USER_PASSWORD_AUTH',
      AuthParameters: { USERNAME: email, PASSWORD },
    },
  });
  const { AuthenticationResult } = await answer.json();
  const headers = { Authorization: `Bearer ${AuthenticationResult.AccessToken}` };
  await request.put('/user/profile', { headers, data: { consent: { favorites: true, searches: true } } });
  for (const addressID of savedHomes) await request.put(`/user/addresses/${addressID}/favorite`, { headers });
  for (const name of savedSearches) {
    const query = { scope: 'ON_MARKET', provinces: [name] };
    await request.post('/user/searches', { headers, data: { metadata: { name }, query } });
  }
}

/** From the tab "Mere", and back to it. */
export async function signIn(page: Page, email: string) {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await page.getByRole('tab', { name: 'Mere' }).click();
  await button('Log ind').click();
  await button('Log ind med email').click();
  await page.getByPlaceholder('Email', { exact: true }).fill(email);
  await page.getByPlaceholder('Kodeord', { exact: true }).fill(PASSWORD);
  await button('Fortsæt').click();
  await page.getByRole('heading', { name: 'Tak fordi du loggede ind på Kalvora' }).waitFor();
  await button('Fortsæt').click();
  await page.getByText(`Du er logget ind med ${email}`).waitFor();
}
