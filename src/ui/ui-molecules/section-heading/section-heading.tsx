import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type SectionHeadingProps = { title: string; subtitle?: string };

/** Begins a section of a home's page. */
export function SectionHeading({ title, subtitle }: SectionHeadingProps) {
  return (
    <View style={styles.heading}>
      <Heading level={2} style={styles.title}>
        {title}
      </Heading>
      {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { gap: SPACING.xxs },
  title: { ...TYPE.headline, fontWeight: 'bold', color: COLORS.content.primary },
  subtitle: { ...TYPE.body, color: COLORS.content.secondary },
});
