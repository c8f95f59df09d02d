/*
 * Lays a spinner in a white box over the whole of its parent. The outer view is one accessible
 * element, so screen readers meet a single progress bar and not the spinner inside it.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/ui/ui-atoms/spinner/spinner';
import { COLORS } from '@/ui-assets/colors';
import { SHADOWS } from '@/ui-assets/shadows';

export function PageLoader() {
  return (
    <View accessible role="progressbar" aria-label="Indlæser" style={styles.overlay}>
      <View style={styles.box}>
        <Spinner size="large" aria-label="Indlæser" color={COLORS.red.primary} />
      </View>
    </View>
  );
}

/**
 * The overlay has no background, so the page stays visible around the box. Its `opacity` also
 * applies to the box and the spinner.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.9,
  },
  // The shadow tells it from white cards below.
  box: {
    padding: 30,
    borderRadius: 10,
    backgroundColor: COLORS.white,
    ...SHADOWS.floating,
  },
});
