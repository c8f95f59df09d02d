import { generateInitials } from '@/domain/shared-formatters/generate-initials';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { useStored } from '@/state/use-stored';
import { UserAvatar } from '@/ui/ui-organisms/user-avatar/user-avatar';
import { COLORS } from '@/ui-assets/colors';

export function Avatar() {
  const user = useStored(authQuery.user$);
  if (!user) return null;
  const { email = '', provider } = user;
  return (
    <UserAvatar
      initials={generateInitials(email)}
      name={email}
      loginProvider={provider}
      email={email}
      underlyingColor={COLORS.bg.page}
    />
  );
}
