import { type ColorValue, StyleSheet, View } from 'react-native';
import { UserProvider } from '@/data-access/user/user';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type UserAvatarProps = {
  initials?: string;
  name?: string;
  loginProvider?: UserProvider;
  email?: string;
  /** Of the ground that the badge stands on. */
  underlyingColor: ColorValue;
};

const PROVIDER_NAMES: Partial<Record<UserProvider, string>> = {
  apple: 'Apple',
  facebook: 'Facebook',
  google: 'Google',
};

/** Who is signed in, and how. */
export function UserAvatar({
  initials,
  name,
  loginProvider = UserProvider.Email,
  email = '',
  underlyingColor,
}: UserAvatarProps) {
  const hasInitials = loginProvider === UserProvider.Email;
  return (
    <View style={styles.column}>
      <View style={styles.badge}>
        <View style={styles.circle}>
          <View style={styles.shade} />
        </View>
        <View style={[styles.corner, { borderTopColor: underlyingColor }]} />
        {hasInitials ? (
          <Text allowFontScaling={false} style={styles.initials}>
            {initials}
          </Text>
        ) : (
          <Icon name="UserIcon" size="custom" style={styles.icon} />
        )}
      </View>
      {hasInitials && (
        // The line below has room for the whole of a long address.
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      )}
      <Text style={styles.provider}>{`Du er logget ind med ${PROVIDER_NAMES[loginProvider] ?? email}`}</Text>
    </View>
  );
}

export default UserAvatar;

const SIZE = 60;
const EDGE = 1;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.xxs },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    marginBottom: SPACING.xs,
  },
  circle: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.red.primary,
  },
  shade: {
    position: 'absolute',
    top: -SIZE / 2,
    right: -SIZE / 2,
    width: SIZE,
    height: SIZE,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.red.darkCherry,
  },
  // A triangle: the left border cuts the upper one in half. It covers the soft edge of the circle, too.
  corner: {
    position: 'absolute',
    top: -EDGE,
    right: -EDGE,
    width: 0,
    height: 0,
    borderTopWidth: SIZE / 2 + 2 * EDGE,
    borderLeftWidth: SIZE / 2 + 2 * EDGE,
    borderLeftColor: 'transparent',
  },
  initials: { ...TYPE.title, fontWeight: 'bold', color: COLORS.white },
  icon: { width: 24, height: 24, color: COLORS.white },
  name: { ...TYPE.title, fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
  provider: { ...TYPE.small, maxWidth: '100%', textAlign: 'center', color: COLORS.content.secondary },
});
