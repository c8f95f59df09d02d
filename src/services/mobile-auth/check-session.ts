import { catchError, EMPTY, filter } from 'rxjs';
import { usersService } from '@/data-access/user/users-service';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { settings } from '@/settings';

let askedMs = 0;

/** For whatever people ask of the backend: they may be the first to find out that their session has ended. */
export function checkSession(): void {
  askedMs = Date.now();
  usersService
    .getSession()
    .pipe(
      filter(({ tokens }) => !tokens),
      catchError(() => EMPTY),
    )
    .subscribe(openLogin);
}

// Whoever only reads on is not interrupted.
usersService.sessionRefused$
  .pipe(filter(() => Date.now() < askedMs + settings.requestTimeoutMs))
  .subscribe(openLogin);

function openLogin() {
  appService.navigate('Login');
}
