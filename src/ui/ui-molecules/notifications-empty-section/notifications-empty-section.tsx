import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type NotificationsEmptySectionProps = {
  icon: IconName;
  title: string;
  description: string;
  /** Mostly what people can do about it. */
  children?: ReactNode;
};

export function NotificationsEmptySection({
  icon,
  title,
  description,
  children,
}: NotificationsEmptySectionProps) {
  return (
    <View style={styles.column}>
      <Icon name={icon} size="custom" style={styles.illustration} />
      <Heading level={2} style={styles.title}>
        {title}
      </Heading>
      <Text style={styles.description}>{description}</Text>
      {children}
    </View>
  );
}

export default NotificationsEmptySection;

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center' },
  illustration: { width: 150, height: 100, marginBottom: SPACING.md },
  title: { ...TYPE.lead, fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
  description: {
    maxWidth: 400,
    fontSize: 14,
    lineHeight: 23,
    textAlign: 'center',
    color: COLORS.content.secondary,
  },
});
