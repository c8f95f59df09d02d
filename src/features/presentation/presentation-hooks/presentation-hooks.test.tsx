import { renderHook } from '@testing-library/react-native';
import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { presentationService } from '@/foundation/presentation-variant';
import { analytics } from '@/platform/analytics/analytics';
import { links } from '@/platform/links/links';
import { installShare } from '@/platform/share/share';
import { useSeeAtRealtor } from './use-see-at-realtor';
import { useSharing } from './use-sharing';

jest.spyOn(console, 'log').mockImplementation();

it.each([
  ['a highlighted home', true, /\/viderestilling\/123\?is=android_app&h=1$/],
  ['any other home', false, /\/viderestilling\/123\?is=android_app$/],
])('leads to the realtor of %s', (_, isHighlighted, link) => {
  const openURL = jest.spyOn(links, 'openURL');
  if (isHighlighted) presentationService.setCaseVariant('highlighted');
  else presentationService.resetCaseVariant();
  const { result } = renderHook(() =>
    useSeeAtRealtor({ caseInstance: { ...CaseFactory.build(), caseID: '123' } }),
  );
  result.current.handleSeeAtRealtor();
  expect(openURL).toHaveBeenLastCalledWith(expect.stringMatching(link));
});

it('counts what is shared, also when the sharing fails', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const shared: string[] = [];
  installShare(async ({ message }) => {
    shared.push(message);
    throw new Error('No app takes it');
  });
  const { result } = renderHook(useSharing);
  result.current.handleShareCase('https://hus.test/1');
  result.current.handleShareAdress('https://hus.test/2');
  await new Promise(setImmediate);

  expect(shared).toEqual(['https://hus.test/1', 'https://hus.test/2']);
  expect(warn).toHaveBeenCalledTimes(2);
  expect(logEvent.mock.calls).toEqual([
    ['search_tool', { type: 'share item' }],
    ['search_tool', { type: 'share item - not for sale' }],
  ]);
});
