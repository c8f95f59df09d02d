/*
 * Draws a fixed guide with an icon, a heading and two paragraphs: first how to find the sales of
 * an area through the search field, then how to narrow them by year with the filter. It takes no
 * props and has no buttons. The scroll view keeps the end of the text within reach on a low screen
 * or with large letters.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { spacings } from '../../tokens/sizes';

/** Searches among sold homes are not kept. This tells how to make one. */
export function SavedSoldNotImplemented() {
  return (
    <ScrollView contentContainerStyle={styles.column}>
      <MobileUiIcon name="sold_search" style={styles.icon} />
      <Heading type="big" textStyle={styles.text}>
        Tjek boligsalget i dit område
      </Heading>
      <MobileUiText type="large" textStyle={styles.text}>
        Skriv en kommune, by, postnummer eller vej i søgefeltet og få en liste med data for alle boligsalg
        inden for det område.
      </MobileUiText>
      <MobileUiText type="large" textStyle={styles.text}>
        Brug filteret til at vælge handelsår og få indsigt i boligsalget i den periode, du interesserer dig
        for.
      </MobileUiText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacings.small, padding: spacings.medium },
  icon: { width: 100, height: 100 },
  text: { textAlign: 'center' },
});
