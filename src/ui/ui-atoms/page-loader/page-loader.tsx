import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/mobile-ui/colors';
import { rounded, spacings } from '@/ui/mobile-ui/sizes';
import { SHADOWS } from '@/ui-assets/shadows';

export function PageLoader() {
  return (
    <View accessible role="progressbar" aria-label="Indlæser" style={styles.overlay}>
      <View style={styles.box}>
        <ActivityIndicator size="large" color={colors.red} />
      </View>
    </View>
  );
}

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
    padding: spacings.medium,
    borderRadius: rounded.xl,
    backgroundColor: colors.white,
    ...SHADOWS.floating,
  },
});
