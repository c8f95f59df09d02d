import { StyleSheet } from 'react-native';
import { Heading } from './heading';

type UnseenHeadingProps = { level?: 1 | 2; title: string };

/** The title of a page, or of a part of one, that shows none, for screen readers. */
export function UnseenHeading({ level = 1, title }: UnseenHeadingProps) {
  return (
    <Heading level={level} style={styles.unseen}>
      {title}
    </Heading>
  );
}

const styles = StyleSheet.create({
  // Phones pass by what has no opacity.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
