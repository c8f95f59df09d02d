import { StyleSheet, View } from 'react-native';
import { useStatusBarHeight } from '@/platform/status-bar/use-status-bar-height';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Text } from '@/ui/ui-atoms/text/text';
import { useLargerOnTablets } from '@/ui/ui-atoms/text/use-larger-on-tablets';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';

/** Stands in for the page of a home that can't be had. */
export function NoAddressFound({ navigation }: { navigation: { goBack: () => void } }) {
  const statusBarHeight = useStatusBarHeight();
  const sized = useLargerOnTablets();
  return (
    <View style={styles.page}>
      <Icon name="globe" size="custom" style={styles.globe} />
      <Heading level={1} style={[styles.title, sized(16)]}>
        Hov, du kom for sent.
      </Heading>
      <Text style={[styles.text, sized(14)]}>
        {'Boligen du søger er ikke længere på markedet.\nPrøv lykken med en ny søgning.'}
      </Text>
      <IconButton
        aria-label="Luk"
        style={[styles.close, { top: statusBarHeight + SPACING.xs }]}
        onPress={navigation.goBack}
      >
        <Icon name="close" size="custom" style={styles.cross} />
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.md,
    paddingHorizontal: SPACING.xl,
    backgroundColor: COLORS.bg.page,
  },
  globe: { width: 80, height: 80, color: COLORS.red.primary },
  title: { fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
  text: { textAlign: 'center', color: COLORS.content.greys3 },
  close: { position: 'absolute', left: SPACING.xs, ...SHADOWS.floating },
  cross: { width: 20, height: 20, color: COLORS.red.primary },
});
