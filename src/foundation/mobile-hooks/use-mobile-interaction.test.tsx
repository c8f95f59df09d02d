import { act, renderHook } from '@testing-library/react-native';
import { interactionsService } from '@/data-access/interactions/interactions-service';
import { presentationService } from '../presentation-variant';
import { useMobileInteraction } from './use-mobile-interaction';

const register = jest.spyOn(interactionsService, 'register').mockImplementation();
beforeEach(() => register.mockClear());
afterEach(() => act(presentationService.resetCaseVariant));

const open = (visit: Parameters<typeof useMobileInteraction>[0]) =>
  renderHook(useMobileInteraction, { initialProps: visit });

it('reports one visit of a highlighted home, while the link follows what the page learns', () => {
  presentationService.setCaseVariant('highlighted');
  const { result, rerender } = open({ caseID: 'c', fromPushNotification: true });
  expect(result.current.caseRedirectURL).toMatch(/c.*is=android_push_notification.*h=1/);

  act(presentationService.resetCaseVariant);
  rerender({ caseID: 'other' });
  expect(result.current.caseRedirectURL).toMatch(/other.*is=android_app/);
  expect(result.current.caseRedirectURL).not.toContain('h=1');
  expect(register.mock.calls).toEqual([
    [{ caseID: 'c', type: 'presentation_page_viewed_highlight', source: 'android_push_notification' }],
  ]);
});

it('reports no visit of a home that is not known yet', () => {
  const { result, rerender } = open({});
  expect(result.current.caseRedirectURL).toBe('');
  rerender({ caseID: 'c' });
  expect(register).not.toHaveBeenCalled();
});
