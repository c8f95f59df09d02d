import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/ui-atoms/button/button';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export type NoSavedProps = {
  isLoggedIn?: boolean;
  onPressNavigateToSearch: () => void;
  onPressNavigateToLogin: () => void;
};

type Look = {
  illustration: IconName;
  width: number;
  height: number;
  title: string;
  /** A paragraph each. */
  signedIn: readonly string[];
  signedOut: string;
  spaceBelow?: number;
};

/** What stands in place of saved things, and how to come by some. */
export function NoSaved({
  look: { illustration, width, height, title, signedIn, signedOut, spaceBelow },
  isLoggedIn = false,
  onPressNavigateToSearch,
  onPressNavigateToLogin,
}: NoSavedProps & { look: Look }) {
  return (
    <View style={[styles.column, { marginBottom: spaceBelow }]}>
      <Icon name={illustration} size="custom" style={{ width, height }} />
      <Heading level={2} style={styles.title}>
        {title}
      </Heading>
      {(isLoggedIn ? signedIn : [signedOut]).map((paragraph) => (
        <Text key={paragraph} style={styles.text}>
          {paragraph}
        </Text>
      ))}
      <View style={styles.buttons}>
        {isLoggedIn ? (
          <Button variant="secondary" onPress={onPressNavigateToSearch}>
            Lav en søgning her
          </Button>
        ) : (
          <>
            <Button variant="primary" onPress={onPressNavigateToLogin}>
              Opret profil
            </Button>
            <Button variant="secondary" onPress={onPressNavigateToLogin}>
              Log ind
            </Button>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'center', alignItems: 'center', gap: SPACING.sm, maxWidth: 400 },
  title: { ...TYPE.lead, fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
  text: { fontSize: 14, lineHeight: 23, textAlign: 'center', color: COLORS.content.secondary },
  buttons: { alignSelf: 'stretch', gap: SPACING.sm, marginTop: SPACING.sm },
});
