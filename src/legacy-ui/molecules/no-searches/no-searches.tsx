/*
 * Draws an icon, a heading and a guide for a user with no searches, and adds a reason to log in
 * with a button for it when `loggedIn` is false. It holds no state and does not navigate: the
 * press is handed straight to `logInPress`. The words come from the shared Danish texts.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiButton } from '../../atoms/mobile-ui-button/mobile-ui-button';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { locale } from '../../da';
import { colors } from '../../tokens/colors';
import { spacings } from '../../tokens/sizes';

/**
 * `logInPress` matters only when `loggedIn` is false. It is optional, but the button is drawn
 * without it too.
 */
export type NoSearchesProps = { loggedIn: boolean; logInPress?: () => void };

const texts = locale.search;

/** Stands in place of a list of searches. */
export function NoSearches({ loggedIn, logInPress }: NoSearchesProps) {
  return (
    <ScrollView contentContainerStyle={styles.column}>
      <MobileUiIcon name="house_tree" style={styles.icon} />
      <Heading type="big" textStyle={styles.text}>
        {texts.noSearches}
      </Heading>
      <MobileUiText type="large" textStyle={styles.text}>
        {texts.noSearchesGuide}
      </MobileUiText>
      {!loggedIn && (
        <>
          <MobileUiText type="large" textStyle={styles.text}>
            {texts.loginAdvantage}
          </MobileUiText>
          <MobileUiButton
            title={texts.login}
            color="transparent"
            fontColor={colors.red}
            shadow={false}
            style={styles.login}
            onPress={logInPress}
          />
        </>
      )}
    </ScrollView>
  );
}

/**
 * The login button is transparent and has no shadow, so the border in `login` is what gives it an
 * outline.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacings.small, padding: spacings.Medium },
  icon: { width: 60, height: 60 },
  text: { textAlign: 'center' },
  login: { width: '80%', borderWidth: 1, borderColor: colors.grays[200] },
});
