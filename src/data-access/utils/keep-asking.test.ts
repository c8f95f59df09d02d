import { Subject, throwError } from 'rxjs';
import { keepAsking } from './keep-asking';

it('asks again without waiting for the end of the pause when there is reason to, until the failure is final', () => {
  const isFinal = jest.fn().mockReturnValue(false);
  const sooner$ = new Subject<void>();
  const ask = jest.fn(() => throwError(() => new Error('lost')));
  const onFailure = jest.fn();
  keepAsking(ask, isFinal, sooner$).subscribe({ error: onFailure });
  sooner$.next();
  expect(ask).toHaveBeenCalledTimes(2);

  isFinal.mockReturnValue(true);
  sooner$.next();
  expect(ask).toHaveBeenCalledTimes(3);
  expect(onFailure).toHaveBeenCalledTimes(1);
});
