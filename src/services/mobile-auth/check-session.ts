import { catchError, EMPTY, filter } from 'rxjs';
import { usersService } from '@/data-access/user/users-service';
import { appService } from '@/foundation/mobile-app-state/app-service';

/** For whatever people ask of the backend: they may be the first to find out that their session has run out. */
export function checkSession(): void {
  usersService
    .getSession()
    .pipe(
      filter(({ tokens }) => !tokens),
      catchError(() => EMPTY),
    )
    .subscribe(() => appService.navigate('Login'));
}
