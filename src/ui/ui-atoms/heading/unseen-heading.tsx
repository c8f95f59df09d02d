import { StyleSheet } from 'react-native';
import { Heading } from './heading';

/** The title of a page that shows none, for screen readers. */
export function UnseenHeading({ title }: { title: string }) {
  return (
    <Heading level={1} style={styles.unseen}>
      {title}
    </Heading>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
});
