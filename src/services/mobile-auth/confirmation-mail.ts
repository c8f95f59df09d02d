import { usersService } from '@/data-access/user/users-service';

/** Whom this start of the app has had one sent to. Another one could make its link worthless. */
const mailedTo = new Set<string>();

export function noteConfirmationMail(email: string): void {
  mailedTo.add(email);
}

/** For whoever is asked to open the mail that confirms their profile: it may be lost by now, or its link too old. */
export function sendConfirmationMailAgain(email: string): void {
  if (mailedTo.has(email)) return;
  mailedTo.add(email);
  usersService.resendVerification(email).subscribe({
    error: (error) => {
      mailedTo.delete(email);
      console.log('Failed to send another mail that confirms the profile due to:', error);
    },
  });
}
