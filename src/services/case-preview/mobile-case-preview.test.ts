import { firstValueFrom } from 'rxjs';
import type { CasePreview } from '@/api-client/records/case-preview';
import { searchService } from '@/data-access/search/search-service';
import { installLinks } from '@/platform/links/links';
import { installShare } from '@/platform/share/share';
import { settings } from '@/settings';
import { settled } from '../../../sample-backend/settled-for-tests';
import { startForTests } from '../../../sample-backend/start-for-tests';
import { mobileCasePreviewQuery } from './mobile-case-preview-query';
import { mobileCasePreviewService } from './mobile-case-preview-service';

let backend: Awaited<ReturnType<typeof startForTests>>;
let previews: CasePreview[];

beforeAll(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  backend = await startForTests();
  ({ previews } = await firstValueFrom(searchService.searchListPreviews({ perPage: 3 })));
});
afterAll(() => backend.close());
beforeEach(() => backend.reset());

it('shows the home that was opened last, though the answer for another one is still to come', async () => {
  const [first, second] = previews.map(({ previewID }) => previewID);
  if (!first || !second) throw new Error('The sample homes lack two that come soon');
  mobileCasePreviewService.fetchCasePreview(first);
  expect(shown().isLoading).toBe(true);
  await settled();
  expect(shown()).toMatchObject({ isLoading: false, casePreview: { previewID: first } });

  mobileCasePreviewService.fetchCasePreview(second);
  mobileCasePreviewService.fetchCasePreview(first);
  expect(shown().isLoading).toBe(false);
  await settled();
  expect(shown().casePreview?.previewID).toBe(first);
  expect(await backend.requests()).toHaveLength(2);
});

it('fetches again after a failure', async () => {
  const previewID = previews[2]?.previewID ?? '';
  await backend.disturb({ path: `/previews/${previewID}`, status: 500, times: 1 });
  mobileCasePreviewService.fetchCasePreview(previewID);
  await settled();
  expect(shown().isLoading).toBe(false);
  expect(shown().casePreview?.previewID).not.toBe(previewID);
  mobileCasePreviewService.fetchCasePreview(previewID);
  await settled();
  expect(shown().casePreview?.previewID).toBe(previewID);
});

it('offers the home to other apps and opens its page at the realtor', async () => {
  const left: string[] = [];
  installShare(async ({ message }) => void left.push(message));
  installLinks({
    openURL: async (url) => void left.push(url),
    openSettings: jest.fn(),
    openWifiSettings: jest.fn(),
  });
  mobileCasePreviewService.shareCasePreview();
  mobileCasePreviewService.openRealtorURL();
  const id = shown().casePreview?.previewID;
  expect(left).toEqual([
    `${settings.webOrigin}/kommer-snart/${id}`,
    `${settings.webOrigin}/viderestillingkommersnart/${id}`,
  ]);
});

it('asks anew for a home that was opened a while ago, which may be for sale by now', async () => {
  const [{ previewID } = { previewID: '' }] = previews;
  mobileCasePreviewService.fetchCasePreview(previewID);
  await settled();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
  for (const [status, isThere] of [
    [500, true],
    [404, false],
  ] as const) {
    await backend.disturb({ path: `/previews/${previewID}`, status, times: 1 });
    mobileCasePreviewService.fetchCasePreview(previewID);
    expect(shown()).toMatchObject({ isLoading: false, casePreview: { previewID } });
    await settled();
    expect(shown().casePreview?.previewID === previewID).toBe(isThere);
  }
  clock.mockRestore();
});

function shown() {
  return mobileCasePreviewQuery.getValue();
}
