import { usersService } from '@/data-access/user/users-service';
import { isFresh } from '@/data-access/utils/is-fresh';

/** When each email had one sent, in small letters. The next one could make its link worthless while it is on its way. */
const mailedAt = new Map<string, number>();

export function noteConfirmationMail(email: string): void {
  mailedAt.set(email.toLowerCase(), Date.now());
}

/** For whoever is asked to open the mail that confirms their profile: it may be lost by now, or its link too old. */
export function sendConfirmationMailAgain(email: string): void {
  if (isFresh(mailedAt.get(email.toLowerCase()))) return;
  noteConfirmationMail(email);
  usersService.resendVerification(email).subscribe({
    error: (error) => {
      mailedAt.delete(email.toLowerCase());
      console.log('Failed to send another mail that confirms the profile due to:', error);
    },
  });
}
