import { ScrollView, StyleSheet, View } from 'react-native';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import type { ScreenProps } from '@/foundation/routes';
import { Button } from '@/ui/ui-atoms/button/button';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { useLargerOnTablets } from '@/ui/ui-atoms/text/use-larger-on-tablets';
import { TextLink } from '@/ui/ui-atoms/text-link/text-link';
import { COLORS } from '@/ui-assets/colors';
import { Icon, type IconName } from '@/ui-assets/icon/icon';

const FEATURES = [
  { icon: 'marker_outline', text: 'Find alle boliger til salg nær dig og i hele Danmark.' },
  { icon: 'heart', text: 'Få besked, når der er nye boliger på markedet i dine favoritsøgninger.' },
  { icon: 'search', text: 'Få nemt og hurtigt overblik med tidligere søgninger og tegn på kort.' },
] satisfies { icon: IconName; text: string }[];

export function Welcome({ navigation }: ScreenProps<'welcome'>) {
  const sized = useLargerOnTablets();
  return (
    <View style={[styles.screen, isTablet && styles.wideMargins]}>
      <Heading level={1} style={[styles.title, sized(24)]}>
        Velkommen til <Text style={styles.name}>Kalvora</Text>
      </Heading>
      <Text style={[styles.text, sized(18)]}>Her får du først besked om nye boliger til salg.</Text>
      {/* Keys scroll what can be focused. */}
      <ScrollView tabIndex={0} contentContainerStyle={styles.features}>
        {FEATURES.map(({ icon, text }) => (
          <View key={icon} style={styles.feature}>
            <Icon name={icon} size="lg" style={styles.icon} />
            <Text style={[styles.text, styles.featureText, sized(18)]}>{text}</Text>
          </View>
        ))}
      </ScrollView>
      <Button variant="green" fullWidth onPress={() => navigation.navigate('tabs', { screen: 'More' })}>
        Log ind
      </Button>
      <TextLink size={18} onPress={() => navigation.navigate('tabs')}>
        Kom i gang
      </TextLink>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: 15,
    paddingHorizontal: 22.5,
    paddingTop: 90,
    paddingBottom: 30,
    backgroundColor: COLORS.white,
  },
  wideMargins: { paddingHorizontal: 90 },
  title: { fontWeight: 'bold', color: COLORS.content.primary },
  name: { color: COLORS.red.primary },
  features: { gap: 30, paddingVertical: 30 },
  feature: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  icon: { color: COLORS.red.primary },
  featureText: { flex: 1 },
  text: { color: COLORS.content.greys3 },
});
