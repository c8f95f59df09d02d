import { usersService } from '@/data-access/user/users-service';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';

/** The next one could make its link worthless. */
const ON_ITS_WAY_MS = 30_000;

/** When each email had one sent, in small letters. */
const mailedAt = new Map<string, number>();

export function noteConfirmationMail(email: string): void {
  mailedAt.set(email.toLowerCase(), Date.now());
}

/** For whoever is asked to open the mail that confirms their profile: it may be lost by now, or its link too old. */
export function sendConfirmationMailAgain(email: string): void {
  const lastAt = mailedAt.get(email.toLowerCase()) ?? 0;
  if (Date.now() - lastAt < ON_ITS_WAY_MS) {
    tellOfMail();
    return;
  }
  noteConfirmationMail(email);
  usersService.resendVerification(email).subscribe({
    next: tellOfMail,
    error: (error) => {
      mailedAt.delete(email.toLowerCase());
      console.log('Failed to send another mail that confirms the profile due to:', error);
    },
  });
}

function tellOfMail() {
  toastsService.showSuccess({ title: 'Der sendes en mail til dig', message: '' });
}
